/*
 * Generates the sandbox's articles in English and Spanish from a short list of subjects, so that
 * lists have plenty to show for many ages. Each series walks through the subjects and gives
 * consecutive ids, articleOn fills in the texts and numbers, and the entries of SPECIAL are laid
 * over the result by id.
 */
import type { ArticleContent, ArticleTagContent, Lang } from '../../content/types';
import { guide } from './guide';
import { type Subject, subjects } from './subjects';

export const articleTags: ArticleTagContent[] = [
  { id: 1, name: { en: 'Play', es: 'Juego' } },
  { id: 2, name: { en: 'Sleep', es: 'Sueño' } },
  { id: 3, name: { en: 'Food', es: 'Comida' } },
  { id: 4, name: { en: 'Feelings', es: 'Sentimientos' } },
  { id: 5, name: { en: 'Health', es: 'Salud' } },
  { id: 6, name: { en: 'Family', es: 'Familia' } },
];

const TEXTS = {
  en: {
    months: (from: number, to: number) => `${from} to ${to} months`,
    opening: 'Children grow in small steps, and every day has room for one of them.',
    closing: 'Try one of these ideas this week. If it does not fit your family, leave it and take the next one.',
    author: 'The editors',
  },
  es: {
    months: (from: number, to: number) => `${from} a ${to} meses`,
    opening: 'Los niños crecen con pequeños pasos, y cada día tiene lugar para uno de ellos.',
    closing: 'Prueba una de estas ideas esta semana. Si no va con tu familia, déjala y toma la siguiente.',
    author: 'La redacción',
  },
};

/**
 * Tags and counts are derived from the id, so they are the same on every start. Article 804 gets
 * tag 1 + 804 % 6 = 1, 29748 % 900 = 48 views and 4020 % 30 = 0 shares.
 */
function articleOn(
  { title, facts, category }: Subject,
  id: number,
  lang: Lang,
  ages: [number, number],
): ArticleContent {
  const texts = TEXTS[lang];
  const items = facts.map((fact) => `<li>${fact[lang]}</li>`).join('');
  return {
    id,
    lang,
    title: `${title[lang]} (${texts.months(...ages)})`,
    html: `<p>${texts.opening}</p><ul>${items}</ul><p>${texts.closing}</p>`,
    category,
    author: texts.author,
    ageStart: ages[0],
    ageEnd: ages[1],
    tags: [1 + (id % 6)],
    views: (id * 37) % 900,
    shares: (id * 5) % 30,
  };
}

/** One article after the other on the ten subjects. */
const series = (first: number, last: number, lang: Lang, ages: [number, number]): ArticleContent[] =>
  Array.from({ length: last - first + 1 }, (_, at) =>
    articleOn(subjects[at % subjects.length] as Subject, first + at, lang, ages),
  );

const OTHER_AGES: [number, number][] = [
  [0, 3],
  [7, 9],
  [10, 12],
  [16, 18],
  [19, 21],
  [22, 24],
  [25, 27],
  [28, 30],
  [31, 36],
  [37, 40],
];

/**
 * These values replace the generated ones. Article 801 takes its title and html from the guide but
 * keeps the ages 13 to 15 of its series.
 */
const SPECIAL: Record<number, Partial<ArticleContent>> = {
  801: { ...guide, related: [802, 803], views: 1500, shares: 1200 },
  802: { views: 100, shares: 10 },
  803: { activities: [69, 91], views: 101, shares: 11 },
  804: { activities: [91, 69] },
  850: { public: false },
  851: { listed: false },
};

/**
 * The id ranges must not overlap. Each call of series starts again at the first subject, so the
 * ten articles 838 to 847, made one per call, share that subject and differ in their ages.
 */
export const articles: ArticleContent[] = [
  ...series(801, 825, 'en', [13, 15]),
  ...series(826, 837, 'en', [4, 6]),
  ...OTHER_AGES.flatMap((ages, at) => series(838 + at, 838 + at, 'en', ages)),
  ...series(848, 848, 'en', [-3, -1]),
  ...series(849, 851, 'en', [13, 15]),
  ...series(901, 912, 'es', [13, 15]),
  ...series(913, 925, 'es', [4, 6]),
].map((article) => ({ ...article, ...SPECIAL[article.id] }));

import type { CategoryId } from '../../sandbox/content/types';
import { lessonId } from '../../sandbox/model/classes/records';
import { sources } from '../../sandbox/seed/sources';
import { emoji, ground, group, rect, shadow } from './art';
import { motifFor, type Subject } from './motifs';
import type { Picture } from './output';
import { scene } from './scenes';

/** What the sandbox's media host serves, under the names that its records give. */

const WIDTH = 320;

function picture(file: string, subject: Subject & { motif?: string }, height = 180, variant = subject.id): Picture {
  const { category, motif = motifFor(subject) } = subject;
  return {
    file: `sandbox/content/media/${file}`,
    width: WIDTH,
    height,
    scale: 2,
    layers: scene({ motif, category, variant, width: WIDTH, height }),
  };
}

/** Real pictures differ in height, and the app goes by their size. */
const heightOf = (id: number) => 170 + (id % 5) * 18;

/** Class topics have colours of their own: those of the categories, in turn. */
const colourOf = (topic: number) => (((topic - 1) % 10) + 1) as CategoryId;

const FACES = [
  ['woman-health-worker', 'woman-curly-hair-medium-light', 'woman-teacher-medium', 'man-teacher-medium-light'],
  ['woman-blonde-hair-light', 'woman-health-worker-light', 'man-beard-medium', 'woman-health-worker-medium'],
  ['woman-white-hair-light', 'man-teacher-dark', 'woman-teacher-medium-light', 'woman-red-hair-light'],
  ['man-health-worker-medium-light', 'woman-light', 'woman-curly-hair-dark', 'man-beard-light'],
  ['woman-medium', 'woman-red-hair', 'woman-teacher-light', 'man-curly-hair-medium'],
  ['woman-white-hair-medium', 'woman-medium-light', 'woman-health-worker-medium-dark', 'man-white-hair-light'],
].flat();

const PORTRAIT_GROUNDS: [string, string][] = [
  ['#D4EEFA', '#8CCFEE'],
  ['#FDDCE2', '#F5A3B2'],
  ['#E4F3C9', '#B9DC7B'],
  ['#FFE9BF', '#FFCB6B'],
  ['#E7DCFA', '#BFA6EC'],
];

const content = sources();

const articles = content.articles.map((article) =>
  picture(`images/articles/${article.id}.png`, { ...article, text: article.title }, heightOf(article.id)),
);

const tips = content.tips.map((tip) => picture(`images/tips/${tip.id}.png`, tip, heightOf(tip.id)));

const feedVideos = content.feedVideos.map((video) =>
  picture(`feed-${video.id}.png`, { ...video, text: video.name.en }),
);

const classes = content.classes.flatMap((entry) => {
  const subject = { ...entry, text: entry.title, category: colourOf(entry.topic) };
  const lessons = entry.type === 'on-demand' ? entry.lessons : [];
  return [
    picture(`images/classes/${entry.id}.png`, subject),
    ...lessons.map((lesson, at) => {
      const text = lessons.length > 1 ? `${lesson.title} ${entry.title}` : entry.title;
      return picture(
        `images/classes/sessions/${lessonId(entry.id, at)}.png`,
        { ...subject, text },
        180,
        entry.id + at + 1,
      );
    }),
  ];
});

const topicPages = content.topicPages.map(({ topic, title }) =>
  picture(`images/topics/${topic}.png`, { id: topic, text: title.en, category: colourOf(topic) }, 240),
);

const instructors = content.instructors
  .filter(({ picture: has }) => has !== false)
  .map(({ id }): Picture => {
    const face = FACES[(id - 1) % FACES.length]!;
    return {
      file: `sandbox/content/media/images/classes/teachers/${id}.png`,
      width: 120,
      height: 120,
      scale: 3,
      layers: [
        ground(...PORTRAIT_GROUNDS[id % PORTRAIT_GROUNDS.length]!, 120, 120),
        emoji(face, { x: 60, y: 64, size: 104 }),
      ],
    };
  });

const attachments = content.classes
  .flatMap((entry) => entry.lessons.flatMap((lesson) => lesson.attachments ?? []))
  .filter(({ url }) => url.endsWith('.png'))
  .map(
    ({ url, name }, id): Picture =>
      picture(
        `images/classes/sessions/attachments/${url}`,
        { id, text: name, category: 2, motif: 'scissors straight-ruler' },
        400,
      ),
  );

const products = content.products.map(
  ({ id, name, motif }): Picture => ({
    file: `sandbox/content/media/images/products/${id}.png`,
    width: 150,
    height: 150,
    scale: 2,
    layers: [
      rect(0, 0, 150, 150, '#FFFFFF'),
      shadow(75, 130, 90),
      group((motif ?? motifFor({ id, text: name.en, category: 10 })).split(' '), { x: 75, y: 74, size: 124 }),
    ],
  }),
);

export const mediaPictures: Picture[] = [
  ...articles,
  ...tips,
  ...feedVideos,
  ...classes,
  ...attachments,
  ...topicPages,
  ...instructors,
  ...products,
];

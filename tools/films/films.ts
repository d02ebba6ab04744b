import { activities } from '../../sandbox/content/activities';
import type { CategoryId, Lang } from '../../sandbox/content/types';
import { sources } from '../../sandbox/seed/sources';

/** What the films show. */

export interface Clip {
  motif: string;
  category: CategoryId;
  seconds: number;
  /** A line under the picture */
  caption?: string;
}

export interface Film {
  /** Path below the repository's root */
  file: string;
  clips: Clip[];
}

const MEDIA = 'sandbox/content/media';

const clips = (category: CategoryId, seconds: number, ...motifs: string[]): Clip[] =>
  motifs.map((motif) => ({ motif, category, seconds }));

/** Get ready, play, cheer: twelve seconds for any activity of a category. */
const PLAY: Record<CategoryId, string[]> = {
  1: ['baby soccer-ball', 'running-shoe footprints', 'clapping-hands baby'],
  2: ['raised-hand crayon', 'pinching-hand yarn bucket', 'clapping-hands baby'],
  3: ['baby wrapped-gift', 'puzzle-piece magnifying-glass-tilted-left', 'clapping-hands baby'],
  4: ['baby speech-balloon', 'open-book musical-notes', 'clapping-hands baby'],
  5: ['baby bubbles', 'droplet feather rock', 'clapping-hands baby'],
  6: ['baby socks', 'toothbrush spoon t-shirt', 'clapping-hands baby'],
  7: ['baby hugging-face', 'boy girl red-heart', 'clapping-hands baby'],
  8: ['baby bowl-with-spoon', 'broccoli banana carrot', 'clapping-hands baby'],
  9: ['woman-curly-hair baby', 'hot-beverage red-heart', 'hugging-face baby'],
  10: ['clown-face balloon', 'top-hat zany-face', 'clapping-hands baby'],
};

const categoryFilms = Object.entries(PLAY).map(([category, motifs]) => ({
  file: `${MEDIA}/videos/activities/category-${category}.mp4`,
  clips: clips(Number(category) as CategoryId, 4, ...motifs),
}));

const LESSON = [
  'woman-teacher speech-balloon',
  'baby teddy-bear',
  'light-bulb memo',
  'woman-curly-hair baby',
  'woman-teacher red-question-mark',
  'last-quarter-moon-face bed',
  'hot-beverage open-book',
  'man-beard baby',
  'woman-teacher clapping-hands',
  'red-heart baby',
];

const lessonFilm = (seconds: number, parts: number) => ({
  file: `${MEDIA}/videos/lesson-${seconds}.mp4`,
  clips: clips(7, seconds / parts, ...LESSON.slice(0, parts)),
});

/** The activities that new users are shown, one for each three months of age, with the seconds that each lasts. */
const SAMPLES: [id: number, seconds: number][] = [
  [91, 2],
  [69, 3],
  [195, 3],
  [347, 3],
  [1072, 3],
  [1157, 3],
  [1203, 3],
  [1283, 3],
  [2055, 3],
  [2016, 4],
  [2239, 3],
  [2086, 3],
];

function sampleClip(id: number, seconds: number, lang: Lang): Clip {
  const activity = activities.find((one) => one.id === id);
  if (!activity) throw new Error(`There is no activity ${id}`);
  return { motif: activity.motif, category: activity.category, seconds, caption: activity.title[lang] };
}

const introductions = (['en', 'es'] as const).map((lang) => ({
  file: `src/assets/videos/onboarding_video_${lang}.mp4`,
  clips: SAMPLES.map(([id, seconds]) => sampleClip(id, seconds, lang)),
}));

const samples = SAMPLES.flatMap(([id]) =>
  (['en', 'es'] as const).map((lang) => {
    const clip = sampleClip(id, 6, lang);
    return {
      file: `${MEDIA}/videos/samples/${id}-${lang}.mp4`,
      clips: [clip, { ...clip, motif: 'clapping-hands baby' }],
    };
  }),
);

const { classes, feedVideos } = sources();

const feedFilms = feedVideos.map(({ id, category, motif = 'baby' }) => ({
  file: `${MEDIA}/videos/feed/${id}.mp4`,
  clips: clips(category, 4, motif, ...PLAY[category].slice(1)),
}));

const trailers = classes
  .filter(({ trailer }) => trailer)
  .map(({ id, motif = 'baby' }) => ({
    file: `${MEDIA}/images/classes/video_trailers/${id}.mp4`,
    clips: clips(7, 4, 'woman-teacher speech-balloon', motif, 'red-heart baby'),
  }));

export const films: Film[] = [
  {
    file: `${MEDIA}/videos/short.mp4`,
    clips: clips(7, 4, 'baby teddy-bear', 'soccer-ball puzzle-piece', 'clapping-hands baby'),
  },
  lessonFilm(24, 4),
  lessonFilm(36, 6),
  lessonFilm(50, 10),
  ...categoryFilms,
  ...feedFilms,
  ...trailers,
  ...samples,
  ...introductions,
];

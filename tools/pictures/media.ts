import type { CategoryId } from '../../sandbox/content/types';
import { lessonId } from '../../sandbox/model/classes/records';
import { sources } from '../../sandbox/seed/sources';
import { BLUE, emoji, ground, group, INK, rect, shadow, text } from './art';
import type { Picture } from './output';
import { scene } from './scenes';

/** What the sandbox's media host serves, under the names that its records give. */

const WIDTH = 320;

interface Subject {
  id: number;
  category: CategoryId;
  motif?: string;
}

function picture(file: string, { id, category, motif = 'teddy-bear' }: Subject, height = 180, variant = id): Picture {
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

const content = sources();

const articles = content.articles.map((article) =>
  picture(`images/articles/${article.id}.png`, article, heightOf(article.id)),
);

const TIP = { scene: 168, letters: 34, line: 20, margin: 14 };
/** The app hides this much of a tip's bottom, but not when the tip is shared. */
const TIP_FOOT = 50;

/** Breaks a text into lines of at most so many letters. */
function linesOf(text: string, letters: number): string[] {
  const lines = [''];
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`.trim();
    if (longer.length > letters) lines.push(word);
    else lines[lines.length - 1] = longer;
  }
  return lines;
}

/** A tip is its picture: the app shows no other text of it. */
const tips = content.tips.map((tip): Picture => {
  const lines = linesOf(tip.text, TIP.letters);
  const textHeight = lines.length * TIP.line + 2 * TIP.margin;
  const above = picture(`images/tips/${tip.id}.png`, tip, TIP.scene);
  return {
    ...above,
    height: TIP.scene + textHeight + TIP_FOOT,
    layers: [
      ...above.layers,
      rect(0, TIP.scene, WIDTH, textHeight + TIP_FOOT, '#FFFFFF'),
      text(lines.join('\n'), {
        x: TIP.margin,
        y: TIP.scene + TIP.margin + 15,
        size: TIP.line / 1.2,
        fill: INK,
        font: 'Open Sans SemiBold',
        anchor: 'start',
      }),
      text('Wiggleloom', { x: WIDTH / 2, y: TIP.scene + textHeight + 32, size: 18, fill: BLUE }),
    ],
  };
});

const feedVideos = content.feedVideos.map((video) => picture(`feed-${video.id}.png`, video));

const classes = content.classes.flatMap(({ id, motif, topic, type, lessons }) => {
  const subject = { id, motif, category: colourOf(topic) };
  const filmed = type === 'on-demand' ? lessons : [];
  return [
    picture(`images/classes/${id}.png`, subject),
    ...filmed.map((_, at) => picture(`images/classes/sessions/${lessonId(id, at)}.png`, subject, 180, id + at + 1)),
  ];
});

const attachments = content.classes
  .flatMap(({ lessons }) => lessons.flatMap((lesson) => lesson.attachments ?? []))
  .filter(({ url }) => url.endsWith('.png'))
  .map(({ url }, id) =>
    picture(`images/classes/sessions/attachments/${url}`, { id, category: 2, motif: 'scissors straight-ruler' }, 400),
  );

const topicPages = [
  picture('images/topics/3.png', { id: 3, category: 3, motif: 'hugging-face loudly-crying-face' }, 240),
  picture('images/topics/9.png', { id: 9, category: 9, motif: 'last-quarter-moon-face bed teddy-bear' }, 240),
];

const PORTRAIT_GROUNDS: [string, string][] = [
  ['#D4EEFA', '#8CCFEE'],
  ['#FDDCE2', '#F5A3B2'],
  ['#E4F3C9', '#B9DC7B'],
  ['#FFE9BF', '#FFCB6B'],
  ['#E7DCFA', '#BFA6EC'],
];

/** The face, and small beside it what the person teaches; the app cuts portraits round. */
const instructors = content.instructors.flatMap(({ id, motif }): Picture[] => {
  if (!motif) return [];
  const [face = '', subject] = motif.split(' ');
  return [
    {
      file: `sandbox/content/media/images/classes/teachers/${id}.png`,
      width: 120,
      height: 120,
      scale: 3,
      layers: [
        ground(...PORTRAIT_GROUNDS[id % PORTRAIT_GROUNDS.length]!, 120, 120),
        emoji(face, { x: 60, y: 60, size: 92 }),
        subject ? emoji(subject, { x: 90, y: 88, size: 32 }) : '',
      ],
    },
  ];
});

const products = content.products.map(
  ({ id, motif = 'teddy-bear' }): Picture => ({
    file: `sandbox/content/media/images/products/${id}.png`,
    width: 150,
    height: 150,
    scale: 2,
    layers: [
      rect(0, 0, 150, 150, '#FFFFFF'),
      shadow(75, 130, 90),
      group(motif.split(' '), { x: 75, y: 74, size: 124 }),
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

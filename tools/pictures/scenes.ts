import type { CategoryId } from '../../sandbox/content/types';
import { circle, emoji, ground, shadow, thread } from './art';

/** One to three things on their category's colour: the pictures of activities, articles, tips and classes. */

/** Pale and full tone of each category. */
const COLOURS: Record<CategoryId, [string, string]> = {
  1: ['#DDF0BC', '#A9D45C'],
  2: ['#C6F0EC', '#5CCFC4'],
  3: ['#DED2F7', '#A98CE2'],
  4: ['#FBD5DB', '#EE909F'],
  5: ['#FDE6BE', '#F8BC58'],
  6: ['#F0F0B8', '#D3D45A'],
  7: ['#CBE9F7', '#63BCE2'],
  8: ['#F3D3D3', '#D78A8A'],
  9: ['#C5DEE6', '#6FA7B8'],
  10: ['#E3E6EA', '#AEB6C1'],
};

/** The stage on which the things stand; a higher picture shows more ground above and below. */
const STAGE = { width: 320, height: 180 };

type Stand = [x: number, y: number, size: number][];

/** Where one, two or three things stand: centre and size. The first is the one that the picture is about. */
const STANDS: Stand[][] = [
  [[[160, 88, 132]], [[150, 88, 128]], [[172, 88, 128]]],
  [
    [
      [118, 86, 118],
      [220, 108, 84],
    ],
    [
      [204, 86, 118],
      [102, 108, 84],
    ],
  ],
  [
    [
      [160, 78, 104],
      [70, 108, 78],
      [250, 108, 78],
    ],
    [
      [104, 86, 108],
      [200, 70, 72],
      [246, 116, 74],
    ],
    [
      [216, 86, 108],
      [120, 70, 72],
      [74, 116, 74],
    ],
  ],
];

/** What lies behind the things; it varies so that neighbours in a list differ. */
const BACKDROPS: string[] = [
  circle(160, 86, 84, '#FFFFFF', 0.38),
  circle(46, 30, 66, '#FFFFFF', 0.28) + circle(282, 150, 82, '#FFFFFF', 0.24),
  thread(70, STAGE.width, 70, '#FFFFFF', 16, 0, 0.32),
  circle(268, 36, 74, '#FFFFFF', 0.3) + circle(60, 168, 60, '#FFFFFF', 0.24),
  thread(112, STAGE.width, 90, '#FFFFFF', 22, -30, 0.28),
];

export interface Scene {
  /** Names of one to three emojis with blanks between them. */
  motif: string;
  category: CategoryId;
  /** Any whole number; it chooses among the arrangements. */
  variant: number;
  width: number;
  height: number;
}

export interface Arrangement {
  /** The ground with what belongs to it. */
  behind: string[];
  /** The things in the order in which they are drawn, in the picture's own units. */
  things: { name: string; x: number; y: number; size: number }[];
}

/** Ground and things apart, for films in which the things move. */
export function arrange({ motif, category, variant, width, height }: Scene): Arrangement {
  const names = motif.split(' ');
  const stands = STANDS[names.length - 1];
  if (!stands) throw new Error(`A scene shows one to three things, not "${motif}"`);
  const stand = stands[variant % stands.length]!;
  const scale = Math.min(width / STAGE.width, height / STAGE.height);
  const left = (width - STAGE.width * scale) / 2;
  const top = (height - STAGE.height * scale) / 2;
  const things = names
    .map((name, i) => {
      const [x, y, size] = stand[i]!;
      return { name, x: left + x * scale, y: top + y * scale, size: size * scale };
    })
    .reverse();
  return {
    behind: [
      ground(...COLOURS[category], width, height),
      `<g transform="translate(${left} ${top}) scale(${scale})">${BACKDROPS[variant % BACKDROPS.length]}</g>`,
      ...things.map(({ x, y, size }) => shadow(x, y + size * 0.5, size * 0.8, 0.15)),
    ],
    things,
  };
}

export function scene(subject: Scene): string[] {
  const { behind, things } = arrange(subject);
  return [...behind, ...things.map(({ name, ...spot }) => emoji(name, spot))];
}

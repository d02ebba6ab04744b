import { activities } from '../../sandbox/content/activities';
import type { ActivityContent, CategoryId } from '../../sandbox/content/types';
import { circle, emoji, ground, shadow, thread } from './art';
import type { Picture } from './output';

/** One picture for each activity, made from its motif on its category's colour. */

const WIDTH = 320;
const HEIGHT = 180;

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

/** Where one, two or three things stand: centre and size. The first is the one that the activity is about. */
const STANDS: [x: number, y: number, size: number][][][] = [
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
const BACKDROPS: (() => string)[] = [
  () => circle(160, 86, 84, '#FFFFFF', 0.38),
  () => circle(46, 30, 66, '#FFFFFF', 0.28) + circle(282, 150, 82, '#FFFFFF', 0.24),
  () => thread(70, WIDTH, 70, '#FFFFFF', 16, 0, 0.32),
  () => circle(268, 36, 74, '#FFFFFF', 0.3) + circle(60, 168, 60, '#FFFFFF', 0.24),
  () => thread(112, WIDTH, 90, '#FFFFFF', 22, -30, 0.28),
];

function thumbnail({ id, category, motif }: ActivityContent): Picture {
  const names = motif.split(' ');
  const [pale, full] = COLOURS[category];
  const variants = STANDS[names.length - 1]!;
  const stand = variants[id % variants.length]!;
  const backdrop = BACKDROPS[id % BACKDROPS.length]!;
  const things = names.map((name, i) => {
    const [x, y, size] = stand[i]!;
    return shadow(x, y + size * 0.5, size * 0.8, 0.15) + emoji(name, { x, y, size });
  });
  return {
    file: `src/assets/images/thumbs/${id}.jpg`,
    width: WIDTH,
    height: HEIGHT,
    scale: 2,
    quality: 64,
    layers: [ground(pale, full, WIDTH, HEIGHT), backdrop(), ...things.reverse()],
  };
}

/** Activity 20 has none: the app must cope with one that it has no picture of. */
export const thumbnails: Picture[] = activities.filter(({ id }) => id !== 20).map(thumbnail);

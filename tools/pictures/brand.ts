import { circle, emoji, gradient, rect, text, thread } from './art';
import type { Picture } from './output';

/** App icon, launch image and favicon. */

const threads = (size: number) => [
  thread(size * 0.3, size, size * 0.16, '#FFD45E', size * 0.045, 0),
  thread(size * 0.5, size, size * 0.16, '#97C940', size * 0.045, -size * 0.12),
  thread(size * 0.7, size, size * 0.16, '#F58CA0', size * 0.045, -size * 0.24),
];

const face = (size: number, share: number) => [
  circle(size / 2, size / 2, size * share * 0.56, '#FFFFFF'),
  emoji('baby', { x: size / 2, y: size * 0.5, size: size * share * 0.9 }),
];

const ground = [gradient('ground', '#2BB4E6', '#0484BC'), rect(0, 0, 1024, 1024, 'url(#ground)')];

export const brandPictures: Picture[] = [
  {
    file: 'src/assets/images/icon.png',
    width: 1024,
    height: 1024,
    layers: [...ground, ...threads(1024), ...face(1024, 0.68)],
  },
  { file: 'src/assets/images/adaptive-icon.png', width: 1024, height: 1024, layers: face(1024, 0.52) },
  {
    file: 'src/assets/images/favicon.png',
    width: 1024,
    height: 1024,
    scale: 1 / 16,
    layers: [rect(0, 0, 1024, 1024, '#0493CC', 230), ...face(1024, 0.8)],
  },
  {
    file: 'src/assets/images/splash.png',
    width: 1024,
    height: 1024,
    layers: [
      ...face(820, 0.72).map((layer) => `<g transform="translate(102 0)">${layer}</g>`),
      text('Wiggleloom', { x: 512, y: 900, size: 170 }),
    ],
  },
];

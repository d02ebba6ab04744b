/*
 * Describes the brand's pictures as data: nothing is drawn until make.ts hands the entries of
 * brandPictures to savePicture. Small helpers return SVG layers, which the entries combine, and a
 * layer later in a list covers those before it. Measures are drawing units; scale alone turns them
 * into pixels.
 */
import { BLUE, circle, emoji, ground, rect, symbol, text, thread } from './art';
import type { Picture } from './output';

/** App icon, launch image, favicon and wordmarks. */

const IMAGES = 'src/assets/images';

const threads = (size: number) =>
  ['#FFD45E', '#97C940', '#F58CA0'].map((colour, i) =>
    thread(size * (0.3 + i * 0.2), size, size * 0.16, colour, size * 0.045, -size * 0.12 * i),
  );

const face = (x: number, y: number, radius: number) => [
  circle(x, y, radius, '#FFFFFF'),
  emoji('baby', { x, y, size: radius * 1.6 }),
];

/**
 * The radius decides what survives a cut: 270 gives a disc 540 across, inside the middle two
 * thirds (about 683 of 1024), while 390 gives 780 and would lose its rim there.
 */
const icon = (radius: number) => [
  ground('#2BB4E6', '#0484BC', 1024, 1024),
  ...threads(1024),
  ...face(512, 512, radius),
];

const wordmark = (file: string, colour: string): Picture => ({
  file: `${IMAGES}/v4/${file}.png`,
  width: 171,
  height: 36,
  scale: 4,
  layers: [
    circle(18, 18, 17, '#FFFFFF'),
    emoji('baby', { x: 18, y: 18, size: 29 }),
    text('Wiggleloom', { x: 103, y: 27, size: 25, fill: colour }),
  ],
});

/**
 * Has no file, so that each use adds its own by spreading this, and no ground, so what surrounds
 * the disc and the name stays transparent. The blue circle of 310 under a white one of 280 leaves
 * a ring 30 wide.
 */
const launch = {
  width: 1024,
  height: 1024,
  layers: [
    circle(512, 400, 310, BLUE),
    ...face(512, 400, 280),
    text('Wiggleloom', { x: 512, y: 900, size: 175, fill: BLUE }),
  ],
};

export const brandPictures: Picture[] = [
  { file: `${IMAGES}/icon.png`, width: 1024, height: 1024, layers: icon(390) },
  { file: `${IMAGES}/smallIcon.png`, width: 1024, height: 1024, scale: 180 / 1024, layers: icon(390) },
  // Android shows the middle two thirds of it, cut to the shape that the phone uses.
  { file: `${IMAGES}/adaptive-icon.png`, width: 1024, height: 1024, layers: icon(270) },
  // Android shows only its outline, in a colour of the settings.
  {
    file: `${IMAGES}/notification.png`,
    width: 96,
    height: 96,
    layers: [symbol('baby-fill', '#FFFFFF', { x: 48, y: 48, size: 92 })],
  },
  { file: 'public/favicon.png', width: 64, height: 64, layers: [rect(0, 0, 64, 64, BLUE, 14), ...face(32, 32, 27)] },
  { file: `${IMAGES}/splash.png`, ...launch },
  { file: 'public/launch.png', ...launch, scale: 440 / launch.width }, // the browser's
  wordmark('wht_new', '#FFFFFF'),
  wordmark('logo', BLUE),
  {
    file: `${IMAGES}/v4/fernquail_logo.png`,
    width: 150,
    height: 36,
    scale: 4,
    layers: [
      symbol('bird-fill', '#2F6B4F', { x: 18, y: 18, size: 30 }),
      text('FernQuail', { x: 92, y: 26, size: 22, fill: '#2F6B4F' }),
    ],
  },
];

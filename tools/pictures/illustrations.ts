/*
 * Turns two tables and a row of scenes laid out by hand into one list of picture descriptions,
 * which make.ts saves one after the other. In GROUPS and BADGES a key becomes the file's name and
 * its value the things shown, so a new line in a table is enough for a new file. The list is built
 * once, when the module loads, and holds only SVG text and sizes; output.ts makes the pixels. Two
 * entries with the same path would overwrite each other, and the later one would stay, so a key
 * must differ from those of the other table and from the names given by hand.
 */
import { BLUE, circle, confetti, emoji, ground, group, rect, shadow, symbol, thread } from './art';
import type { Picture } from './output';
import { bubble, zuvi } from './zuvi';

/** Pictures inside popups, cards and lists. */

const IMAGES = 'src/assets/images';

/** Groups of things without a ground: they stand on the app's own cards. */
const GROUPS: Record<string, string[]> = {
  trophy: ['trophy'],
  alarmclock: ['alarm-clock'],
  'reminder-my-feed': ['alarm-clock'],
  lockedGraphic: ['locked'],
  saveBtnGraphic: ['floppy-disk', 'baby'],
  sentGraphic: ['love-letter', 'check-mark-button'],
  suggestionInput: ['memo', 'light-bulb'],
  suggestionSent: ['incoming-envelope', 'light-bulb'],
  share_empty_img: ['house-with-garden', 'older-person', 'baby'],
  program_banner: ['teddy-bear', 'abacus', 'soccer-ball'],
  chatInstructor: ['speech-balloon', 'woman-teacher'],
  expertx3: ['woman-health-worker-medium', 'man-teacher', 'woman-teacher-dark'],
  Group: ['puzzle-piece', 'soccer-ball', 'baby'],
  milestone: ['trophy', 'footprints'],
  activity: ['puzzle-piece', 'teddy-bear'],
  progressGraphicActivity: ['puzzle-piece'],
  progressGraphicMilestone: ['trophy'],
  paymentProcessing: ['calendar', 'hourglass-not-done'],
};

/** Things on a round ground, shown as avatars and in choices. */
const BADGES: Record<string, { emojis: string[]; colours: [string, string] }> = {
  pregnant: { emojis: ['pregnant-woman'], colours: ['#E7DCFA', '#C9B5F0'] },
  pregnant1: { emojis: ['pregnant-woman'], colours: ['#E7DCFA', '#C9B5F0'] },
  below3: { emojis: ['baby'], colours: ['#D6F3F0', '#A4E2DB'] },
  above3: { emojis: ['child'], colours: ['#FFE9BF', '#FFD283'] },
  boy: { emojis: ['boy'], colours: ['#D4EEFA', '#A3D9F2'] },
  girl: { emojis: ['girl'], colours: ['#FDDCE2', '#F8B7C3'] },
  family_share_boy: { emojis: ['red-heart', 'boy'], colours: ['#D4EEFA', '#A3D9F2'] },
  family_share_girl: { emojis: ['red-heart', 'girl'], colours: ['#FDDCE2', '#F8B7C3'] },
  primary_caregiver: { emojis: ['person-feeding-baby'], colours: ['#D6F3F0', '#A4E2DB'] },
  other_caregiver: { emojis: ['old-woman', 'baby'], colours: ['#FFE9BF', '#FFD283'] },
  reminder_icon: { emojis: ['alarm-clock'], colours: ['#D4EEFA', '#A3D9F2'] },
  ondemand1: { emojis: ['laptop'], colours: ['#D4EEFA', '#A3D9F2'] },
  liveclasses1: { emojis: ['video-camera'], colours: ['#FDDCE2', '#F8B7C3'] },
  private1: { emojis: ['speech-balloon', 'woman-teacher'], colours: ['#E7DCFA', '#C9B5F0'] },
};

/**
 * Takes the name with its ending, because the ending chooses the format: shareClass.jpg and
 * instructors.jpg are saved as JPEG, the rest as PNG. Pictures that belong one folder higher use
 * IMAGES directly, so zuvi.png exists twice, in two folders and with two different drawings.
 */
const inV4 = (file: string) => `${IMAGES}/v4/${file}`;

/**
 * The corner radius of 50 on a square of 100 makes the ground a full circle, so an entry that uses
 * these layers must itself be 100 by 100. The size is in drawing units and says nothing about the
 * file: the three portraits all pass 66 and differ only in scale, which makes them 200, 500 and
 * 300 pixels wide. The figure sits at 55, a little below the middle of the circle.
 */
const zuviPortrait = (size: number) => [ground('#DFF7F4', '#A9E8E0', 100, 100, 0, 0, 50), zuvi({ x: 50, y: 55, size })];

/**
 * The order within layers is the order of painting, so grounds come first, then threads and
 * shadows, then things. Groups take 98 of 100 units because nothing frames them, and badges take
 * 76 to leave some of the round ground in view. Positions that come from an index are worth
 * tracing before a change: the cameras of livePromoInfo stand at 42, 98 and 154, short of the
 * arrow at 208, and the faces of instructors stand at 47, 121, 195, 269 and 343, alternately at
 * heights 128 and 96. Being 112 in size but 74 apart, those faces overlap, later ones in front.
 */
export const illustrations: Picture[] = [
  ...Object.entries(GROUPS).map(([name, emojis]) => ({
    file: inV4(`${name}.png`),
    width: 100,
    height: 100,
    scale: 4,
    layers: [group(emojis, { x: 50, y: 50, size: 98 })],
  })),
  ...Object.entries(BADGES).map(([name, { emojis, colours }]) => ({
    file: inV4(`${name}.png`),
    width: 100,
    height: 100,
    scale: 3,
    layers: [ground(...colours, 100, 100, 0, 0, 50), group(emojis, { x: 50, y: 50, size: 76 })],
  })),
  {
    file: `${IMAGES}/profile_button_BG.png`,
    width: 100,
    height: 100,
    scale: 2,
    layers: [ground('#2BB4E6', '#0484BC', 100, 100, 0, 0, 50)],
  },
  { file: inV4('zuvi.png'), width: 100, height: 100, scale: 2, layers: zuviPortrait(66) },
  { file: inV4('zuvi_big.png'), width: 100, height: 100, scale: 5, layers: zuviPortrait(66) },
  { file: inV4('zuviOnboard.png'), width: 100, height: 100, scale: 3, layers: zuviPortrait(66) },
  {
    file: `${IMAGES}/zuvi.png`,
    width: 180,
    height: 100,
    scale: 3,
    layers: [bubble(44, 12, 52, 38, 'chat-circle-dots-fill'), zuvi({ x: 136, y: 58, size: 76 })],
  },
  {
    file: inV4('onboardingScreen1.png'),
    width: 320,
    height: 260,
    scale: 3,
    layers: [
      circle(160, 130, 122, '#DFF3FB'),
      thread(120, 320, 60, '#FFD45E', 9, 0, 0.8),
      thread(160, 320, 60, '#97C940', 9, -30, 0.8),
      shadow(160, 232, 210),
      emoji('woman-feeding-baby', { x: 160, y: 134, size: 180 }),
      emoji('teddy-bear', { x: 62, y: 190, size: 80 }),
      emoji('baby-bottle', { x: 258, y: 196, size: 66 }),
    ],
  },
  {
    file: inV4('slide_4.png'),
    width: 360,
    height: 240,
    scale: 3,
    layers: [
      ground('#35CDBF', '#0493CC', 360, 240),
      thread(150, 360, 80, '#FFFFFF', 14, 0, 0.18),
      shadow(180, 204, 250, 0.22),
      group(['baby', 'teddy-bear', 'soccer-ball'], { x: 180, y: 118, size: 210 }),
    ],
  },
  {
    file: inV4('shareClass.jpg'),
    width: 281,
    height: 154,
    scale: 3,
    layers: [
      ground('#DFF3FB', '#A9DDF3', 281, 154),
      shadow(140, 134, 190),
      emoji('woman-curly-hair', { x: 84, y: 78, size: 96 }),
      emoji('man-beard', { x: 198, y: 78, size: 96 }),
      emoji('red-heart', { x: 141, y: 44, size: 34 }),
      emoji('laptop', { x: 141, y: 110, size: 62 }),
    ],
  },
  {
    // How a free private session is earned: live classes, then the gift.
    file: inV4('livePromoInfo.png'),
    width: 330,
    height: 110,
    scale: 3,
    layers: [
      ground('#D4EEFA', '#A3D9F2', 330, 110, 0, 0, 10),
      ...[0, 1, 2].map((i) => emoji('video-camera', { x: 42 + i * 56, y: 56, size: 46 })),
      symbol('arrow-right-bold', BLUE, { x: 208, y: 56, size: 34 }),
      emoji('wrapped-gift', { x: 276, y: 54, size: 78 }),
    ],
  },
  {
    file: inV4('instructors.jpg'),
    width: 390,
    height: 220,
    scale: 3,
    layers: [
      ground('#2BB4E6', '#0484BC', 390, 220),
      thread(110, 390, 90, '#FFFFFF', 16, 0, 0.15),
      ...[
        'man-health-worker',
        'woman-teacher-medium',
        'woman-health-worker-dark',
        'man-teacher-light',
        'woman-white-hair',
      ].map((face, i) => emoji(face, { x: 47 + i * 74, y: i % 2 ? 96 : 128, size: 112 })),
    ],
  },
  {
    file: inV4('class_placeholder.png'),
    width: 320,
    height: 180,
    scale: 2.5,
    layers: [
      rect(0, 0, 320, 180, '#DCE8F0'),
      thread(110, 320, 70, '#FFFFFF', 12, 0, 0.6),
      symbol('chalkboard-teacher-fill', '#A9C3D3', { x: 160, y: 90, size: 84 }),
    ],
  },
  {
    file: inV4('confetti.png'),
    width: 350,
    height: 160,
    scale: 3,
    layers: [rect(0, 0, 350, 160, '#FFFFFF'), `<g opacity="0.55">${confetti(350, 160, 56, 9)}</g>`],
  },
  {
    file: inV4('seeAllTile.png'),
    width: 180,
    height: 310,
    scale: 2.5,
    layers: [
      ground('#E4F1F9', '#BCDCED', 180, 310),
      thread(96, 180, 50, '#FFFFFF', 10, 0, 0.7),
      thread(226, 180, 50, '#FFFFFF', 10, -20, 0.7),
      symbol('squares-four-fill', BLUE, { x: 90, y: 150, size: 60, opacity: 0.55 }),
    ],
  },
];

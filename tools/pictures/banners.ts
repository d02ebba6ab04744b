import { BLUE, circle, confetti, emoji, ground, rect, shadow, text, thread } from './art';
import type { Picture } from './output';

/** Grounds behind whole screens and cards, and cards that carry text, one for each language. */

type Lang = 'en' | 'es';

const inV4 = (file: string) => `src/assets/images/v4/${file}`;

const blueScreen = (file: string): Picture => ({
  file: inV4(file),
  width: 390,
  height: 844,
  scale: 2,
  layers: [
    ground('#2BB4E6', '#0484BC', 390, 844),
    ...[90, 330, 570, 800].map((y, i) => thread(y, 390, 120, '#FFFFFF', 20, -40 * i, 0.09)),
  ],
});

const grounds: Picture[] = [
  {
    file: 'src/assets/images/bot-bg.png',
    width: 390,
    height: 120,
    scale: 3,
    layers: [
      ground('#1FA9DC', '#0484BC', 390, 120),
      thread(46, 390, 60, '#FFFFFF', 12, 0, 0.1),
      thread(92, 390, 60, '#FFFFFF', 12, -50, 0.1),
    ],
  },
  {
    file: inV4('bg-new.png'),
    width: 390,
    height: 844,
    scale: 2,
    layers: [
      rect(0, 0, 390, 844, '#EBF2F7'),
      ...[330, 520, 710].map((y, i) => thread(y, 390, 110, '#FFFFFF', 18, -50 * i, 0.55)),
    ],
  },
  blueScreen('png.png'),
  blueScreen('colorOnboarding.png'),
  {
    file: inV4('class_feed_tile.png'),
    width: 350,
    height: 320,
    scale: 2,
    layers: [
      ground('#7B54CC', '#0493CC', 350, 320),
      thread(90, 350, 90, '#FFFFFF', 16, 0, 0.1),
      thread(220, 350, 90, '#FFFFFF', 16, -50, 0.1),
    ],
  },
  {
    // Repeats without a seam: nothing touches its edges.
    file: inV4('chat_background.png'),
    width: 160,
    height: 160,
    scale: 2,
    layers: [
      rect(0, 0, 160, 160, '#EFF5F9'),
      ...[
        [36, 36, 12],
        [116, 62, 8],
        [60, 118, 9],
        [130, 132, 13],
      ].map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="#DCE8F0" stroke-width="4"/>`),
    ],
  },
];

/** The month label is written into the card: under "Happy" in English, in the lower half in Spanish. */
const birthdayCard = (lang: Lang): Picture => ({
  file: inV4(lang === 'en' ? 'birthdayCard-en.png' : 'bday-es.png'),
  width: 350,
  height: 280,
  scale: 3,
  layers: [
    ground('#8B6FD0', '#5F97DD', 350, 280),
    confetti(350, 280, 46, 9),
    ...(lang === 'en'
      ? [
          rect(46, 32, 258, 176, '#FFFFFF', 26),
          text('Happy', { x: 175, y: 86, size: 40, fill: '#E36275' }),
          text('Birthday!', { x: 175, y: 190, size: 40, fill: '#E36275' }),
        ]
      : [
          rect(46, 66, 258, 168, '#FFFFFF', 26),
          text('¡Feliz\ncumpleaños!', { x: 175, y: 110, size: 35, fill: '#E36275' }),
        ]),
    emoji('birthday-cake', { x: 292, y: 228, size: 88 }),
    emoji('balloon', { x: 38, y: lang === 'en' ? 84 : 128, size: 76, rotate: -10 }),
    emoji('party-popper', { x: 54, y: 232, size: 62 }),
  ],
});

const recommendCard = (lang: Lang): Picture => ({
  file: inV4(`recommendCard-${lang}.png`),
  width: 350,
  height: 180,
  scale: 3,
  layers: [
    ground('#FFE9BF', '#FFC96B', 350, 180, 0, 0, 10),
    text(lang === 'en' ? 'Do you know\nother parents?' : '¿Conoces a\notros papás?', {
      x: 20,
      y: 50,
      size: 24,
      fill: '#213858',
      anchor: 'start',
    }),
    text(lang === 'en' ? 'Give them Wiggleloom.' : 'Regálales Wiggleloom.', {
      x: 20,
      y: 106,
      size: 14,
      fill: '#596070',
      font: 'Open Sans SemiBold',
      anchor: 'start',
    }),
    rect(20, 124, 130, 34, BLUE, 17),
    text(lang === 'en' ? 'Recommend' : 'Recomendar', { x: 85, y: 147, size: 16 }),
    shadow(272, 160, 120),
    emoji('wrapped-gift', { x: 270, y: 104, size: 104 }),
    emoji('red-heart', { x: 322, y: 42, size: 34, rotate: 14 }),
  ],
});

/** A narrow phone cuts off 30 points on either side. */
const PROMOTION: Record<1 | 3, Record<Lang, [string, string]>> = {
  1: {
    en: ['Join our live classes', 'and earn a FREE\n30-minute private session'],
    es: ['Únete a las clases en vivo', 'y gana GRATIS una sesión\nprivada de 30 minutos'],
  },
  3: {
    en: ['You did it!', 'Choose your expert for\nthe FREE private session'],
    es: ['¡Lo lograste!', 'Elige a tu experto para la\nsesión privada GRATIS'],
  },
};

const promotion = (stage: 1 | 3, lang: Lang): Picture => {
  const [title, line] = PROMOTION[stage][lang];
  return {
    file: inV4(`liveClassPromotion${stage}${lang === 'es' ? '_es' : ''}.png`),
    width: 350,
    height: 100,
    scale: 3,
    layers: [
      ground('#213858', '#0484BC', 350, 100, 0, 0, 6),
      thread(60, 350, 60, '#FFFFFF', 12, 0, 0.08),
      emoji(stage === 1 ? 'wrapped-gift' : 'trophy', { x: 62, y: 50, size: 52 }),
      text(title, { x: 96, y: 38, size: 18, fill: '#FFC22B', anchor: 'start' }),
      text(line, { x: 96, y: 58, size: 12, font: 'Open Sans SemiBold', anchor: 'start' }),
    ],
  };
};

const promotions: Picture[] = [
  promotion(1, 'en'),
  promotion(1, 'es'),
  promotion(3, 'en'),
  promotion(3, 'es'),
  {
    file: inV4('liveClassPromotion2.png'),
    width: 350,
    height: 100,
    scale: 3,
    layers: [
      ground('#213858', '#0484BC', 350, 100),
      thread(60, 350, 60, '#FFFFFF', 12, 0, 0.08),
      circle(175, 50, 26, '#FFFFFF', 0.08),
    ],
  },
];

export const banners: Picture[] = [
  ...grounds,
  birthdayCard('en'),
  birthdayCard('es'),
  recommendCard('en'),
  recommendCard('es'),
  ...promotions,
];

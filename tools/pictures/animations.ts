import { circle, confetti, emoji, ground, group, rect, shadow, text, thread } from './art';
import type { Animation } from './output';
import { bubble, zuvi } from './zuvi';

/** Moving pictures. Each is a function of the time, from 0 to 1, drawn in equal steps. */

const inV4 = (file: string) => `src/assets/images/v4/${file}.gif`;

const frames = (count: number, draw: (time: number, step: number) => string[]): string[][] =>
  Array.from({ length: count }, (_, step) => draw(step / count, step));

const swing = (time: number, turns = 1) => Math.sin(time * turns * 2 * Math.PI);

const experts = [
  'woman-teacher-medium',
  'man-health-worker',
  'woman-health-worker-dark',
  'man-teacher-light',
  'woman-white-hair',
  'man-beard-medium',
];

/** Three experts at a time, the next ones moving in. */
const expertRow = (step: number, y: number, size: number, width: number) =>
  [0, 1, 2].map((place) => {
    const face = experts[(place + step) % experts.length]!;
    const x = width / 2 + (place - 1) * size * 1.08;
    return (
      circle(x, y, size * 0.5, ['#FFE9BF', '#D6F3F0', '#FDDCE2'][place]!) + emoji(face, { x, y, size: size * 0.86 })
    );
  });

const announcement = (lang: 'en' | 'es'): Animation => ({
  file: inV4(`announcement_${lang}`),
  width: 300,
  height: 145,
  scale: 2,
  delay: 900,
  frames: frames(experts.length, (_, step) => [
    ground('#7B54CC', '#0493CC', 300, 145),
    ...expertRow(step, 62, 78, 300),
    rect(24, 108, 252, 27, '#FFFFFF', 13),
    circle(42, 121.5, 5, step % 2 ? '#E36275' : '#F8B7C3'),
    text(lang === 'en' ? 'Live classes with experts' : 'Clases en vivo con expertos', {
      x: 158,
      y: 127,
      size: 15,
      fill: '#213858',
    }),
  ]),
});

const onboarding = (file: string, child: string[]): Animation => ({
  file: inV4(file),
  width: 300,
  height: 240,
  scale: 2,
  delay: 900,
  frames: frames(experts.length, (_, step) => [
    rect(0, 0, 300, 240, '#FFFFFF'),
    circle(150, 120, 112, '#DFF3FB'),
    ...expertRow(step, 72, 84, 300),
    shadow(150, 226, 130),
    group(child, { x: 150, y: 174, size: 104 }),
  ]),
});

export const animations: Animation[] = [
  announcement('en'),
  announcement('es'),
  onboarding('onboarding_0', ['woman-feeding-baby']),
  onboarding('onboarding_3', ['child', 'girl']),
  {
    file: inV4('onboardingZuvi'),
    width: 300,
    height: 240,
    scale: 2,
    delay: 120,
    frames: frames(16, (time, step) => [
      rect(0, 0, 300, 240, '#FFFFFF'),
      circle(150, 124, 108, '#DFF7F4'),
      thread(190, 300, 40, '#97C940', 7, -30, 0.5),
      zuvi({ x: 150, y: 140 + swing(time) * 5, size: 150, blink: step === 12, lean: swing(time) * 4 }),
      bubble(
        26,
        18 + swing(time) * 3,
        84,
        44,
        ['question-bold', 'chat-circle-dots-fill', 'heart-fill', 'lightbulb-fill'][Math.floor(time * 4)]!,
      ),
    ]),
  },
  {
    // Beside the tab bar: it waves once, then the still picture stays.
    file: 'src/assets/images/zuviAnimation.gif',
    width: 180,
    height: 100,
    scale: 3,
    delay: 120,
    frames: frames(16, (time, step) => [
      bubble(44, 12, 52, 38, 'chat-circle-dots-fill'),
      zuvi({ x: 136, y: 58, size: 76, blink: step === 5 || step === 11, lean: swing(time, 2) * 7 }),
    ]),
  },
  {
    file: inV4('chat_loading'),
    width: 60,
    height: 24,
    scale: 3,
    delay: 110,
    frames: frames(9, (time) =>
      [0, 1, 2].map((dot) => circle(12 + dot * 18, 13 - Math.max(0, swing(time - dot * 0.16)) * 7, 5, '#36BDB1')),
    ),
  },
  {
    file: inV4('paymentProcessingSuccess'),
    width: 180,
    height: 150,
    scale: 2,
    delay: 100,
    frames: frames(12, (time) => [
      rect(0, 0, 180, 150, '#FFFFFF'),
      `<g transform="translate(0 ${time * 150})">${confetti(180, 150, 26, 8)}</g><g transform="translate(0 ${time * 150 - 150})">${confetti(180, 150, 26, 8)}</g>`,
      emoji('check-mark-button', { x: 90, y: 78, size: 92 + swing(time) * 5 }),
    ]),
  },
  {
    file: inV4('paymentProcessingFailed'),
    width: 180,
    height: 150,
    scale: 2,
    delay: 120,
    frames: frames(10, (time) => [
      rect(0, 0, 180, 150, '#FFFFFF'),
      emoji('calendar', { x: 90, y: 76, size: 104 }),
      emoji('cross-mark', { x: 128 + swing(time, 2) * 3, y: 112, size: 50 }),
    ]),
  },
];

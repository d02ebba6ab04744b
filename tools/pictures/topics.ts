import { ground, group, shadow } from './art';
import type { Picture } from './output';

/** Pictures of the class topics: the right half of a white card. */

const TOPICS: Record<string, { emojis: string[]; colours: [string, string] }> = {
  'babyCare.png': { emojis: ['baby', 'baby-bottle'], colours: ['#D6F3F0', '#8FDCD3'] },
  // These two files go by each other's names: the app shows parenting.png for child safety.
  'parenting.png': { emojis: ['baby', 'shield'], colours: ['#D4EEFA', '#8CCFEE'] },
  'childSafety.png': { emojis: ['woman-curly-hair', 'man-beard', 'child'], colours: ['#E7DCFA', '#BFA6EC'] },
  'emotionBehaviour.png': {
    emojis: ['smiling-face-with-hearts', 'loudly-crying-face', 'angry-face'],
    colours: ['#FFE9BF', '#FFCB6B'],
  },
  'feedNutrition.png': { emojis: ['bowl-with-spoon', 'broccoli', 'banana'], colours: ['#E4F3C9', '#B9DC7B'] },
  'forParent.png': { emojis: ['hot-beverage', 'lotus'], colours: ['#FDDCE2', '#F5A3B2'] },
  'mommyAndMe.png': { emojis: ['woman-blonde-hair', 'baby'], colours: ['#FDDCE2', '#F5A3B2'] },
  'pottyTraining.png': { emojis: ['toilet', 'roll-of-paper'], colours: ['#D4EEFA', '#8CCFEE'] },
  'sleep.png': { emojis: ['last-quarter-moon-face', 'sleeping-face', 'bed'], colours: ['#D5D3F6', '#9A95E2'] },
  'supportDevelopment.png': { emojis: ['abacus', 'puzzle-piece', 'soccer-ball'], colours: ['#E4F3C9', '#B9DC7B'] },
  'breastfeeding.jpg': { emojis: ['breast-feeding'], colours: ['#FFE9BF', '#FFCB6B'] },
};

export const topicPictures: Picture[] = Object.entries(TOPICS).map(([file, { emojis, colours }]) => ({
  file: `src/assets/images/topicImages/${file}`,
  width: 140,
  height: 125,
  scale: 3,
  layers: [
    // The edge towards the text is round, so that the picture grows out of the white card.
    ground(...colours, 200, 190, 12, -32, 95),
    shadow(82, 112, 84),
    group(emojis, { x: 82, y: 62, size: 98 }),
  ],
}));

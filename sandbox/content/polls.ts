/*
 * Holds the polls with their questions, answers and starting votes in both languages; a small
 * helper builds the answers so that each fits on one row.
 */
import type { PollContent } from './types';

/**
 * Option ids are the poll id times ten plus the position, so 24 is the fourth answer of poll 2.
 * The scheme has room for nine answers: an eleventh in poll 1 would get 21, which poll 2 already
 * uses.
 */
const option = (id: number, en: string, es: string, votes: number) => ({ id, text: { en, es }, votes });

/**
 * Votes are counts, not percentages: poll 1 starts with 214 + 180 + 97 = 491. Answers are not
 * sorted by votes; in poll 2 the last one leads with 312.
 */
export const polls: PollContent[] = [
  {
    id: 1,
    category: 10,
    question: { en: 'What makes your child laugh every single time?', es: '¿Con qué se ríe siempre tu hijo?' },
    options: [
      option(11, 'Peekaboo', '"¿Dónde está el bebé?"', 214),
      option(12, 'A loud sneeze', 'Un estornudo fuerte', 180),
      option(13, 'The dog or the cat', 'El perro o el gato', 97),
    ],
  },
  {
    id: 2,
    category: 9,
    question: { en: 'Where do you get your five quiet minutes?', es: '¿Dónde encuentras tus cinco minutos de paz?' },
    options: [
      option(21, 'In the shower', 'En la regadera', 241),
      option(22, 'In the parked car', 'En el carro estacionado', 188),
      option(23, 'On the balcony, at night', 'En el balcón, de noche', 76),
      option(24, 'What are quiet minutes?', '¿Cuál paz?', 312),
    ],
  },
  {
    id: 3,
    category: 8,
    question: { en: 'What was the first solid food in your family?', es: '¿Cuál fue la primera papilla en tu casa?' },
    options: [
      option(31, 'A vegetable', 'Una verdura', 310),
      option(32, 'A fruit', 'Una fruta', 205),
      option(33, 'Cereal or oatmeal', 'Cereal o avena', 160),
    ],
  },
];

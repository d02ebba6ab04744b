/*
 * Declares three polls as plain data, each with its question and options in two languages and the
 * votes every option starts with. The seeded state already holds one vote, for option 21 of poll
 * 2, so both ids have to go on existing here.
 */
import type { PollContent } from '../../content/types';

/**
 * Ids are the poll's number followed by the option's place, so 21 is the first of poll 2 and no
 * two polls share one.
 */
const option = (id: number, en: string, es: string, votes: number) => ({ id, text: { en, es }, votes });

export const polls: PollContent[] = [
  {
    id: 1,
    category: 7,
    question: { en: 'When do you play together most?', es: '¿Cuándo juegan más juntos?' },
    options: [
      option(11, 'In the morning', 'Por la mañana', 214),
      option(12, 'In the afternoon', 'Por la tarde', 180),
      option(13, 'Before bedtime', 'Antes de dormir', 97),
    ],
  },
  {
    id: 2,
    category: 9,
    question: { en: 'How do you calm your baby best?', es: '¿Cómo calmas mejor a tu bebé?' },
    options: [
      option(21, 'Singing', 'Cantando', 133),
      option(22, 'Rocking', 'Meciéndolo', 241),
      option(23, 'A walk outside', 'Con un paseo', 88),
    ],
  },
  {
    id: 3,
    category: 8,
    question: { en: 'What was the first solid food?', es: '¿Cuál fue el primer alimento sólido?' },
    options: [
      option(31, 'Vegetables', 'Verduras', 310),
      option(32, 'Fruit', 'Fruta', 205),
      option(33, 'Cereal', 'Cereal', 160),
    ],
  },
];

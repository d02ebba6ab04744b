/*
 * Holds the questions put to parents, in two shapes. The survey is a flat list of questions with
 * options, exported together with a version. Feedback is a tree: an answer may carry a next
 * question, and a path ends at an answer without one. The feedback constants refer to each other
 * directly, so they must be declared from the last question up to the first.
 */
import type { FeedbackQuestionContent, SurveyQuestionContent, Texts } from './types';

const texts = (en: string, es: string): Texts => ({ en, es });

/**
 * Neither questions nor options carry an id here, unlike those of the feedback, so their position
 * is all that tells them apart besides the text.
 */
const questions: SurveyQuestionContent[] = [
  {
    text: texts('What would help you most right now?', '¿Qué te ayudaría más en este momento?'),
    options: [
      texts('Ideas for playing with my child', 'Ideas para jugar con mi hijo'),
      texts('Knowing if my child is on track', 'Saber si va bien en su desarrollo'),
      texts('Better nights', 'Dormir mejor'),
      texts('Someone who answers my questions', 'Alguien que responda mis dudas'),
      texts('Classes with other parents', 'Clases con otros papás y mamás'),
      texts('Other', 'Otro'),
    ],
  },
  {
    text: texts(
      'How much time do you have for play on a normal day?',
      '¿Cuánto tiempo tienen para jugar en un día normal?',
    ),
    options: [
      texts('Ten minutes, if all goes well', 'Diez minutos, si todo sale bien'),
      texts('Half an hour', 'Media hora'),
      texts('An hour or more', 'Una hora o más'),
    ],
  },
];

/** Asked at the first start */
export const survey = { version: '1', questions };

/**
 * The end of the longest path: answers 11, 21 and then any of these three, none of which has a
 * next question.
 */
const wish: FeedbackQuestionContent = {
  id: 3,
  text: texts('What kind of activities do you miss?', '¿Qué actividades te hacen falta?'),
  answers: [
    { id: 31, text: texts('Some that need no preparation', 'Unas que no haya que preparar') },
    { id: 32, text: texts('More for outside', 'Más para salir') },
    { id: 33, text: texts('Some for two children at once', 'Unas para dos niños a la vez') },
  ],
};

/**
 * Follows the answer 'Not really'. Answer 21 leads on to wish, while 22 and 23 end the path. It
 * must stand below wish, since a const cannot be read before its declaration has run.
 */
const missing: FeedbackQuestionContent = {
  id: 2,
  text: texts('We are sorry. What should we work on first?', 'Lo sentimos. ¿Qué mejoramos primero?'),
  answers: [
    { id: 21, text: texts('The activities', 'Las actividades'), next: wish },
    { id: 22, text: texts('The classes', 'Las clases') },
    { id: 23, text: texts('It is hard to find things', 'Cuesta trabajo encontrar las cosas') },
  ],
};

/**
 * Root of the tree. Answer ids are the question id times ten plus the position, here 11 and 12,
 * which keeps them unique across all four questions.
 */
const opinion: FeedbackQuestionContent = {
  id: 1,
  text: texts('Does the app make your day with your child easier?', '¿La app te facilita el día con tu hijo?'),
  answers: [
    { id: 11, text: texts('Not really', 'La verdad, no'), next: missing },
    { id: 12, text: texts('Yes, it does', 'Sí, mucho') },
  ],
};

const lastClass: FeedbackQuestionContent = {
  id: 9,
  text: texts('Did your last class answer your questions?', '¿Tu última clase resolvió tus dudas?'),
  answers: [
    { id: 91, text: texts('Yes', 'Sí') },
    { id: 92, text: texts('Only some of them', 'Solo algunas') },
  ],
};

/** The home feed asks the first one of type 1. */
export const feedback = [
  { id: 1, type: 2, question: lastClass },
  { id: 2, type: 1, question: opinion },
];

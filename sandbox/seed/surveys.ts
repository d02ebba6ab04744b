/*
 * Holds the questions put to users: a flat survey with a version, and feedback questions that form
 * a tree. An answer may carry the following question in `next`; an answer without it ends the
 * path.
 */
import type { FeedbackQuestionContent, SurveyQuestionContent, Texts } from '../content/types';

const texts = (en: string, es: string): Texts => ({ en, es });

const questions: SurveyQuestionContent[] = [
  {
    text: texts('What brings you here?', '¿Qué te trae por aquí?'),
    options: [
      texts('Play ideas for every day', 'Ideas de juego para cada día'),
      texts('My child’s development', 'El desarrollo de mi hijo'),
      texts('Advice from experts', 'Consejos de expertos'),
      texts('Classes for parents', 'Clases para padres'),
      texts('Growth and milestones', 'Crecimiento y logros'),
      texts('Other', 'Otro'),
    ],
  },
  {
    text: texts('How did you hear about us?', '¿Cómo supiste de nosotros?'),
    options: [
      texts('From family or friends', 'Por familia o amigos'),
      texts('From my doctor', 'Por mi médico'),
      texts('On the internet', 'En internet'),
    ],
  },
];

export const survey = { version: '1', questions };

/**
 * The questions stand in reverse order, last one first, because `next` holds the object itself:
 * naming a constant before its declaration has run would throw when the module loads.
 */
const wish: FeedbackQuestionContent = {
  id: 3,
  text: texts('What should the activities have more of?', '¿De qué deberían tener más las actividades?'),
  answers: [
    { id: 31, text: texts('Ideas for outside', 'Ideas para afuera') },
    { id: 32, text: texts('Ideas without materials', 'Ideas sin materiales') },
  ],
};

const missing: FeedbackQuestionContent = {
  id: 2,
  text: texts('What do you miss?', '¿Qué te falta?'),
  answers: [
    { id: 21, text: texts('Better activities', 'Mejores actividades'), next: wish },
    { id: 22, text: texts('More classes', 'Más clases') },
  ],
};

/**
 * The longest path starts here: "Not yet" leads to question 2, and there "Better activities" leads
 * to question 3, whose answers end it. "Yes, a lot" ends at once. Answer ids are the question's id
 * followed by the place, so 21 belongs to question 2.
 */
const opinion: FeedbackQuestionContent = {
  id: 1,
  text: texts('Do you enjoy the app?', '¿Te gusta la app?'),
  answers: [
    { id: 11, text: texts('Not yet', 'Todavía no'), next: missing },
    { id: 12, text: texts('Yes, a lot', 'Sí, mucho') },
  ],
};

/**
 * Reached only through its own feedback entry, as no answer leads to it. The entry's id is 1, the
 * question's 9, so the two must not be confused.
 */
const other: FeedbackQuestionContent = {
  id: 9,
  text: texts('How was your last class?', '¿Cómo fue tu última clase?'),
  answers: [{ id: 91, text: texts('Good', 'Buena') }],
};

/** The home feed asks the first one of type 1. */
export const feedback = [
  { id: 1, type: 2, question: other },
  { id: 2, type: 1, question: opinion },
];

import type { UserFeedbackRecord } from '../onboarding/feedbackRecords';

/** The answer that asks for a reason in the parent's own words. */
export const OTHER_REASON = 4;

/** Why an account is deleted, in the shape of the server's surveys. */
export const deleteFeedBackData: UserFeedbackRecord = {
  user_feedback_id: 2,
  type: 1,
  question: {
    question_id: 1,
    en: 'Reason for deleting your account?',
    es: '¿Razón para eliminar tu cuenta?',
    answer: [
      { answer_id: 1, en: "I don't use it any longer", es: 'Ya no lo uso', question: {} },
      {
        answer_id: 2,
        en: 'The program is not what I expected',
        es: 'El programa no es lo que esperaba',
        question: {},
      },
      {
        answer_id: 3,
        en: 'I am having too many technical issues',
        es: 'Tengo demasiados problemas técnicos',
        question: {},
      },
      { answer_id: OTHER_REASON, en: 'Other', es: 'Otro', question: {} },
    ],
  },
};

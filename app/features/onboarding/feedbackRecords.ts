import { each, list, maybe, number, type Reader, record, text } from '../../data/answers/readers';

/** A question in both languages, whose answers may open further questions. */
export interface FeedbackQuestion {
  question_id: number;
  en: string;
  es: string;
  answer: FeedbackAnswer[];
}

export interface FeedbackAnswer {
  answer_id: number;
  en: string;
  es: string;
  /** The question that this answer opens; an empty record, or none, opens nothing. */
  question?: FeedbackQuestion | Record<string, never> | null;
}

/** Answers open questions, and these have answers. */
const feedbackQuestion: Reader<FeedbackQuestion> = (told) => questionRecord(told);

const feedbackAnswer = record<FeedbackAnswer>({
  answer_id: number,
  ...each(text, 'en', 'es'),
  question: maybe(feedbackQuestion),
});

const questionRecord = record<FeedbackQuestion>({
  question_id: number,
  ...each(text, 'en', 'es'),
  answer: list(feedbackAnswer),
});

export interface UserFeedbackRecord {
  user_feedback_id: number;
  type: number;
  question: FeedbackQuestion;
}

export const userFeedbackRecord = record<UserFeedbackRecord>({
  ...each(number, 'user_feedback_id', 'type'),
  question: feedbackQuestion,
});

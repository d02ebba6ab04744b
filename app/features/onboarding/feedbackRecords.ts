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

export interface UserFeedbackRecord {
  user_feedback_id: number;
  type: number;
  question: FeedbackQuestion;
}

import type { Language } from '../../config/strings';
import type { FeedbackAnswer, FeedbackQuestion } from './feedbackRecords';

type Level = 1 | 2 | 3;

/** What is sent: the path through the questions, and what was written at its end. */
export type FeedbackBody = Partial<Record<`question_id_${Level}` | `answer_id_${Level}`, number>> & {
  user_feedback_id: number;
  other?: string;
  connect: '0' | '1';
};

/** "own words" asks for details, "thanks" for a call; "noted" offers the support's address. */
export type FeedbackPage =
  { page: 'question'; level: Level; question: FeedbackQuestion } | { page: 'own words' | 'thanks' | 'noted' };

/** A question without options cannot be answered, so the parent is asked for their own words at once. */
export const firstPage = (question: FeedbackQuestion): FeedbackPage =>
  question.answer.length > 0 ? { page: 'question', level: 1, question } : { page: 'own words' };

const opened = ({ question }: FeedbackAnswer): FeedbackQuestion | undefined =>
  question?.answer?.length ? (question as FeedbackQuestion) : undefined;

/** @param otherText an answer with this text asks for the parent's own words */
export function pageAfterAnswer(
  answer: FeedbackAnswer,
  level: Level,
  language: Language,
  otherText: string,
): FeedbackPage {
  const question = opened(answer);
  if (question && level < 3) return { page: 'question', level: (level + 1) as Level, question };
  return { page: level === 1 || answer[language] === otherText ? 'own words' : 'noted' };
}

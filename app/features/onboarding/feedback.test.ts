import { firstPage, pageAfterAnswer } from './feedback';
import type { FeedbackAnswer, FeedbackQuestion } from './feedbackRecords';

const answer = (en: string, question: FeedbackAnswer['question'] = {}): FeedbackAnswer => ({
  answer_id: 1,
  en,
  es: en === 'Other' ? 'Otro' : en,
  question,
});
const asking = (...answers: FeedbackAnswer[]): FeedbackQuestion => ({
  question_id: 2,
  en: '?',
  es: '?',
  answer: answers,
});
const next = asking(answer('Yes'));

it.each<[string, FeedbackAnswer, 1 | 2 | 3, object]>([
  ['a first answer that asks on', answer('No', next), 1, { page: 'question', level: 2, question: next }],
  ['a first answer that ends there', answer('No'), 1, { page: 'own words' }],
  ['a question that has no answers', answer('No', asking()), 1, { page: 'own words' }],
  ['a second answer that asks on', answer('No', next), 2, { page: 'question', level: 3, question: next }],
  ['a second answer that ends there', answer('No'), 2, { page: 'noted' }],
  ['a second answer "Other"', answer('Other'), 2, { page: 'own words' }],
  ['a third answer, whatever it opens', answer('No', next), 3, { page: 'noted' }],
])('%s', (_, chosen, level, page) => {
  expect(pageAfterAnswer(chosen, level, 'en', 'Other')).toEqual(page);
  expect(pageAfterAnswer(chosen, level, 'es', 'Otro')).toEqual(page);
});

it('can be left when the first question has no answers', () => {
  expect(firstPage(asking())).toEqual({ page: 'own words' });
});

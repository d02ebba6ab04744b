import type { FastifyInstance } from 'fastify';
import { feedback, survey } from '../content/surveys';
import type { FeedbackQuestionContent } from '../content/types';
import { anyoneOf, userOf } from '../core/callers';
import type { Sandbox } from '../core/sandbox';
import { filled, flag, id, lang, listOf, oneOf, optional, read, record, text } from '../core/shape';

const surveyAnswer = record({
  question: oneOf(1, 2),
  option_1: flag,
  option_2: flag,
  option_3: flag,
  option_4: flag,
  option_5: flag,
  option_6: flag,
  other: text,
});

export function surveyRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  api.get('/survey', (request) => {
    anyoneOf(request, sandbox);
    const query = read(request.query, { lang });
    return {
      survey_version: survey.version,
      data: survey.questions.map((question) => ({
        question_text: question.text[query.lang],
        options: question.options.map((option) => ({ option_text: option[query.lang] })),
      })),
    };
  });

  api.post('/users/:userId/survey', (request) => {
    userOf(request, sandbox);
    read(request.body, { version: filled, survey: listOf(surveyAnswer) });
    return {};
  });

  api.get('/userfeedback', (request) => {
    userOf(request, sandbox);
    return {
      data: feedback.map(({ id: feedbackId, type, question }) => ({
        user_feedback_id: feedbackId,
        type,
        question: questionRecord(question),
      })),
    };
  });

  api.post('/userfeedback', (request) => {
    const account = userOf(request, sandbox);
    read(request.body, { user_feedback_id: id, question_id_1: id, other: optional(text), connect: optional(flag) });
    account.feedbackGiven = 1;
    return {};
  });
}

interface QuestionRecord {
  question_id: number;
  en: string;
  es: string;
  answer: { answer_id: number; en: string; es: string; question: QuestionRecord | Record<string, never> }[];
}

const questionRecord = (question: FeedbackQuestionContent): QuestionRecord => ({
  question_id: question.id,
  ...question.text,
  answer: question.answers.map((answer) => ({
    answer_id: answer.id,
    ...answer.text,
    question: answer.next ? questionRecord(answer.next) : {},
  })),
});

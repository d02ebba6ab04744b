import { strings } from '../../config/strings';
import { FETCH_USER_FEEDBACK_SUCCESS } from '../../core/actionTypes';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { inData, list } from '../../data/answers/readers';
import { Http } from '../../data/http';
import { queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import type { FeedbackBody } from './feedback';
import { userFeedbackRecord } from './feedbackRecords';

/** The kind of survey that this app asks. */
const APP_SURVEY = 1;

/** Fetches the questions for parents who do not enjoy the app; without an answer the old ones stay. */
export const getUserFeedbackQuestions = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { token } = signedIn(getState());
  const reply = await Http.get('userfeedback', {}, { token, reads: inData(list(userFeedbackRecord)) });
  if (!reply.ok || reply.status !== 200 || reply.data.length === 0) return;
  const userFeedbackData = reply.data.find(({ type }) => type === APP_SURVEY) ?? {};
  dispatch({ type: FETCH_USER_FEEDBACK_SUCCESS, userFeedbackData });
};

/** Nobody waits for it, and what a parent has written arrives all the same. */
export const postUserFeedbackQuestions = queuedRequest({
  name: 'postUserFeedbackQuestions',
  key: ({ user_feedback_id }: FeedbackBody) => keyOf.feedback(user_feedback_id),
  each: false,
  source: null,
  send: (body) => (_, getState) => Http.post('userfeedback', body, { token: signedIn(getState()).token }),
  settle: () => () => undefined,
  lost: ({ other }) => (other ? strings('not_saved_message', { message: other }) : strings('not_saved_entry')),
});

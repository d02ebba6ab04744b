import { strings } from '../../config/strings';
import { FETCH_USER_POLLS_FAILED, FETCH_USER_POLLS_SUCCESS } from '../../core/actionTypes';
import { report } from '../../core/analytics/report';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Http } from '../../data/http';
import { queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { readWithChanges, type Source } from '../../data/outbox/sources';
import { type PollRecord, type UserPollData, userPollData } from '../accounts/userRecords';

const polls: Source<UserPollData> = {
  name: 'polls',
  read: () => (_, getState) => Http.get('userpoll', {}, { token: signedIn(getState()).token, reads: userPollData }),
};

/** Fetches the polls. Those shown stay until the server answers; without a usable answer none is shown. */
export const getUserPollData = (): AppThunk<Promise<void>> => async (dispatch) => {
  const reply = await dispatch(readWithChanges(polls));
  if (!reply.ok && reply.why !== 'refused') return;
  if (reply.ok) {
    const userPollModifiedDate = reply.data.lastModifiedDate ?? null;
    dispatch({ type: FETCH_USER_POLLS_SUCCESS, userPollData: reply.data, userPollModifiedDate });
  } else {
    dispatch({ type: FETCH_USER_POLLS_FAILED });
  }
};

const hasVoted = ({ poll }: PollRecord) => poll.options.some(({ voted }) => voted === 1);

const withVote = (poll: PollRecord, choiceId: number): PollRecord => ({
  ...poll,
  poll: {
    ...poll.poll,
    options: poll.poll.options.map((option) =>
      option.id === choiceId ? { ...option, voted: 1, number_of_users: option.number_of_users + 1 } : option,
    ),
  },
});

/** The polls with the user's vote; of two for the same poll the first counts. */
const withVoteFor = (told: UserPollData, pollId: number, choiceId: number): UserPollData => ({
  ...told,
  data: told.data.map((poll) => (poll.id === pollId && !hasVoted(poll) ? withVote(poll, choiceId) : poll)),
});

/** Shows a vote at once. */
export const updateUserPollData =
  (pollId: number, choiceId: number): AppThunk =>
  (dispatch, getState) => {
    const { userPollData } = getState().user;
    if (!userPollData) return;
    const voted = withVoteFor(userPollData, pollId, choiceId);
    // Without a date: a vote is no reason to reload the home feed.
    dispatch({ type: FETCH_USER_POLLS_SUCCESS, userPollData: voted, userPollModifiedDate: '' });
  };

interface Vote {
  user_poll_id: number;
  user_poll_option_id: number;
  others: string;
}

export const postUserPoll = queuedRequest({
  name: 'postUserPoll',
  key: ({ user_poll_id }: Vote) => keyOf.poll(user_poll_id),
  each: false,
  source: polls,
  fieldsOf: (told, { user_poll_id }) => ({
    voted: told.data?.some((poll) => Number(poll.id) === user_poll_id && hasVoted(poll)),
  }),
  applyTo: (told, { user_poll_id, user_poll_option_id }) => withVoteFor(told, user_poll_id, user_poll_option_id),
  send: (body) => (_, getState) => Http.post('userpoll', body, { token: signedIn(getState()).token }),
  settle: () => () => undefined,
  lost: () => strings('not_saved_vote'),
});

/** A tap on a choice: shown at once, and sent when there is a connection. Of two quick taps the first counts. */
export const vote =
  (pollId: number, choiceId: number): AppThunk =>
  (dispatch, getState) => {
    const poll = getState().user.userPollData?.data.find(({ id }) => id === pollId);
    if (poll && hasVoted(poll)) return;
    dispatch(report(`wl_feed_poll_${pollId}_click`));
    dispatch(postUserPoll({ user_poll_id: pollId, user_poll_option_id: choiceId, others: '' }));
    dispatch(updateUserPollData(pollId, choiceId));
  };

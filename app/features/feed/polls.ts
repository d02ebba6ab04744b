import { strings } from '../../config/strings';
import { FETCH_USER_POLLS_FAILED, FETCH_USER_POLLS_SUCCESS } from '../../core/actionTypes';
import { report } from '../../core/analytics/report';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Http } from '../../data/http';
import { changedSince, now } from '../../data/outbox/changes';
import { queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf, withChanges } from '../../data/outbox/records';
import type { PollRecord, UserPollData } from '../accounts/userRecords';

/** Fetches the polls. Those shown stay until the server answers; without a usable answer none is shown. */
export const getUserPollData = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { token } = signedIn(getState());
  const asked = now();
  const reply = await Http.get<UserPollData>('userpoll', {}, { token });
  if (signedIn(getState()).token !== token || (!reply.ok && reply.why !== 'refused')) return;
  if (reply.ok && reply.status === 200 && reply.data.data) {
    const known = getState().user.userPollData?.data ?? [];
    const data = withChanges(reply.data.data, known, changedSince(asked, getState()), ({ id }) => keyOf.poll(id));
    const userPollModifiedDate = reply.data.lastModifiedDate ?? null;
    dispatch({ type: FETCH_USER_POLLS_SUCCESS, userPollData: { ...reply.data, data }, userPollModifiedDate });
  } else {
    dispatch({ type: FETCH_USER_POLLS_FAILED });
  }
};

const withVote = (poll: PollRecord, choiceId: number): PollRecord => ({
  ...poll,
  poll: {
    ...poll.poll,
    options: poll.poll.options.map((option) =>
      Number(option.id) === Number(choiceId)
        ? { ...option, voted: 1, number_of_users: option.number_of_users + 1 }
        : option,
    ),
  },
});

/** Shows a vote at once. */
export const updateUserPollData =
  (pollId: number, choiceId: number): AppThunk =>
  (dispatch, getState) => {
    const { userPollData } = getState().user;
    if (!userPollData) return;
    const data = userPollData.data.map((poll) =>
      Number(poll.id) === Number(pollId) ? withVote(poll, choiceId) : poll,
    );
    // Without a date: a vote is no reason to reload the home feed.
    dispatch({ type: FETCH_USER_POLLS_SUCCESS, userPollData: { ...userPollData, data }, userPollModifiedDate: '' });
  };

interface Vote {
  user_poll_id: number;
  user_poll_option_id: number;
  others: string;
}

export const postUserPoll = queuedRequest({
  name: 'postUserPoll',
  key: ({ user_poll_id }: Vote) => keyOf.poll(user_poll_id),
  send: (body) => (_, getState) => Http.post('userpoll', body, { token: signedIn(getState()).token }),
  settle: () => () => undefined,
  lost: () => strings('not_saved_vote'),
});

/** A tap on a choice: shown at once, and sent when there is a connection. Of two quick taps the first counts. */
export const vote =
  (pollId: number, choiceId: number): AppThunk =>
  (dispatch, getState) => {
    const poll = getState().user.userPollData?.data.find(({ id }) => id === pollId);
    if (poll?.poll.options.some(({ voted }) => voted === 1)) return;
    dispatch(report(`wl_feed_poll_${pollId}_click`));
    dispatch(postUserPoll({ user_poll_id: pollId, user_poll_option_id: choiceId, others: '' }));
    dispatch(updateUserPollData(pollId, choiceId));
  };

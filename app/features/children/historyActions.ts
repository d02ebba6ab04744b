import { strings } from '../../config/strings';
import * as types from '../../core/actionTypes';
import { today } from '../../core/helpers/dates';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Http } from '../../data/http';
import { queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { inKid } from './kidsSource';
import {
  asChange,
  type HistoryChange,
  type HistoryKind,
  hasArrived,
  type Mark,
  marked,
  type NewHistory,
  noMarks,
  withMark,
} from './marks';
import type { KidAnswer } from './records';

const stamp = () => String(Date.now());

/** Records today as the day on which a mark of the activity was withdrawn. */
export const _wl_updateMakeNoHistory =
  (kidId: number, activityId: number): AppThunk =>
  (dispatch, getState) => {
    const { _wl_makeNoHistory } = getState().kids;
    dispatch({
      type: types.UPDATE_MAKE_NO_HISTORY,
      _wl_makeNoHistory: {
        ..._wl_makeNoHistory,
        [kidId]: { ..._wl_makeNoHistory[kidId], [activityId]: { n: today() } },
      },
      updatMakeNoHistoryCount: stamp(),
    });
  };

/** Marks an activity at once. The caller sends the matching request, which depends on whether there was an entry. */
export const updateHistory =
  (kidId: number, activityId: number, kind: HistoryKind, mark: Mark, day: string): AppThunk =>
  (dispatch, getState) => {
    const { _wl_history } = getState().kids;
    const known = _wl_history[kidId]?.[activityId];
    if (known && kind !== 'favorites' && mark === -1) dispatch(_wl_updateMakeNoHistory(kidId, activityId));
    const entry = known ?? noMarks(kidId, activityId);
    dispatch({
      type: types.UPDATE_HISTORY,
      _wl_history: {
        ..._wl_history,
        [kidId]: { ..._wl_history[kidId], [activityId]: marked(entry, kind, mark, day) },
      },
      updatedCount: stamp(),
      tdate: day,
    });
  };

interface FirstMark {
  kidId: number;
  entry: NewHistory;
}

interface FurtherMark {
  kidId: number;
  mark: HistoryChange;
}

/** The request that saves a mark. Each one counts, and must not do so twice. */
const markRequest = <C extends { kidId: number }>(markOf: (change: C) => HistoryChange) => ({
  key: (change: C) => keyOf.activity(markOf(change).content_id),
  each: true as const,
  ...inKid(({ kidId }: C) => kidId, {
    applyTo: (kid, change) => ({ ...kid, history: withMark(kid.history, kid.id, markOf(change)) }),
    fieldsOf: ({ history }, change) => {
      const { content_id, type, d: day } = markOf(change);
      const { f, d, a, h } =
        history.find((entry) => entry.content_id === content_id) ?? noMarks(change.kidId, content_id);
      if (type === 'favorites') return { bookmarked: f === 1 };
      return { verdict: [d.split(',').includes(day), a === 1, h === 1] };
    },
  }),
  findCreated: (kids: KidAnswer[], change: C) => {
    const { d, content_id, type, status } = markOf(change);
    const kid = kids.find(({ id }) => id === change.kidId);
    const entry = kid?.history.find((known) => known.content_id === content_id);
    return hasArrived(entry, type, status, d) ? {} : undefined;
  },
  lost: () => strings('not_saved_activity'),
});

/** Saves the first mark of an activity. */
export const addKidHistoryType = queuedRequest({
  name: 'addKidHistoryType',
  ...markRequest(({ entry }: FirstMark) => asChange(entry)),
  send:
    ({ kidId, entry }) =>
    (_, getState) =>
      Http.post(`kids/${kidId}/histories`, entry, { token: signedIn(getState()).token }),
  settle: (reply) => (dispatch) => {
    dispatch({ type: reply.ok ? types.ADD_KID_HISTORY_TYPE_SUCCESS : types.ADD_KID_HISTORY_TYPE_FAILED });
  },
});

/** Saves a further mark of an activity. */
export const updateKidHistoryType = queuedRequest({
  name: 'updateKidHistoryType',
  ...markRequest(({ mark }: FurtherMark) => mark),
  send:
    ({ kidId, mark }) =>
    (_, getState) =>
      Http.put(`kids/${kidId}/histories`, mark, { token: signedIn(getState()).token }),
  settle: (reply) => (dispatch) => {
    dispatch({ type: reply.ok ? types.UPDATE_KID_HISTORY_TYPE_SUCCESS : types.UPDATE_KID_HISTORY_TYPE_FAILED });
  },
});

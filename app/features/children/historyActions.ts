import { strings } from '../../config/strings';
import * as types from '../../core/actionTypes';
import { today } from '../../core/helpers/dates';
import { signedIn } from '../../core/store/session';
import type { AppDispatch, AppThunk } from '../../core/store/types';
import { Http, type Reply } from '../../data/http';
import { queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { kidOnServer } from './kidOnServer';
import {
  asChange,
  type HistoryChange,
  type HistoryKind,
  hasArrived,
  type Mark,
  marked,
  type NewHistory,
  noMarks,
} from './marks';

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

const post =
  (entry: NewHistory, kidId: number): AppThunk<Promise<Reply>> =>
  (_, getState) =>
    Http.post(`kids/${kidId}/histories`, entry, { token: signedIn(getState()).token });

const put =
  (change: HistoryChange, kidId: number): AppThunk<Promise<Reply>> =>
  (_, getState) =>
    Http.put(`kids/${kidId}/histories`, change, { token: signedIn(getState()).token });

/** @param send the mark once more @param saved the status of its success */
const unlessArrived =
  (kidId: number, { d, content_id, type, status }: HistoryChange, send: AppThunk<Promise<Reply>>, saved: number) =>
  async (dispatch: AppDispatch): Promise<Reply> => {
    const { kid, failure } = await dispatch(kidOnServer(kidId));
    if (failure) return failure;
    const entry = kid?.history.find((known) => known.content_id === content_id);
    return hasArrived(entry, type, status, d) ? { ok: true, status: saved, data: {} } : dispatch(send);
  };

/** Saves the first mark of an activity. */
export const addKidHistoryType = queuedRequest({
  name: 'addKidHistoryType',
  key: (entry: NewHistory, kidId: number) => keyOf.activity(kidId, entry.content_id),
  each: true,
  kid: (_, kidId) => kidId,
  send: post,
  sendAgain: (_, entry, kidId) => unlessArrived(kidId, asChange(entry), post(entry, kidId), 201),
  settle: (reply) => (dispatch) => {
    const saved = reply.ok && reply.status === 201;
    dispatch({ type: saved ? types.ADD_KID_HISTORY_TYPE_SUCCESS : types.ADD_KID_HISTORY_TYPE_FAILED });
  },
  lost: () => strings('not_saved_activity'),
});

/** Saves a further mark of an activity. */
export const updateKidHistoryType = queuedRequest({
  name: 'updateKidHistoryType',
  key: (change: HistoryChange, kidId: number) => keyOf.activity(kidId, change.content_id),
  each: true,
  kid: (_, kidId) => kidId,
  send: put,
  sendAgain: (_, change, kidId) => unlessArrived(kidId, change, put(change, kidId), 200),
  settle: (reply) => (dispatch) => {
    const saved = reply.ok && reply.status === 200;
    dispatch({ type: saved ? types.UPDATE_KID_HISTORY_TYPE_SUCCESS : types.UPDATE_KID_HISTORY_TYPE_FAILED });
  },
  lost: () => strings('not_saved_activity'),
});

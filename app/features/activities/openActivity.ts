import type { AppThunk } from '../../core/store/types';
import { _wl_updateMakeNoHistory } from '../children/historyActions';
import { dayOfMarks, selectedKid } from '../children/selectors';
import { _wl_lastActivityReset, _wl_lastActivitySaveId, isActionsPerformed } from '../program/exercisesActions';
import { lastSavedActivity, NOTHING_ON_RECORD } from './lastSavedActivity';

/** Whether the selected child has something on record for the open activity, on the day that its marks count for. */
export const isOnRecord = (): AppThunk<boolean> => (_, getState) => {
  const { kids, exercises } = getState();
  const kid = selectedKid(getState());
  const { _wl_history, _wl_makeNoHistory } = kids;
  const day = dayOfMarks(getState());
  return lastSavedActivity(kid?.id, exercises.activity.id, _wl_history, _wl_makeNoHistory, day) !== NOTHING_ON_RECORD;
};

/** Notes whether the open activity still waits for a word on how it went. */
export const beginActivity = (): AppThunk => (dispatch, getState) => {
  const kid = selectedKid(getState());
  const { id } = getState().exercises.activity;
  const waits = kid && id !== undefined && !dispatch(isOnRecord());
  dispatch(waits ? _wl_lastActivitySaveId({ id, kid_id: kid.id }) : _wl_lastActivityReset());
  dispatch(isActionsPerformed(false));
};

/** The open activity is not asked about again today. */
export const declineFeedback = (): AppThunk => (dispatch, getState) => {
  const kid = selectedKid(getState());
  const { id } = getState().exercises.activity;
  dispatch(_wl_lastActivityReset());
  if (kid && id !== undefined) dispatch(_wl_updateMakeNoHistory(kid.id, id));
};

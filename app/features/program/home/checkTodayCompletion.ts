import { today } from '../../../core/helpers/dates';
import type { AppThunk } from '../../../core/store/types';
import { selectedKid } from '../../children/selectors';
import { updateBadge } from '../../sharing/remindersActions';
import { completionOfToday } from '../progress';

const LAST_BADGE = 5;

/** The child's badge moves on once a day and begins anew after the last one. */
export const completedBagde = (): AppThunk => (dispatch, getState) => {
  const kid = selectedKid(getState());
  if (!kid) return;
  const badge = getState().reminders._wl_badges[kid.id]?.[0];
  if (badge?.date === today()) return;
  dispatch(updateBadge({ date: today(), currentBadge: ((badge?.currentBadge ?? 0) % LAST_BADGE) + 1 }));
};

/** The percentage to be celebrated after an activity was marked: the second and the fifth of the day are. */
export const checkTodayCompletion = (): AppThunk<40 | 100 | undefined> => (dispatch, getState) => {
  const { exercises, kids } = getState();
  const kid = selectedKid(getState());
  if (!exercises.actionsPerformed || !kid) return undefined;
  const value = completionOfToday(kids._wl_today.past?.[kid.id]?.[today()], kids._wl_history[kid.id], today());
  if (value === 40) dispatch(completedBagde());
  return value === 40 || value === 100 ? value : undefined;
};

import { useEffect, useRef, useState } from 'react';
import { today } from '../../../core/helpers/dates';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { Confetti } from '../../../widgets/Confetti';
import { selectedKid } from '../../children/selectors';
import { updateBadge } from '../../sharing/remindersActions';
import { completionOfToday } from '../progress';
import { ActivityCompletedProgressView } from '../widgets/ActivityCompletedProgressView';

const LAST_BADGE = 5;

/** The badge changes once a day, and begins again after the last one. */
const completedBagde = (): AppThunk => (dispatch, getState) => {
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

const isDetailsOpen = (): AppThunk<boolean> => (_, getState) => getState().invitations.isActivityDetailsPage;

/** Confetti and a popup for what the parent has reached today. */
export function useCelebration() {
  const dispatch = useAppDispatch();
  const [value, setValue] = useState(0);
  const [isVisible, setVisible] = useState(false);
  const [hasConfetti, setConfetti] = useState(false);
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>()).current;
  const badgeStatus = useAppSelector((state) => {
    const kid = selectedKid(state);
    return kid ? (state.reminders._wl_badges[kid.id]?.[0]?.currentBadge ?? 1) - 1 : 0;
  });

  useEffect(
    () => () => {
      for (const timer of timers) clearTimeout(timer);
    },
    [timers],
  );
  const after = (ms: number, step: () => void) => timers.add(setTimeout(step, ms));

  const tapActivityCompleted = (reached: number) => {
    after(1000, () => {
      if (dispatch(isDetailsOpen())) return;
      setValue(reached);
      setVisible(true);
    });
    after(2000, () => setConfetti(true));
    after(6000, () => setConfetti(false));
  };
  const hide = () => setVisible(false);

  const confetti = hasConfetti && <Confetti />;
  const element = (
    <>
      <ActivityCompletedProgressView
        visibleActivityCompleted={isVisible}
        todayCompletionValue={value}
        badgeStatus={badgeStatus}
        onClose={hide}
        over={confetti}
      />
      {!isVisible && confetti}
    </>
  );
  return { tapActivityCompleted, hide, element };
}

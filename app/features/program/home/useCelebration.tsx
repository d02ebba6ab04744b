import { useEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { Confetti } from '../../../widgets/Confetti';
import { selectedKid } from '../../children/selectors';
import { ActivityCompletedProgressView } from '../widgets/ActivityCompletedProgressView';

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

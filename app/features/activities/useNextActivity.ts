import { useRef, useState } from 'react';
import { useAppDispatch } from '../../core/store/hooks';
import type { ExerciseRecord } from '../program/exercises';
import { setActivity } from '../program/exercisesActions';
import { beginActivity, declineFeedback, isOnRecord } from './openActivity';
import { _wlDailyProgramAnalytics } from './reports';

interface Options {
  /** Opened from the daily program. */
  tp: boolean;
  /** The activity can be marked for a child. */
  canMark: boolean;
}

/**
 * Goes from one activity to the next. If nothing has been recorded for an activity of today's program, the parent is
 * first asked how it went.
 */
export function useNextActivity({ tp, canMark }: Options) {
  const dispatch = useAppDispatch();
  /** How many activities came before the one that is shown. */
  const [position, setPosition] = useState(0);
  /** Waits for the answer. */
  const [next, setNext] = useState<ExerciseRecord>();
  const isRated = useRef(false);

  const show = (activity: ExerciseRecord) => {
    isRated.current = false;
    setNext(undefined);
    dispatch(setActivity(activity));
    setPosition((before) => before + 1);
  };

  const choose = (chosen: ExerciseRecord) => {
    // the film of the same activity again
    const isSame = dispatch((_, getState) => getState().exercises.activity.id === chosen.id);
    if (tp && !isSame) {
      dispatch(beginActivity());
      dispatch(_wlDailyProgramAnalytics('wl_daily_program_view'));
      if (canMark && !isRated.current && !dispatch(isOnRecord())) {
        setNext(chosen);
        return;
      }
    }
    show(chosen);
  };

  const goOn = () => {
    if (!next) return;
    show(next);
    dispatch(beginActivity());
  };

  return {
    position,
    choose,
    isAsking: next !== undefined,
    /** After the answer. */
    goOn,
    decline: () => {
      dispatch(declineFeedback());
      goOn();
    },
    /** The question ends without an answer. */
    stay: () => setNext(undefined),
    /** Too easy or too difficult: no question when the parent moves on, even if the mark was withdrawn. */
    rated: () => {
      isRated.current = true;
    },
  };
}

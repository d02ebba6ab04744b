import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { useAppDispatch } from '../../../core/store/hooks';
import { whenUntouched } from '../../../platform/touches';
import type { ReviewedClass } from '../../attendedClasses/reviews/ClassReviewPopup';
import { saveWaitingReminder } from '../../sharing/reminderSaving';
import { classReviewHotStart, hotStart, isReturn } from './hotStart';

const PAUSE = 500;

/** Looks after the app's returns to the foreground. Gives the class to be reviewed after one of them. */
export function useHotStart() {
  const dispatch = useAppDispatch();
  const [toReview, setToReview] = useState<ReviewedClass>();
  const isInView = useRef(false);
  isInView.current = useIsFocused();
  const isAsked = useRef(false);
  isAsked.current = toReview !== undefined;

  useEffect(() => {
    dispatch(saveWaitingReminder()); // the system may have ended the app while its settings were open
    let seen: string = AppState.currentState;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const start = async () => {
      await dispatch(hotStart(isInView.current));
      await whenUntouched();
      if (isAsked.current) return; // the form of an earlier return still waits
      const found = await dispatch(classReviewHotStart());
      if (!found) return;
      await whenUntouched(); // the answer took a while: the parent may be doing something else
      if (!isAsked.current) setToReview(found);
    };
    const subscription = AppState.addEventListener('change', (state) => {
      if (dispatch(isReturn(seen, state))) timer = setTimeout(start, PAUSE);
      seen = state;
    });
    return () => {
      subscription.remove();
      clearTimeout(timer);
    };
  }, [dispatch]);

  return { toReview, endReview: () => setToReview(undefined) };
}

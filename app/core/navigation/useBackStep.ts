import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { onBackAction } from '../../platform/backAction';

/**
 * Within a screen of several steps the phone's back button goes one step back; leaving would lose what was entered.
 *
 * @param back nothing on the first step: then the screen is left
 */
export function useBackStep(back: (() => void) | undefined) {
  const latest = useRef(back);
  latest.current = back;
  const hasStep = back !== undefined;
  useFocusEffect(
    useCallback(() => {
      if (!hasStep) return undefined;
      return onBackAction(() => {
        latest.current?.();
        return true;
      });
    }, [hasStep]),
  );
}

import { type NavigationProp, type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { onBackAction } from '../../platform/backAction';

/** On an iPhone a swipe from the edge would close the screen, and those around it. */
function allowSwipeAway(screen: NavigationProp<ParamListBase>, gestureEnabled: boolean | undefined) {
  for (let around: typeof screen | undefined = screen; around; around = around.getParent())
    around.setOptions({ gestureEnabled });
}

/**
 * Within a screen of several steps the phone's back button, or an iPhone's swipe from the edge, goes one step back;
 * leaving would lose what was entered.
 *
 * @param back nothing on the first step: then the screen is left
 */
export function useBackStep(back: (() => void) | undefined) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const latest = useRef(back);
  latest.current = back;
  const hasStep = back !== undefined;
  useFocusEffect(
    useCallback(() => {
      if (!hasStep) return undefined;
      allowSwipeAway(navigation, false);
      const stop = onBackAction(() => {
        latest.current?.();
        return true;
      });
      return () => {
        allowSwipeAway(navigation, undefined);
        stop();
      };
    }, [hasStep, navigation]),
  );
}

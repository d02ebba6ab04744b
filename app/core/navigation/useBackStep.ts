import { type NavigationProp, type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { onBackAction } from '../../platform/backAction';
import { followStep } from './pageFocus';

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
 * @param step needed where there are more than two
 */
export function useBackStep(back: (() => void) | undefined, step = 'next') {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const latest = useRef(back);
  latest.current = back;
  const hasStep = back !== undefined;
  const place = hasStep ? step : '';
  const shown = useRef(place);
  useEffect(() => {
    if (shown.current !== place) followStep(place);
    shown.current = place;
  }, [place]);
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

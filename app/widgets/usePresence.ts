import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { onCloseOverlays } from '../core/navigation/overlays';
import { isWeb } from '../platform/device';

/**
 * Keeps something on screen until its way out has been shown. `progress` runs from 0 (away) to 1 (there).
 *
 * @param onClose also called when a link leads elsewhere
 */
export function usePresence(visible: boolean, duration = 200, onClose?: () => void) {
  useClosedByLinks(visible, onClose);
  const progress = useRef(new Animated.Value(0)).current;
  const [present, setPresent] = useState(visible);
  if (visible && !present) setPresent(true);

  useEffect(() => {
    const move = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: !isWeb,
    });
    move.start(({ finished }) => {
      if (finished && !visible) setPresent(false);
    });
    return () => move.stop();
  }, [visible, duration, progress]);

  return { present, progress };
}

/** For what lies over the screens: a link would else open its page below it. */
export function useClosedByLinks(visible: boolean, onClose: (() => void) | undefined) {
  const close = useRef(onClose);
  close.current = onClose;
  useEffect(() => (visible ? onCloseOverlays(() => close.current?.()) : undefined), [visible]);
}

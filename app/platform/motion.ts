import { AccessibilityInfo, Animated } from 'react-native';

let isReduced = false;
const note = (next: boolean) => {
  isReduced = next;
};
AccessibilityInfo.isReduceMotionEnabled().then(note, () => undefined);
AccessibilityInfo.addEventListener('reduceMotionChanged', note);

/** The toolkit's own, but that what moves is there at once where the system is told to reduce motion. */
export const timing: typeof Animated.timing = (value, config) =>
  Animated.timing(value, isReduced ? { ...config, duration: 0, delay: 0 } : config);

export const spring: typeof Animated.spring = (value, config) =>
  isReduced
    ? timing(value, { toValue: config.toValue as number, useNativeDriver: config.useNativeDriver })
    : Animated.spring(value, config);

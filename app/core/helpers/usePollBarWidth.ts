import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

const DURATION = 1250;

/** The width of a poll's bar, which runs to its percentage; it stands there at once when the user has voted before. */
export function usePollBarWidth({ percentage, hasBeenVoted }: { percentage: number; hasBeenVoted: boolean }) {
  const [share] = useState(() => new Animated.Value(hasBeenVoted ? percentage : 0));
  useEffect(() => {
    const run = Animated.timing(share, { toValue: percentage, duration: DURATION, useNativeDriver: false });
    run.start();
    return () => run.stop();
  }, [share, percentage]);
  return { width: share.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] }) };
}

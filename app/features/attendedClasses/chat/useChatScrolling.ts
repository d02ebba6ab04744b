import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import type { LongListHandle } from '../../../widgets/lists/LongList';
import type { ChatRow } from './messages';

/** So near the end of a conversation its end counts as seen. */
const NEAR = 100;
/** A shorter way does not move a message out of sight. */
const BARELY = 20;
/** New rows are drawn first, and the keyboard has come up. */
const TO_NEWEST_AFTER = 600;
const TO_MARKER_AFTER = 1000;

/** How far a conversation is scrolled away from its newest message, and the ways through it. */
export function useChatScrolling(rows: ChatRow[], onNewest: () => void) {
  const list = useRef<LongListHandle>(null);
  const place = useRef(0);
  const distance = useRef(new Animated.Value(0)).current;
  const [isAway, setAway] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const after = useCallback((ms: number, scroll: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(scroll, ms);
  }, []);
  const toNewest = useCallback(() => after(TO_NEWEST_AFTER, () => list.current?.scrollToLast()), [after]);

  const marker = rows.find((row) => 'unread' in row)?.key;
  useEffect(() => {
    if (marker) after(TO_MARKER_AFTER, () => list.current?.scrollTo(marker));
  }, [marker, after]);

  return {
    list,
    isAtNewest: useCallback(() => place.current < NEAR, []),
    toNewest,
    /** Whether there is a way back to the newest message, and how visible it is. */
    isAway,
    away: distance.interpolate({ inputRange: [0, NEAR], outputRange: [0, 1], extrapolate: 'clamp' }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const left = Math.max(0, Math.round(contentSize.height - layoutMeasurement.height - contentOffset.y));
      if (left === 0 && place.current > 0) onNewest();
      place.current = left;
      distance.setValue(left);
      setAway(left > BARELY);
    },
  };
}

import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, type FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import type { ChatRow } from './messages';

/** So near the end of a conversation its end counts as seen. */
const NEAR = 100;
/** Less than this moves nothing out of sight. */
const BARELY = 20;
/** New rows are drawn first, and the keyboard has come up. */
const TO_NEWEST_AFTER = 600;
const TO_MARKER_AFTER = 1000;

/** Where a conversation stands. It is drawn from the bottom up, so its newest message lies at 0. */
export function useChatScrolling(rows: ChatRow[], onNewest: () => void) {
  const list = useRef<FlatList<ChatRow>>(null);
  const place = useRef(0);
  const distance = useRef(new Animated.Value(0)).current;
  const [isAway, setAway] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const after = useCallback((ms: number, scroll: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(scroll, ms);
  }, []);
  const toNewest = useCallback(
    () => after(TO_NEWEST_AFTER, () => list.current?.scrollToOffset({ offset: 0 })),
    [after],
  );

  const markerIndex = rows.findIndex((row) => 'unread' in row);
  const toMarker = useRef(() => {});
  toMarker.current = () => markerIndex > 0 && list.current?.scrollToIndex({ index: markerIndex, viewPosition: 1 });
  const hasMarker = markerIndex >= 0;
  useEffect(() => {
    if (hasMarker) after(TO_MARKER_AFTER, () => toMarker.current());
  }, [hasMarker, after]);

  return {
    list,
    isAtNewest: useCallback(() => place.current < NEAR, []),
    toNewest,
    /** Whether there is a way back to the newest message, and how visible it is. */
    isAway,
    away: distance.interpolate({ inputRange: [0, NEAR], outputRange: [0, 1], extrapolate: 'clamp' }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { y } = nativeEvent.contentOffset;
      if (y <= 0 && place.current > 0) onNewest();
      place.current = y;
      distance.setValue(y);
      setAway(y > BARELY);
    },
    /** Rows far up have not been drawn yet: go near, then try again. */
    onScrollToIndexFailed: ({ index, averageItemLength }: { index: number; averageItemLength: number }) => {
      list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
      after(100, () => toMarker.current());
    },
  };
}

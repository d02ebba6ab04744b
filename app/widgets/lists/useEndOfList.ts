import { useMemo, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { isWeb } from '../../platform/device';
import { createEndOfList } from './endOfList';

/** Properties for any scrolling list that asks for more at its end (see `createEndOfList`). */
export function useEndOfList(onEnd: () => void, threshold = 0.05) {
  const latest = useRef(onEnd);
  latest.current = onEnd;
  return useMemo(() => {
    const end = createEndOfList(() => latest.current(), threshold);
    const move = () => end.moved();
    return {
      scrollEventThrottle: 100,
      onMomentumScrollBegin: end.fling,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => end.measured({ visible: nativeEvent.layout.height }),
      onContentSizeChange: (_width: number, height: number) => end.measured({ content: height }),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        end.measured({ offset: nativeEvent.contentOffset.y });
        if (isWeb) end.moved();
      },
      // A list without anything to scroll sends these alone.
      ...(isWeb && { onWheel: move, onTouchMove: move }),
    };
  }, [threshold]);
}

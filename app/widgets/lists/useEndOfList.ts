import { useMemo, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { isWeb } from '../../platform/device';
import { createEndOfList } from './endOfList';

/** Properties for any scrolling list that asks for more at its end (see `createEndOfList`). */
export function useEndOfList(onEnd: () => void, threshold = 0.05) {
  const latest = useRef(onEnd);
  latest.current = onEnd;
  return useMemo(() => {
    const extent = { offset: 0, visible: 0, content: 0 };
    const isAtEnd = () => extent.content - extent.offset - extent.visible <= threshold * extent.visible;
    const end = createEndOfList(isAtEnd, () => latest.current());
    const measured = (changed: Partial<typeof extent>) => {
      Object.assign(extent, changed);
      end.scrolled();
    };
    const move = () => end.moved();
    return {
      scrollEventThrottle: 100,
      onMomentumScrollBegin: end.fling,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => measured({ visible: nativeEvent.layout.height }),
      onContentSizeChange: (_width: number, height: number) => measured({ content: height }),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        measured({ offset: nativeEvent.contentOffset.y });
        if (isWeb) end.moved();
      },
      // A list without anything to scroll sends these alone.
      ...(isWeb && { onWheel: move, onTouchMove: move }),
    };
  }, [threshold]);
}

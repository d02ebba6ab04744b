import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** A layer that opens takes the focus, and gives it back when it is gone. */
export function useFocusInside() {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const layer = view.current as unknown as HTMLElement;
    const before = document.activeElement as HTMLElement | null;
    if (!layer.contains(before)) layer.focus({ preventScroll: true });
    return () =>
      queueMicrotask(() => {
        // once what lies below is in reach again
        if (document.activeElement === document.body) before?.focus({ preventScroll: true });
      });
  }, []);
  return view;
}

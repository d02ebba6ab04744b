import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Where the focus goes back to, for a layer that follows another at once. */
let owed: HTMLElement | undefined;

const focused = () => (document.activeElement === document.body ? undefined : (document.activeElement as HTMLElement));

/** A layer that opens takes the focus, and gives it back when it is gone. */
export function useFocusInside() {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const layer = view.current as unknown as HTMLElement;
    const before = focused() ?? owed;
    if (!layer.contains(focused() ?? null)) layer.focus({ preventScroll: true });
    return () => {
      owed = before;
      queueMicrotask(() => {
        // once what lies below is in reach again
        if (!focused()) before?.focus({ preventScroll: true });
        owed = undefined;
      });
    };
  }, []);
  return view;
}

import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { awayWhile } from '../../core/navigation/pages';
import type { LayerFrameProps } from './LayerFrame.types';

/** A layer's place over the screens: a dialog that takes the focus for what is in it. */
export function LayerFrame({ label, isTop, children }: LayerFrameProps) {
  const view = useFocusInside();
  return (
    <View
      ref={view}
      role="dialog"
      aria-label={label}
      tabIndex={-1}
      style={[StyleSheet.absoluteFill, NO_FRAME]}
      {...awayWhile(!isTop)}
    >
      {children}
    </View>
  );
}

const NO_FRAME = { outlineStyle: 'none' } as unknown as ViewStyle;

/** The element that gets the focus back, also when another layer follows at once. */
let owed: HTMLElement | undefined;

const focused = () => (document.activeElement === document.body ? undefined : (document.activeElement as HTMLElement));

/** Moves the focus into a layer that opens, and back when it has closed. */
function useFocusInside() {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const layer = view.current as unknown as HTMLElement;
    const before = focused() ?? owed;
    if (!layer.contains(focused() ?? null)) layer.focus({ preventScroll: true });
    return () => {
      owed = before;
      queueMicrotask(() => {
        // when what lies below can be reached again
        if (!focused()) before?.focus({ preventScroll: true });
        owed = undefined;
      });
    };
  }, []);
  return view;
}

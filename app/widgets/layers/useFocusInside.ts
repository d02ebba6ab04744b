import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Screen readers go on inside a layer that opens. */
export function useFocusInside() {
  const view = useRef<View>(null);
  useEffect(() => {
    if (view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
  }, []);
  return view;
}

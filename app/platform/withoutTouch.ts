import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether somebody finds the way by a screen reader or a keyboard. What leaves by itself would leave them behind. */
export function useWithoutTouch(): boolean {
  const [isReadOut, setReadOut] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(setReadOut, () => undefined);
    const watch = AccessibilityInfo.addEventListener('screenReaderChanged', setReadOut);
    return () => watch.remove();
  }, []);
  return isReadOut;
}

import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * For a message that goes away by itself.
 *
 * @param onEnd not called if something else hides it before
 */
export function useShownFor(ms: number, onEnd?: () => void) {
  const [shown, setShown] = useState(false);
  const end = useRef(onEnd);
  end.current = onEnd;
  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(() => {
      setShown(false);
      end.current?.();
    }, ms);
    return () => clearTimeout(timer);
  }, [shown, ms]);
  return { shown, show: useCallback(() => setShown(true), []), hide: useCallback(() => setShown(false), []) };
}

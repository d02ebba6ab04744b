import { useCallback, useEffect, useRef, useState } from 'react';

/** For a notice that goes by itself. @param onEnd not called when something else hides it before */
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

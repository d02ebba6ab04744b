import { useCallback, useEffect, useRef } from 'react';

/** Waits that end with the component: what comes after one never runs once the component has gone. */
export function usePause(): (ms: number) => Promise<void> {
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return useCallback(
    (ms) =>
      new Promise((resolve) => {
        setTimeout(() => !isGone.current && resolve(), ms);
      }),
    [],
  );
}

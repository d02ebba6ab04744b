import { useEffect, useRef } from 'react';

const INTERVAL = 10_000;

/** Asks again and again until the screen is left, never while the last answer is still awaited. */
export function usePoll(ask: () => Promise<unknown>) {
  const latest = useRef(ask);
  latest.current = ask;
  useEffect(() => {
    let isAsking = false;
    const timer = setInterval(async () => {
      if (isAsking) return;
      isAsking = true;
      await latest.current();
      isAsking = false;
    }, INTERVAL);
    return () => clearInterval(timer);
  }, []);
}

import { useRef } from 'react';

const PAUSE = 500;

/** Ignores a second tap that follows closely on the first. */
export function useSingleTap<A extends unknown[]>(onTap: (...args: A) => void): (...args: A) => void {
  const last = useRef(Number.NEGATIVE_INFINITY);
  return (...args) => {
    const now = performance.now(); // the clock on the wall may be set back
    if (now - last.current < PAUSE) return;
    last.current = now;
    onTap(...args);
  };
}

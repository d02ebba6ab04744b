import { useRef } from 'react';

/** In milliseconds. A second tap follows the first within this time. */
export const DOUBLE_TAP = 500;

/** Ignores a second tap that follows closely on the first. */
export function useSingleTap<A extends unknown[]>(onTap: (...args: A) => void): (...args: A) => void {
  const last = useRef(Number.NEGATIVE_INFINITY);
  return (...args) => {
    const now = performance.now(); // unlike `Date.now()` it never goes back
    if (now - last.current < DOUBLE_TAP) return;
    last.current = now;
    onTap(...args);
  };
}

import { useLayoutEffect, useReducer, useRef } from 'react';

/**
 * Hands other rows on only after `hold` has noted what is being read, and in the same drawing. The list itself would hold
 * the first row that begins on the screen, and let go before a busy phone has measured what came above it.
 */
export function useHeldRows<Rows extends { data: readonly unknown[] }>(given: Rows, hold: () => void): Rows {
  const shown = useRef(given);
  const [, draw] = useReducer((drawings: number) => drawings + 1, 0);
  if (given.data === shown.current.data) shown.current = given;
  useLayoutEffect(() => {
    if (given.data === shown.current.data) return;
    hold();
    shown.current = given;
    draw();
  });
  return shown.current;
}

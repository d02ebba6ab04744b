import { useLayoutEffect, useReducer, useRef } from 'react';

/**
 * Hands other rows on only after `hold` has noted what is being read, and in the same drawing. The list itself would hold
 * the first row that begins on the screen, and let go before a busy phone has measured what came above it.
 *
 * @param hold false puts the other rows off until `lookAgain`
 */
export function useHeldRows<Rows extends { data: readonly unknown[] }>(
  given: Rows,
  hold: (next: Rows['data']) => boolean,
): [rows: Rows, lookAgain: () => void] {
  const shown = useRef(given);
  const [, draw] = useReducer((drawings: number) => drawings + 1, 0);
  if (given.data === shown.current.data) shown.current = given;
  const latest = useRef({ given, hold });
  latest.current = { given, hold };
  const lookAgain = useRef(() => {
    const { given, hold } = latest.current;
    if (given.data === shown.current.data || !hold(given.data)) return;
    shown.current = given;
    draw();
  }).current;
  useLayoutEffect(lookAgain);
  return [shown.current, lookAgain];
}

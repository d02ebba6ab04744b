import { useLayoutEffect, useReducer, useRef } from 'react';

interface Holding<Data> {
  /** Which of the new rows are to be shown now: all of them (the same array), or some until `lookAgain`. */
  choose: (next: Data) => Data;
  /** Notes what the reader is looking at, before the rows change. */
  hold: () => void;
}

/**
 * Hands other rows on only after `hold` has noted what is being read, and in the same drawing. The list itself would hold
 * the first row that begins on the screen, and let go before a busy phone has measured what came above it.
 */
export function useHeldRows<Rows extends { data: readonly unknown[] }>(
  given: Rows,
  holding: Holding<Rows['data']>,
): [rows: Rows, lookAgain: () => void] {
  const shown = useRef(given);
  /** All rows, of which some are shown. */
  const source = useRef(given.data);
  const [, draw] = useReducer((drawings: number) => drawings + 1, 0);
  if (given.data === source.current && given !== shown.current) {
    shown.current = { ...given, data: shown.current.data };
  }
  const latest = useRef({ given, holding });
  latest.current = { given, holding };
  const lookAgain = useRef(() => {
    const { given, holding } = latest.current;
    const { data } = shown.current;
    if (given.data === data) return;
    const chosen = holding.choose(given.data);
    if (given.data === source.current && chosen.length === data.length) return; // the others still wait
    holding.hold();
    source.current = given.data;
    shown.current = { ...given, data: chosen };
    draw();
  }).current;
  useLayoutEffect(lookAgain);
  return [shown.current, lookAgain];
}

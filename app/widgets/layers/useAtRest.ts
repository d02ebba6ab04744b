import { useEffect, useRef } from 'react';
import { whenLayersRest } from '../../platform/layersAtRest';

/** Calls `step` when no layer is opening or closing; not at all if `wanted` has ended before. */
export function useAtRest(wanted: boolean, step: () => void) {
  const latest = useRef(step);
  latest.current = step;
  useEffect(() => {
    if (!wanted) return;
    let isWanted = true;
    whenLayersRest().then(() => isWanted && latest.current());
    return () => {
      isWanted = false;
    };
  }, [wanted]);
}

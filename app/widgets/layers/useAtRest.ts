import { useEffect, useRef } from 'react';
import { whenLayersRest } from '../../platform/layersAtRest';

/** Takes a step once no layer is on its way in or out; never when `wanted` has ended before. */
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

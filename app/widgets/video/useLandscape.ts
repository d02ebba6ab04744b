import { useEffect } from 'react';
import { lockLandscape, restoreOrientation } from '../../platform/orientation';

// The player comes up first; turning the screen at the same time would tear its entrance.
const AFTER_OPENING = 400;

/** Landscape while something is shown, and never longer, however it is left. */
export function useLandscape(shown: boolean) {
  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(lockLandscape, AFTER_OPENING);
    return () => {
      clearTimeout(timer);
      restoreOrientation();
    };
  }, [shown]);
}

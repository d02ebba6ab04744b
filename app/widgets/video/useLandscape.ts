import { useEffect } from 'react';
import { lockLandscape, restoreOrientation } from '../../platform/orientation';
import { useAtRest } from '../layers/useAtRest';

/** Landscape while something is shown, and never longer, however it is left. */
export function useLandscape(shown: boolean) {
  useAtRest(shown, lockLandscape); // turning the screen earlier would tear the player's entrance
  useEffect(() => {
    if (!shown) return;
    return () => {
      restoreOrientation();
    };
  }, [shown]);
}

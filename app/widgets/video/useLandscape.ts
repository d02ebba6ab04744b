import { useEffect } from 'react';
import { lockLandscape, restoreOrientation } from '../../platform/orientation';
import { useAtRest } from '../layers/useAtRest';

/** Turns the phone to landscape while something is shown, and back however it is closed. */
export function useLandscape(shown: boolean) {
  useAtRest(shown, lockLandscape); // turning the screen earlier would disturb the animation of the player
  useEffect(() => {
    if (!shown) return;
    return () => {
      restoreOrientation();
    };
  }, [shown]);
}

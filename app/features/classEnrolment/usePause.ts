import { useCallback } from 'react';
import { useStillOpen } from '../../core/useStillOpen';

/** Pauses that end with the component: code after a pause does not run if the component is gone. */
export function usePause(): (ms: number) => Promise<void> {
  const isOpen = useStillOpen();
  return useCallback((ms) => new Promise((resolve) => void setTimeout(() => isOpen() && resolve(), ms)), [isOpen]);
}

import { useCallback } from 'react';
import { useStillOpen } from '../../core/useStillOpen';

/** Waits that end with the component: what comes after one never runs once the component has gone. */
export function usePause(): (ms: number) => Promise<void> {
  const isOpen = useStillOpen();
  return useCallback((ms) => new Promise((resolve) => void setTimeout(() => isOpen() && resolve(), ms)), [isOpen]);
}

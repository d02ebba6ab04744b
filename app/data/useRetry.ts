import { useEffect, useRef } from 'react';
import { useAppSelector } from '../core/store/hooks';

const EVERY = 30_000;

/**
 * Tries something again that has failed: when the connection is back, and every 30 seconds, since the server may fail,
 * too.
 */
export function useRetry(hasFailed: boolean, retry: () => void) {
  const isConnected = useAppSelector((state) => state.network.isConnected);
  const wasConnected = useRef(isConnected);
  const latest = useRef(retry);
  latest.current = retry;
  useEffect(() => {
    const isBack = isConnected && !wasConnected.current;
    wasConnected.current = isConnected;
    if (!hasFailed || !isConnected) return;
    if (isBack) latest.current();
    const timer = setInterval(() => latest.current(), EVERY);
    return () => clearInterval(timer);
  }, [hasFailed, isConnected]);
}

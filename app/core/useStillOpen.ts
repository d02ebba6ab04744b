import { useCallback, useEffect, useRef } from 'react';

/** Tells, when an answer comes, whether the component that asked is still on screen. */
export function useStillOpen(): () => boolean {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(() => isOpen.current, []);
}

import { useCallback, useEffect, useRef } from 'react';

/** Whether what has asked for something is still on screen when the answer comes. */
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

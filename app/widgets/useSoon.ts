import { startTransition, useEffect, useState } from 'react';

/** The longest wait, however busy the app is. */
const AT_MOST = 1500;

/**
 * False until the app has a quiet moment. For things that nobody sees yet: they are drawn then, and do not delay a
 * press.
 */
export function useSoon(): boolean {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const wait = requestIdleCallback(() => startTransition(() => setDue(true)), { timeout: AT_MOST });
    return () => cancelIdleCallback(wait);
  }, []);
  return isDue;
}

import { startTransition, useEffect, useState } from 'react';

/** No longer than this, however busy the app is. */
const AT_MOST = 1500;

/** False until the app has a quiet moment. What nobody sees yet is drawn then, and gives way to presses. */
export function useSoon(): boolean {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const wait = requestIdleCallback(() => startTransition(() => setDue(true)), { timeout: AT_MOST });
    return () => cancelIdleCallback(wait);
  }, []);
  return isDue;
}

import { useEffect, useState } from 'react';
import { inOrder } from './order';

/** True when nothing is loading that somebody waits for. For large pictures that are only decoration. */
export function useQuietLine(): boolean {
  const [isQuiet, setQuiet] = useState(false);
  useEffect(() => {
    let isHere = true;
    inOrder(
      () => 'last',
      async () => isHere && setQuiet(true),
    );
    return () => {
      isHere = false;
    };
  }, []);
  return isQuiet;
}

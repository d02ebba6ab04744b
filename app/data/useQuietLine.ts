import { useEffect, useState } from 'react';
import { inOrder } from './order';

/** False until nothing loads any more that somebody waits for. For large pictures that only adorn. */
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

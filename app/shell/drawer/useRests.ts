import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useState } from 'react';

/** How long the closing drawer is still seen. */
const CLOSING = 500;

/** Whether the drawer is out of sight, where nobody may reach its controls either. */
export function useRests(): boolean {
  const isOpen = useDrawerStatus() === 'open';
  const [rests, setRests] = useState(!isOpen);
  useEffect(() => {
    if (isOpen) {
      setRests(false);
      return;
    }
    const timer = setTimeout(() => setRests(true), CLOSING);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return rests && !isOpen;
}

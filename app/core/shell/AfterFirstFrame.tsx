import { type ReactNode, useEffect, useState } from 'react';

/** Draws its content one frame later, so that what surrounds it is on screen already while a large screen is built. */
export function AfterFirstFrame({ children }: { children: ReactNode }) {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setTimeout(() => setDue(true)));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isDue ? children : null;
}

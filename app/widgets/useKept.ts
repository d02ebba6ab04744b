import { useRef } from 'react';

/** The last value there was: what a popup shows while it leaves the screen. */
export function useKept<T>(value: T | undefined): T | undefined {
  const kept = useRef(value);
  if (value !== undefined) kept.current = value;
  return kept.current;
}

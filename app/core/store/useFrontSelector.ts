import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { useAppSelector } from './hooks';
import type { RootState } from './types';

/**
 * Like `useAppSelector`, for screens that are costly to draw, as those that sort the whole catalogue. One that others
 * cover keeps what it shows. As it comes to the front again it takes up all that has changed meanwhile.
 */
export function useFrontSelector<T>(select: (state: RootState) => T, isEqual?: (a: T, b: T) => boolean): T {
  const isFocused = useIsFocused();
  const shown = useRef<{ value: T }>(undefined);
  const value = useAppSelector((state) => (isFocused || !shown.current ? select(state) : shown.current.value), isEqual);
  shown.current = { value };
  return value;
}

import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { useAppSelector } from './hooks';
import type { RootState } from './types';

/**
 * Like `useAppSelector`, for screens that take long to draw, such as those that sort the whole catalogue. While another
 * screen covers them they keep what they show, and catch up when they are in front again.
 */
export function useFrontSelector<T>(select: (state: RootState) => T, isEqual?: (a: T, b: T) => boolean): T {
  const isFocused = useIsFocused();
  const shown = useRef<{ value: T }>(undefined);
  const value = useAppSelector((state) => (isFocused || !shown.current ? select(state) : shown.current.value), isEqual);
  shown.current = { value };
  return value;
}

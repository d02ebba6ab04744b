import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { useAppSelector } from '../../core/store/hooks';
import type { RootState } from '../../core/store/types';

/** Like `useAppSelector`, but a screen behind others keeps what it shows until it comes to the front again. */
export function useFrontSelector<T>(select: (state: RootState) => T, isEqual?: (a: T, b: T) => boolean): T {
  const isFocused = useIsFocused();
  const shown = useRef<{ value: T }>(undefined);
  const value = useAppSelector((state) => (isFocused || !shown.current ? select(state) : shown.current.value), isEqual);
  shown.current = { value };
  return value;
}

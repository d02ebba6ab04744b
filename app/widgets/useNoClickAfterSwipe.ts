import { useCallback, useRef } from 'react';
import type { View } from 'react-native';
import { isWeb } from '../platform/device';

/** With a mouse a swipe ends with a click, which must not press what was swiped. */
export function useNoClickAfterSwipe() {
  const swiped = useRef(false);
  const noteSwipe = () => {
    swiped.current = true;
  };
  const content = useCallback((view: View | null) => {
    if (!isWeb || !view) return;
    const element = view as unknown as HTMLElement;
    const begin = () => {
      swiped.current = false;
    };
    const end = (event: Event) => swiped.current && event.stopPropagation();
    element.addEventListener('pointerdown', begin, true);
    element.addEventListener('click', end, true);
    return () => {
      element.removeEventListener('pointerdown', begin, true);
      element.removeEventListener('click', end, true);
    };
  }, []);
  return { noteSwipe, content };
}

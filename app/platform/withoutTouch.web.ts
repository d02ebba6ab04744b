import { useSyncExternalStore } from 'react';
import { noteTouch } from './touches';

let isWithoutTouch = false;
const listeners = new Set<() => void>();

function set(next: boolean) {
  if (next === isWithoutTouch) return;
  isWithoutTouch = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** A browser does not tell of a screen reader, but clicks by one come without a finger or mouse. */
export const useWithoutTouch = (): boolean => useSyncExternalStore(subscribe, () => isWithoutTouch);

const PRESSED_BY_SPACE = '[role=checkbox], [role=radio], [role=switch], [role=tab]';

const first = { capture: true }; // whoever takes the event
window.addEventListener('pointerdown', () => set(false), first);
window.addEventListener('click', ({ detail }) => detail === 0 && set(true), first);
window.addEventListener(
  'keydown',
  (event) => {
    noteTouch();
    set(true);
    const control = event.target as HTMLElement;
    // the browser's toolkit lets the space bar press buttons alone, and scroll the page elsewhere
    if (event.key !== ' ' || !control.matches(PRESSED_BY_SPACE)) return;
    event.preventDefault();
    if (!event.repeat) control.click();
  },
  first,
);

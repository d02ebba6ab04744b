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

/** What the browser's toolkit does not let the keyboard press: it knows buttons, and links with an address. */
const PRESSED_BY: Record<string, string> = {
  ' ': '[role=checkbox], [role=radio], [role=switch], [role=tab]',
  Enter: '[role=link]:not([href])',
};

const first = { capture: true }; // whoever takes the event
window.addEventListener('pointerdown', () => set(false), first);
window.addEventListener('click', ({ detail }) => detail === 0 && set(true), first);
window.addEventListener(
  'keydown',
  (event) => {
    noteTouch();
    set(true);
    const control = event.target as HTMLElement;
    const kind = PRESSED_BY[event.key];
    if (!kind || !control.matches(kind)) return;
    event.preventDefault(); // the space bar would scroll the page
    if (!event.repeat) control.click();
  },
  first,
);

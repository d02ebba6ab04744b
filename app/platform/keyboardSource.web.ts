import { Fragment } from 'react';
import type { KeyboardState } from './keyboard.types';

export const KeyboardSource = Fragment;

const SMALLEST = 100; // less is a bar of the browser's own

/** A phone's browser lays its keyboard over the page, and tells by the part that stays visible. */
function read({ height, scale, offsetTop }: VisualViewport): KeyboardState {
  const covered = Math.round(document.documentElement.clientHeight - height * scale - offsetTop);
  if (covered < SMALLEST) return { height: 0, isPad: false };
  const field = document.activeElement;
  return { height: covered, isPad: field instanceof HTMLInputElement && /numeric|decimal|tel/.test(field.inputMode) };
}

export function watchKeyboard(set: (keyboard: KeyboardState) => void) {
  const { visualViewport } = window;
  if (!visualViewport) return;
  const look = () => set(read(visualViewport));
  visualViewport.addEventListener('resize', look);
  // Perhaps a field with other keys. A button that is being pressed changes nothing, or it would move away from the finger.
  document.addEventListener('focusin', ({ target }) => target instanceof HTMLInputElement && look());
}

import { Fragment } from 'react';
import type { KeyboardState } from './keyboard.types';

export const KeyboardSource = Fragment;

const SMALLEST = 100; // less is a bar of the browser's own

/**
 * In the browser of a phone the keyboard lies over the page. Its height follows from the part of the page that stays
 * visible.
 */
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
  // The next field may have other keys. While a button is being pressed nothing changes: it would move away from the
  // finger.
  document.addEventListener('focusin', ({ target }) => target instanceof HTMLInputElement && look());
}

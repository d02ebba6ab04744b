import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import type { KeyboardState } from './keyboard.types';
import { watchKeyboard } from './keyboardSource';

let keyboard: KeyboardState = { height: 0, isPad: false };
let isWatched = false;
const listeners = new Set<() => void>();

function set(next: KeyboardState) {
  if (next.height === keyboard.height && next.isPad === keyboard.isPad) return;
  keyboard = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  if (!isWatched) watchKeyboard(set);
  isWatched = true;
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useKeyboard = (): KeyboardState => useSyncExternalStore(subscribe, () => keyboard);

export const closeKeyboard = () => Keyboard.dismiss();

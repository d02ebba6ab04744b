import { useSyncExternalStore } from 'react';

const SHOWN_FOR = 3000;

let text: string | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function show(next: string | undefined) {
  text = next;
  for (const listener of listeners) listener();
}

/** A short notice that leaves by itself. A later one takes the place of an earlier one. */
export function showToast(message: string) {
  clearTimeout(timer);
  timer = setTimeout(() => show(undefined), SHOWN_FOR);
  show(message);
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const useCurrentToast = () => useSyncExternalStore(subscribe, () => text);

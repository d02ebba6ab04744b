import { useSyncExternalStore } from 'react';

const SHOWN_FOR = 3000;

interface Toast {
  text: string;
  place: 'bottom' | 'middle';
}

let toast: Toast | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function show(next: Toast | undefined) {
  clearTimeout(timer);
  toast = next;
  for (const listener of listeners) listener();
}

export const hideToast = () => show(undefined);

/** Shows a short message that goes away by itself or with a tap. A new one replaces the one before. */
export function showToast(text: string, place: Toast['place'] = 'bottom') {
  show({ text, place });
  timer = setTimeout(hideToast, SHOWN_FOR);
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const useCurrentToast = () => useSyncExternalStore(subscribe, () => toast);

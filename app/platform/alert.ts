import { useSyncExternalStore } from 'react';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface ShownAlert {
  id: number;
  title: string;
  message: string;
  buttons: AlertButton[];
  /** A tap beside the alert or the back button also ends it. */
  cancelable: boolean;
}

let waiting: readonly ShownAlert[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function setWaiting(alerts: readonly ShownAlert[]) {
  waiting = alerts;
  for (const listener of listeners) listener();
}

/** Shows an alert after those that are already waiting. It is drawn by the `AlertHost` of the root component. */
export function showAlert(
  title: string,
  message = '',
  buttons: AlertButton[] = [{ text: 'OK' }],
  { cancelable = false }: { cancelable?: boolean } = {},
) {
  lastId += 1;
  setWaiting([...waiting, { id: lastId, title, message, buttons, cancelable }]);
}

/** Closes an alert, after one of its buttons or without, and lets the next one open. */
export function endAlert(id: number, button?: AlertButton) {
  if (!waiting.some((alert) => alert.id === id)) return;
  setWaiting(waiting.filter((alert) => alert.id !== id));
  button?.onPress?.();
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const useCurrentAlert = (): ShownAlert | undefined => useSyncExternalStore(subscribe, () => waiting[0]);

import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { serverToday, today } from './helpers/dates';

const MINUTE = 60_000;

const watchers = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;
let resumed: { remove(): void } | undefined;

/** Tells the watchers at each full minute. A phone's timers stand still in the background, so a return counts, too. */
function tick() {
  clearTimeout(timer);
  timer = setTimeout(tick, MINUTE - (Date.now() % MINUTE));
  for (const watcher of [...watchers]) watcher();
}

function watch(watcher: () => void) {
  if (watchers.size === 0) {
    timer = setTimeout(tick, MINUTE - (Date.now() % MINUTE));
    resumed = AppState.addEventListener('change', (state) => state === 'active' && tick());
  }
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
    if (watchers.size > 0) return;
    clearTimeout(timer);
    resumed?.remove();
  };
}

const minute = () => Math.floor(Date.now() / MINUTE) * MINUTE;

/** The present minute, in milliseconds since 1970. Whoever draws something that depends on the time is drawn anew by it. */
export const useMinute = (): number => useSyncExternalStore(watch, minute);

/** The device's calendar day, "2026-03-10". */
export const useToday = (): string => useSyncExternalStore(watch, today);

/** The calendar day of the program, which begins and ends on the server's clock. */
export const useServerToday = (): string => useSyncExternalStore(watch, serverToday);

import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { today } from './helpers/dates';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

/**
 * Calls all watchers when a new period begins. Timers stop while the app is in the background, so a return to it
 * counts, too.
 */
function clock(period: number) {
  const watchers = new Set<() => void>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let resumed: { remove(): void } | undefined;

  const wait = () => {
    timer = setTimeout(tick, period - (Date.now() % period));
  };
  function tick() {
    clearTimeout(timer);
    wait();
    for (const watcher of [...watchers]) watcher();
  }
  return (watcher: () => void) => {
    if (watchers.size === 0) {
      wait();
      resumed = AppState.addEventListener('change', (state) => state === 'active' && tick());
    }
    watchers.add(watcher);
    return () => {
      watchers.delete(watcher);
      if (watchers.size > 0) return;
      clearTimeout(timer);
      resumed?.remove();
    };
  };
}

const everyMinute = clock(MINUTE);
const everySecond = clock(SECOND);
const never = () => () => undefined;

const minute = () => Math.floor(Date.now() / MINUTE) * MINUTE;

/**
 * The current minute, in milliseconds since 1970. A component that uses it is drawn again every minute.
 *
 * @param runs false stops this, for a long page that others cover
 */
export const useMinute = (runs = true): number => useSyncExternalStore(runs ? everyMinute : never, minute);

/** The device's calendar day, "2026-03-10". */
export const useToday = (): string => useSyncExternalStore(everyMinute, today);

/**
 * For countdowns: reads a value every second. The component is drawn again only when the value has changed.
 *
 * @param runs false stops this
 */
export const useEachSecond = <T>(read: () => T, runs = true): T =>
  useSyncExternalStore(runs ? everySecond : never, read);

import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { today } from './helpers/dates';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

/** Tells all watchers of each new period. A phone's timers stand still in the background, so a return counts, too. */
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
 * The present minute, in milliseconds since 1970. Whoever draws something that depends on the time is drawn anew by it.
 *
 * @param runs false stops the clock, for a long page that others cover
 */
export const useMinute = (runs = true): number => useSyncExternalStore(runs ? everyMinute : never, minute);

/** The device's calendar day, "2026-03-10". */
export const useToday = (): string => useSyncExternalStore(everyMinute, today);

/**
 * For countdowns: what is read from the time at each second. Only a new value draws anew.
 *
 * @param runs false stops the clock
 */
export const useEachSecond = <T>(read: () => T, runs = true): T =>
  useSyncExternalStore(runs ? everySecond : never, read);

import { useSyncExternalStore } from 'react';
import { dayjs } from '../../core/helpers/dates';

/** "1 hr 59 mins 59 sec"; parts that are zero are left out, and nothing is left of a time that has passed. */
export function secondsToHms(seconds: number): string {
  if (seconds <= 0) return '';
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor((seconds % 3600) / 60);
  const rest = Math.floor(seconds % 60);
  return [
    hours > 0 ? `${hours} hr ` : '',
    minutes > 0 ? `${minutes} min${minutes === 1 ? '' : 's'} ` : '',
    rest > 0 ? `${rest} sec` : '',
  ].join('');
}

const SHOWN_BEFORE = 2 * 3600;

/** What is left until a class begins, in the last two hours before. */
export function countdown(start: string, now = Date.now()): string {
  const seconds = Math.trunc((dayjs.utc(start).valueOf() - now) / 1000);
  return seconds < SHOWN_BEFORE ? secondsToHms(seconds) : '';
}

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/** One timer serves all cards. */
function everySecond(listener: () => void) {
  listeners.add(listener);
  timer ??= setInterval(() => {
    for (const tell of listeners) tell();
  }, 1000);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

const never = () => () => undefined;

/** Draws anew only while the text changes. @param start UTC; without one there is no countdown */
export const useCountdown = (start: string | undefined): string =>
  useSyncExternalStore(start ? everySecond : never, () => (start ? countdown(start) : ''));

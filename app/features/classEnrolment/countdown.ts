import { counted, strings } from '../../config/strings';
import { useEachSecond } from '../../core/clock';
import { dayjs } from '../../core/helpers/dates';

/** "1 hr 59 mins 59 sec"; parts that are zero are left out, and nothing is left of a time that has passed. */
export function secondsToHms(seconds: number): string {
  if (seconds <= 0) return '';
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor((seconds % 3600) / 60);
  const rest = Math.floor(seconds % 60);
  return [
    hours > 0 ? `${hours} ${strings('hours_short')} ` : '',
    minutes > 0 ? `${counted(minutes, 'minutes')} ` : '',
    rest > 0 ? `${rest} ${strings('seconds_short')}` : '',
  ].join('');
}

const SHOWN_BEFORE = 2 * 3600;

/** The time until a class begins, in the last two hours before it. */
export function countdown(start: string, now = Date.now()): string {
  const seconds = Math.trunc((dayjs.utc(start).valueOf() - now) / 1000);
  return seconds < SHOWN_BEFORE ? secondsToHms(seconds) : '';
}

/**
 * The time that is left now.
 *
 * @param start UTC; without it there is no countdown
 */
export const useCountdown = (start: string | undefined): string =>
  useEachSecond(() => (start ? countdown(start) : ''), start !== undefined);

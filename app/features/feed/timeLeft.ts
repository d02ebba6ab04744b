import { type Dayjs, dayjs } from '../../core/helpers/dates';
import { secondsToMMSS } from '../../core/helpers/durations';

const HALF_HOUR = 30;

/**
 * The time left until the next lesson of a class, "12:30"; undefined when none is near. A lesson counts from half an hour
 * before its start until a minute after it.
 */
export function timeLeft(lessons: { utc_date_time: string | null }[], now: Dayjs = dayjs()): string | undefined {
  for (const { utc_date_time } of lessons) {
    const seconds = dayjs.utc(utc_date_time).diff(now, 'second');
    const minutes = Math.trunc(seconds / 60);
    if (minutes > -1 && minutes <= HALF_HOUR) return secondsToMMSS(Math.max(0, seconds));
  }
  return undefined;
}

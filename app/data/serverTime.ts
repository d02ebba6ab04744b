import { DATE_FORMAT } from '../config/constants';
import { dayjs, fromServerClock } from '../core/helpers/dates';

/** A date text of the server as milliseconds since 1970; without a readable one the empty text. */
export function serverMillis(date: string | null | undefined): number | '' {
  const millis = date ? fromServerClock(date).valueOf() : Number.NaN;
  return Number.isNaN(millis) ? '' : millis;
}

/** The present moment in UTC, or some hours later, in the form of the server's UTC texts: they order as time does. */
export const utcNow = (hours = 0) => dayjs.utc().add(hours, 'hour').format(DATE_FORMAT);

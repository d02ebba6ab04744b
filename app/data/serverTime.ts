import { DATE_FORMAT } from '../config/constants';
import { dayjs, fromServerClock } from '../core/helpers/dates';

/** A date-time of the server in milliseconds since 1970; an empty text if it cannot be read. */
export function serverMillis(date: string | null | undefined): number | '' {
  const millis = date ? fromServerClock(date).valueOf() : Number.NaN;
  return Number.isNaN(millis) ? '' : millis;
}

/** The current time in UTC, or some hours later, in the format of the server, which can be compared as text. */
export const utcNow = (hours = 0) => dayjs.utc().add(hours, 'hour').format(DATE_FORMAT);

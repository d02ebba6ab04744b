import { counted } from '../../config/strings';
import { type Dayjs, dayjs, formatDate } from '../../core/helpers/dates';
import { calculateWeeks, type KidDates } from '../children/ages';

/** The date of a day of the feed. Days count from the due date if the child has one, else from birth. */
const dateOf = (day: number, { dob, duedate }: KidDates): Dayjs => dayjs(duedate || dob).add(day, 'day');

/** Months of age on a day of the feed; in a month too short for the child's birthday its last day counts. */
export const monthsOn = (day: number, kid: KidDates): number => dateOf(day, kid).diff(dayjs(kid.dob), 'month');

/** The title of a day. */
export function dayLabel(day: number, kid: KidDates, language: 'en' | 'es') {
  const date = dateOf(day, kid);
  const shown = formatDate(date, 'MMM DD YYYY', language).replaceAll('.', '');
  const born = kid.dob && !date.isBefore(kid.dob, 'day');
  const months = born ? monthsOn(day, kid) : 0;
  return {
    age: born ? counted(months, 'monthsOld') : calculateWeeks(day),
    date: shown.charAt(0).toUpperCase() + shown.slice(1),
    isAnniversary: Boolean(born) && date.isAfter(kid.dob, 'day') && date.date() === dayjs(kid.dob).date(),
  };
}

import dayjs, { type Dayjs } from 'dayjs';
import 'dayjs/locale/es';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import { DATE_FORMAT, TIME_ZONE, TODAY_DATE_FORMAT } from '../../config/constants';
import type { Language } from '../../config/strings';

dayjs.extend(utc);
dayjs.extend(timezone);
dayjs.extend(customParseFormat);
dayjs.extend(advancedFormat);
// The library's own check is slow: it writes the date out as a text, with its time zone.
dayjs.extend((_, Day) => {
  Day.prototype.isValid = function (this: Dayjs) {
    return !Number.isNaN(this.valueOf());
  };
});

/** The date library with all its plugins. Its language stays English: pass the user's language to each call. */
export { type Dayjs, dayjs };

export type Moment = string | number | Date | Dayjs;

/** A date as the device's clock shows it; an empty text for an invalid one. */
export function formatDate(date: Moment, format: string, language: Language = 'en'): string {
  const moment = dayjs(date);
  return moment.isValid() ? moment.locale(language).format(format) : '';
}

/** "March 5", "5 de marzo". */
export const spokenDay = (date: Moment, language: Language): string =>
  formatDate(date, language === 'es' ? 'D [de] MMMM' : 'MMMM D', language);

/** The device's calendar day. */
export const today = (): string => formatDate(Date.now(), TODAY_DATE_FORMAT);

/** Calendar days from one day to another. It does not count hours: when the clocks change, a day has 23 or 25. */
export const daysBetween = (from: Moment, to: Moment): number => {
  const [first, last] = [from, to].map((day) => dayjs.utc(formatDate(day, TODAY_DATE_FORMAT)));
  return last?.diff(first, 'day') ?? Number.NaN;
};

/** A date-time of the server in UTC, as the device's clock shows it. */
export const getLocalTime = (utcText: string, format: string, language: Language = 'en'): string =>
  formatDate(dayjs.utc(utcText).local(), format, language);

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

// Asking the platform for a zone's offset is slow, and lists ask hundreds of times. It only changes on the hour.
const offsets = new Map<number, number>();

function serverOffset(millis: number): number {
  const hour = Math.floor(millis / HOUR);
  let offset = offsets.get(hour);
  if (offset === undefined) {
    // Only the offset can be used: phones cannot parse the text from which the library makes the date itself.
    offset =
      dayjs(hour * HOUR)
        .tz(TIME_ZONE)
        .utcOffset() * MINUTE;
    offsets.set(hour, offset);
  }
  return offset;
}

/** A moment as the server's clock shows it; an empty text for an invalid one. */
export function onServerClock(moment: Moment = Date.now(), format: string = DATE_FORMAT): string {
  const millis = dayjs(moment).valueOf();
  return Number.isNaN(millis) ? '' : dayjs.utc(millis + serverOffset(millis)).format(format);
}

/** The day of the daily program, which begins and ends by the server's clock. */
export const serverToday = (): string => onServerClock(Date.now(), TODAY_DATE_FORMAT);

/** The moment at which the server's clock shows this date-time. */
export function fromServerClock(text: string): Dayjs {
  const shown = dayjs.utc(text).valueOf();
  if (Number.isNaN(shown)) return dayjs(Number.NaN);
  const nearby = shown - serverOffset(shown);
  return dayjs(shown - serverOffset(nearby));
}

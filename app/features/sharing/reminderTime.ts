import { loyalty_program_time_format } from '../../config/constants';
import { dayjs, formatDate } from '../../core/helpers/dates';
import { type Reader, text } from '../../data/answers/readers';

/** A local time of day as the app writes it, "09:41 AM". A server may tell it as "9:41 am" or "09:41:00". */
export const timeOfDay: Reader<string> = (told) => {
  const time = text(told).trim();
  const [, hour, minute, half] = /^(\d{1,2}):(\d\d)(?::\d\d)?\s*([AP]M)?$/i.exec(time) ?? [];
  if (!hour) return time;
  const isPm = half ? half.toUpperCase() === 'PM' : Number(hour) >= 12;
  return `${String(Number(hour) % 12 || 12).padStart(2, '0')}:${minute} ${isPm ? 'PM' : 'AM'}`;
};

/** The time of today at which the clock of the device shows a text like "09:41 AM"; now, if the text is no time. */
export function timeToday(reminderTime: string): Date {
  const time = new Date();
  const [, hour, minute, half] = /^(\d+):(\d+) (AM|PM)$/i.exec(reminderTime) ?? [];
  if (half) time.setHours((Number(hour) % 12) + (half.toUpperCase() === 'PM' ? 12 : 0), Number(minute), 0, 0);
  return time;
}

/** A local time of day in UTC, with the device's offset of today: "09:41 AM" gives "07:41:00". */
export const utcTime = (reminderTime: string): string => dayjs(timeToday(reminderTime)).utc().format('HH:mm:ss');

/** The time of day of a picked moment. */
export const reminderTimeOf = (picked: Date): string => formatDate(picked, loyalty_program_time_format);

/** Hour, minutes and half of the day. */
export const timeParts = (reminderTime: string): string[] => reminderTime.split(/[: ]/);

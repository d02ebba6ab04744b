import { loyalty_program_time_format } from '../../config/constants';
import { dayjs, formatDate } from '../../core/helpers/dates';

/** The moment of today at which the device's clock shows a time like "09:41 AM"; now for a text that is none. */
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

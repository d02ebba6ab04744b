import type { Language } from '../../config/strings';
import { dayjs, formatDate, getLocalTime } from '../../core/helpers/dates';
import { totalSeconds } from '../../core/helpers/durations';
import type { ClassFields, ClassScheduleRecord } from '../../data/database/records';
import { utcNow } from '../../data/serverTime';
import type { Enrolments } from '../attendedClasses/records';
import { getOrderedSchedules } from '../classCatalogue/classSessions';
import type { Lesson } from '../classCatalogue/records';

/** A lesson at its date. */
export type DatedSchedule = ClassScheduleRecord & { utc_date_time: string };

/** Dated lessons that are booked together. */
export interface StartDate {
  id: number;
  /** In their order. */
  rows: DatedSchedule[];
  isEnrolled: boolean;
  isFull: boolean;
}

export const isDated = (row: ClassScheduleRecord): row is DatedSchedule => Boolean(row.utc_date_time);

/** It is too late to enrol. */
export const hasBegun = ([first]: DatedSchedule[]): boolean => first !== undefined && first.utc_date_time <= utcNow();

/** When a class can be begun, the earliest date first. */
export function startDates(
  schedules: ClassScheduleRecord[],
  { class_size_max: size }: Pick<ClassFields, 'class_size_max'>,
  { active = [], past = [] }: Enrolments,
): StartDate[] {
  const held = new Set([...active, ...past].map((enrolment) => enrolment.classes_schedule_id));
  return getOrderedSchedules(schedules.filter(isDated)).flatMap((rows) => {
    const [first] = rows;
    if (!first) return [];
    const id = first.classes_schedule_id;
    return [{ id, rows, isEnrolled: held.has(id), isFull: size > 0 && first.enrolledCount >= size }];
  });
}

/** "3:00 pm - 4:00 pm"; only the start while the length is not known. */
export function timeRange(utc: string, lessons: Pick<Lesson, 'duration'>[], language: Language): string {
  const start = getLocalTime(utc, 'h:mm a', language);
  const length = totalSeconds(lessons[0]?.duration || '');
  if (Number.isNaN(length)) return start;
  return `${start} - ${formatDate(dayjs.utc(utc).add(length, 'second').local(), 'h:mm a', language)}`;
}

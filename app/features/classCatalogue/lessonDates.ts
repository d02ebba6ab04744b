import type { Language } from '../../config/strings';
import { dayjs, formatDate, getLocalTime } from '../../core/helpers/dates';
import { totalSeconds } from '../../core/helpers/durations';
import { capitalize } from '../../widgets/capitalize';
import type { Lesson } from './records';

// When lessons are held, and how that is written.

interface Dated {
  /** UTC. */
  utc_date_time?: string | null;
}

export interface DatedLesson extends Dated {
  session?: Pick<Lesson, 'duration'>;
}

/** On the device's clock. A lesson of unknown length ends as it begins. */
export function lessonTimes({ utc_date_time, session }: DatedLesson) {
  const start = dayjs.utc(utc_date_time).local();
  return { start, end: start.add(totalSeconds(session?.duration || '00:00:00'), 'second') };
}

/** "3:00 PM - 4:00 PM" */
export function lessonTime(lesson: DatedLesson): string {
  const { start, end } = lessonTimes(lesson);
  return `${formatDate(start, 'h:mm A')} - ${formatDate(end, 'h:mm A')}`;
}

/** A lesson counts as current until so many hours after its start. */
const LESSON_HOURS = 2;

export const isOver = ({ utc_date_time }: Dated): boolean =>
  !dayjs.utc(utc_date_time).add(LESSON_HOURS, 'hour').isAfter(dayjs());

/** The first date that is not over yet, else the first. */
export const currentRow = <T extends Dated>(rows: T[]): T | undefined => rows.find((row) => !isOver(row)) ?? rows[0];

/** A date in words, or a word of it, without the dot of short names: "lun", not "lun." */
export const dateWords = (utc: string | null | undefined, format: string, language: Language): string =>
  getLocalTime(utc ?? '', format, language).replaceAll('.', '');

/** The same where it stands alone: "Lun" */
export const dateText = (...date: Parameters<typeof dateWords>): string => capitalize(dateWords(...date));

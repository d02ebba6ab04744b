import { ON_DEMAND } from '../../config/constants';
import { counted, type Language, strings } from '../../config/strings';
import { dayjs, daysBetween, getLocalTime } from '../../core/helpers/dates';
import { groupedBy } from '../../core/helpers/groups';
import type { ClassFields, ClassScheduleRecord, ClassType } from '../../data/database/records';
import { getAgeFormat } from './classTexts';
import { type DatedLesson, dateWords, lessonTimes } from './lessonDates';
import type { Lesson } from './records';

// What the cards of classes say, and when they say it.

/** What a card reads of a class. Lists, search results and enrolments hold more. */
export interface ShownClass
  extends Pick<
    ClassFields,
    | 'id'
    | 'title'
    | 'image_url'
    | 'mdate'
    | 'classes_topic_id'
    | 'age_start'
    | 'age_end'
    | 'avg_rating'
    | 'total_reviews_count'
    | 'class_size_max'
  > {
  type: ClassType;
  teacher?: ShownTeacher;
  /** UTC. */
  utc_date_time?: string | null;
  schedules?: Pick<ClassScheduleRecord, 'classes_schedule_id' | 'utc_date_time' | 'enrolledCount'>[];
  session?: Pick<Lesson, 'duration'>;
  /** All lessons of an enrolment, in their order. */
  dates?: DatedLesson[];
  class_session_count?: number | string;
  /** Another date of an enrolled class has room for the user. */
  isShowRescheduleView?: boolean;
}

export interface ShownTeacher {
  first_name?: string | null;
  last_name?: string | null;
  image?: string | null;
  mdate?: string | null;
}

export const fullName = ({ first_name, last_name }: ShownTeacher): string =>
  [first_name, last_name]
    .map((name) => name?.trim())
    .filter(Boolean)
    .join(' ');

type Dates = NonNullable<ShownClass['schedules']>;

/** Only dates that the class still offers count, one by one. Only live and private classes fill up. */
export const isClassFull = ({ type, class_size_max: size, schedules = [] }: Omit<ShownClass, 'id'>): boolean =>
  (type === 'live' || type === 'private') &&
  size > 0 &&
  schedules.length > 0 &&
  schedules.every((date) => date.enrolledCount >= size);

/** When each group of lessons begins, the earliest first. Groups that begin together count once. */
export function groupStarts(schedules: Dates = []): string[] {
  const groups = groupedBy(schedules, (date) => date.classes_schedule_id);
  const starts = [...groups.values()].flatMap((group) => group.flatMap((date) => date.utc_date_time ?? []).sort()[0]);
  return [...new Set(starts)].filter((start) => start !== undefined).sort();
}

const now = () => dayjs().startOf('second');

function isRunning(lesson: DatedLesson): boolean {
  const { start, end } = lessonTimes(lesson);
  return !now().isBefore(start) && !now().isAfter(end);
}

const GREY = 'rgb(192,192,192)';
export const AMBER = '#FFC22B';

/** When an enrolled class begins. */
export function getClassStartDateTitle(lesson: DatedLesson, language: Language) {
  const { utc_date_time } = lesson;
  if (!utc_date_time) return undefined;
  if (isRunning(lesson)) return { title: strings('in_progress'), color: AMBER };
  const time = getLocalTime(utc_date_time, 'h:mm a', language);
  const days = daysBetween(now(), lessonTimes(lesson).start);
  if (days === 0) return { title: `${strings('109')}, ${time}`, color: AMBER };
  if (days === 1) return { title: `${strings('tomorrow_program')}, ${time}`, color: GREY };
  return { title: getLocalTime(utc_date_time, 'MMM D, h:mm a', language), color: GREY };
}

export const getButtonTiltle = (lesson: DatedLesson): string | undefined =>
  lesson.utc_date_time ? strings(isRunning(lesson) ? 'join_now' : 'go_to_classroom') : undefined;

/** "Mar 10"; an on-demand class has no dates. */
export const startDay = ({ type, utc_date_time }: ShownClass, language: Language): string | undefined =>
  type === ON_DEMAND || !utc_date_time ? undefined : dateWords(utc_date_time, 'MMM D', language);

/** An enrolment can be moved until a day before it begins, if there is another date with room. */
export const isShowReschedule = ({ utc_date_time, isShowRescheduleView }: ShownClass): boolean =>
  !!utc_date_time && !!isShowRescheduleView && dayjs.utc(utc_date_time).diff(now(), 'hour') > 24;

/** "Newborn - 12 months" */
export const agesText = ({ age_start, age_end }: Pick<ShownClass, 'age_start' | 'age_end'>): string =>
  `${getAgeFormat(age_start || '')} - ${getAgeFormat(age_end || '')}`;

const count = (value: number | string | undefined) => Math.floor(Number(value) || 0);

/** "1 Lesson" */
export const lessonsText = (lessons: number): string => counted(lessons, 'lessons');

/** "4 Sessions", or the lessons of an on-demand class. */
export function getFrequencyLabel({ type, class_session_count }: Pick<ShownClass, 'type' | 'class_session_count'>) {
  const lessons = count(class_session_count);
  return type === ON_DEMAND ? lessonsText(lessons) : counted(lessons, 'sessions');
}

/** "Meets 3 times" */
export function getMeetingsLabel({ class_session_count }: Pick<ShownClass, 'class_session_count'>): string {
  const lessons = count(class_session_count);
  return lessons === 1 ? strings('meets_once') : `${strings('meets')} ${counted(lessons, 'times')}`;
}

const TYPES = { live: 'live_class_type', 'on-demand': 'on_demand_label', private: '464' } as const;

/** A kind of class that the app does not know yet stands among the live ones. */
const knownType = (type: ClassType): ClassType => (type in TYPES ? type : 'live');

export const typeLabel = (type: ClassType): string => strings(TYPES[knownType(type)]);

export const ofType = <C extends { type: ClassType }>(classes: C[], type: ClassType): C[] =>
  classes.filter((row) => knownType(row.type) === type);

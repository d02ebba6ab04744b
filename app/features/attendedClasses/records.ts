import { each, list, maybe, number, orNull, record, text, yes } from '../../data/answers/readers';
import type { ClassDateRow, EnrolledClassRow } from '../../data/database/schedules';
import type { Lesson } from '../classCatalogue/records';

/** An enrolled class at one of its dates. The home feed opens its page with less than the other screens. */
export type HeldClass = ClassDateRow &
  Partial<Pick<ScheduleSessionRow, 'class_session_count' | 'session' | 'sessions' | 'teacher'>>;

/** What the page of an enrolled class opens with. */
export interface ClassPageParams {
  class: HeldClass;
  /** All its dates. */
  scheduleSessions: HeldClass[];
  myClassObj?: { classes_registrations_id?: number };
  /** It is still to come. */
  isActiveClasses?: boolean;
  /** Who opened it, for the way back. */
  parent?: 'reschedule';
  isFeed?: boolean;
  isExploreEnrolledClasses?: boolean;
  isFromDetail?: boolean;
}

/** An enrolment of the user. */
export interface EnrolmentRecord {
  class_id: number;
  classes_schedule_id: number;
  /** 0: booked here a moment ago; the server has not told it yet. */
  classes_registrations_id: number;
  /** The class's. */
  mdate: string;
  classes_teacher_id: number | null;
  teacher_mdate: string;
  purchased_date: string;
  cdate: string;
  /** 1: the user has reviewed the class. */
  reviewFlag: number;
  utc_date_time?: string | null;
  /** Recordings, of past classes only. */
  zoom_data?: { class_session_id: number; zoom_call_download_url: string; displayBool: boolean }[];
}

export interface Enrolments {
  active?: EnrolmentRecord[];
  past?: EnrolmentRecord[];
  ondemand?: EnrolmentRecord[];
  watching?: EnrolmentRecord[];
}

const recording = record({
  class_session_id: number,
  zoom_call_download_url: text,
  displayBool: yes,
});

export const enrolmentRecord = record<EnrolmentRecord>({
  ...each(number, 'class_id', 'classes_schedule_id', 'classes_registrations_id', 'reviewFlag'),
  ...each(text, 'mdate', 'teacher_mdate', 'purchased_date', 'cdate'),
  classes_teacher_id: orNull(number),
  utc_date_time: orNull(text),
  zoom_data: maybe(list(recording)),
});

export const enrolmentsAnswer = record<Enrolments>(
  each(list(enrolmentRecord), 'active', 'past', 'ondemand', 'watching'),
);

/** Whether the user has reviewed each class. */
export type ReviewStatus = Record<number, { id: number; reviewFlag: number }>;

/** A class that the user has taken part in to its end. */
export interface ClassReviewPrompt {
  class_id: number;
  /** The device's time at which the last lesson ends; missing for one without a date. */
  endTime?: string;
  /** 1: reviewed. */
  reviewFlag: number;
}

/** One date of a class that the user has enrolled in, or its only row when the class is on demand. */
export interface ScheduleSessionRow extends EnrolledClassRow {
  /** All lessons of the class. */
  sessions: Lesson[];
  /** The lesson of this date. */
  session?: Lesson;
  classes_registrations_id?: number;
  purchased_date?: string;
  /** When the user enrolled in a past class. */
  classes_registration_cdate?: string;
  reviewFlag?: number;
}

import { dayjs } from '../../../core/helpers/dates';
import { isOver } from '../../classCatalogue/lessonDates';
import type { EnrolmentRecord, HeldClass } from '../records';

/** A lesson at its date, as far as the agenda reads it. */
export type AgendaSession = Pick<
  HeldClass,
  'id' | 'utc_date_time' | 'classes_schedule_id' | 'schedule_id' | 'session' | 'zoom_call_join_url'
>;

/** Whole hours until a lesson starts, cut toward zero. */
const hoursTo = ({ utc_date_time }: Pick<AgendaSession, 'utc_date_time'>): number =>
  dayjs.utc(utc_date_time).diff(dayjs().startOf('second'), 'hour');

/** An enrolment can be moved and given up until a day before the lesson. */
export const canBeChanged = (session: Pick<AgendaSession, 'utc_date_time'>): boolean => hoursTo(session) > 24;

/** The address of the recording of a lesson; undefined when it has expired. */
export function recordingAddress(session: AgendaSession, past: EnrolmentRecord[] = []): string | undefined {
  const enrolment = past.find((held) => held.classes_schedule_id === session.classes_schedule_id);
  const recording = enrolment?.zoom_data?.find((entry) => entry.class_session_id === session.session?.id);
  return (recording?.displayBool && recording.zoom_call_download_url) || undefined;
}

/** Recordings are kept for a month. One that is missing before then may still be on its way. */
export const isRecordingDue = (sessions: Pick<AgendaSession, 'utc_date_time'>[]): boolean =>
  sessions.some(({ utc_date_time }) => dayjs.utc(utc_date_time).add(1, 'month').isAfter(dayjs()));

export type SessionState = 'in_progress' | 'scheduled_for' | 'recorded' | 'expired';

export type Sections = Record<SessionState, AgendaSession[]>;

/**
 * Groups the lessons by what can be done with them. As long as the class goes on, lessons that are over are left out.
 */
export function sectionsOf(sessions: AgendaSession[], past?: EnrolmentRecord[]): Sections {
  const sections: Sections = { in_progress: [], scheduled_for: [], recorded: [], expired: [] };
  const isPast = sessions.every(isOver);
  for (const session of sessions) {
    if (isPast) sections[recordingAddress(session, past) ? 'recorded' : 'expired'].push(session);
    else if (!isOver(session)) sections[hoursTo(session) < 24 ? 'in_progress' : 'scheduled_for'].push(session);
  }
  return sections;
}

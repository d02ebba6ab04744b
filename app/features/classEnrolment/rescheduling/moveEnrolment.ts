import { DATE_FORMAT } from '../../../config/constants';
import { formatDate } from '../../../core/helpers/dates';
import type { AppThunk } from '../../../core/store/types';
import { Database } from '../../../data/database';
import type { RescheduleRow } from '../../../data/database/schedules';
import { getOrderedSchedules } from '../../classCatalogue/classSessions';
import type { Lesson } from '../../classCatalogue/records';
import { cancelClassEnrollment, enrollClasses } from '../enrol';

/** A lesson of a group that an enrolment can be moved to. */
export type OpenDate = RescheduleRow & {
  classes_schedule_id: number;
  utc_date_time: string;
  session?: Lesson;
  class_session_count?: number | string;
};

/** An enrolled class, as far as moving it needs to know. */
export interface MovableClass {
  id: number;
  class_size_max: number;
  class_session_count?: number | string;
  classes_registration_id?: number;
  classes_schedule_id?: number | null;
}

const isDated = (row: RescheduleRow): row is OpenDate => row.classes_schedule_id !== null && row.utc_date_time !== null;

/** The other groups of a class that have room, the earliest first, each with the lessons still to come. */
export async function openGroups({
  id,
  class_size_max: size,
  class_session_count,
  classes_schedule_id: held,
}: MovableClass): Promise<OpenDate[][]> {
  const [rows, lessons] = await Promise.all([
    Database.getUpcomingClassRescheduleInfo([id]),
    Database.getClassSessionsInfoByClassIds([id]),
  ]);
  const open = rows
    .filter(isDated)
    .filter((row) => row.classes_schedule_id !== held && (!size || row.enrolledCount < size));
  const sessionOf = (row: OpenDate) => lessons.find((lesson) => lesson.id === row.class_session_id);
  return getOrderedSchedules(open.map((row) => ({ ...row, class_session_count, session: sessionOf(row) })));
}

/** "lost": the old place is gone, and there is no new one. */
export type MoveOutcome = 'moved' | 'unchanged' | 'lost';

/** Gives up an enrolment for a place in another group. */
export const moveEnrolment =
  ({ id, classes_registration_id = 0 }: MovableClass, groupId: number): AppThunk<Promise<MoveOutcome>> =>
  async (dispatch) => {
    const enrolment = { classes_registrations_id: classes_registration_id };
    const cancelled = await dispatch(cancelClassEnrollment({ ...enrolment, reschedule_bool: 1 }));
    if (cancelled !== 'SUCCESS') return 'unchanged';
    const pdate = formatDate(new Date(), DATE_FORMAT);
    const body = { schedule_id: groupId, profile_id: '', pdate, amount: '0', ...enrolment } as const;
    return (await dispatch(enrollClasses(body, id))) === 'SUCCESS' ? 'moved' : 'lost';
  };

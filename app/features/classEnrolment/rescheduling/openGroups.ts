import { signedIn } from '../../../core/store/session';
import type { AppThunk } from '../../../core/store/types';
import { Database } from '../../../data/database';
import type { RescheduleRow } from '../../../data/database/schedules';
import { getOrderedSchedules } from '../../classCatalogue/classSessions';
import { fetchClassMissingIds, noticingFailures, refreshClasses } from '../../classCatalogue/missingRecords';
import type { Lesson } from '../../classCatalogue/records';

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
  title: string;
  class_size_max: number;
  class_session_count?: number | string;
  classes_registration_id?: number;
  classes_schedule_id?: number | null;
}

const isDated = (row: RescheduleRow): row is OpenDate => row.classes_schedule_id !== null && row.utc_date_time !== null;

/** The stored lessons still to come of the groups that have room. */
const openRows = async (classId: number, size: number): Promise<OpenDate[]> =>
  (await Database.getUpcomingClassRescheduleInfo([classId]))
    .filter(isDated)
    .filter(({ enrolledCount }) => !size || enrolledCount < size);

/** Whether a group can be booked now, as the server says; undefined when it does not answer. */
export const isGroupOpen =
  (classId: number, groupId: number): AppThunk<Promise<boolean | undefined>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const { loaded, hasFailed } = await noticingFailures(() => fetchClassMissingIds([classId], [], token));
    if (hasFailed) return undefined;
    const [found] = loaded;
    const open = found ? await openRows(classId, found.class_size_max) : [];
    return open.some((row) => row.classes_schedule_id === groupId);
  };

/**
 * The other groups of a class with free places, the earliest first, each with its coming lessons. They must be up to
 * date, because the old place is given up before the new one is booked.
 */
export const openGroups =
  ({
    id,
    class_size_max: size,
    class_session_count,
    classes_schedule_id: held,
  }: MovableClass): AppThunk<Promise<OpenDate[][]>> =>
  async (_, getState) => {
    await refreshClasses([id], [], signedIn(getState()).token);
    const [rows, lessons] = await Promise.all([openRows(id, size), Database.getClassSessionsInfoByClassIds([id])]);
    const others = rows.filter((row) => row.classes_schedule_id !== held);
    const sessionOf = (row: OpenDate) => lessons.find((lesson) => lesson.id === row.class_session_id);
    return getOrderedSchedules(others.map((row) => ({ ...row, class_session_count, session: sessionOf(row) })));
  };

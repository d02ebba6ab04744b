import { signedIn } from '../../../core/store/session';
import type { AppThunk } from '../../../core/store/types';
import { Database } from '../../../data/database';
import type { ClassDateRow } from '../../../data/database/schedules';
import type { ShownTeacher } from '../cardRules';
import { teacherIdsOf } from '../joinClasses';
import { fetchTeacherMissingIds, refreshClasses } from '../missingRecords';

/** A class with one of the groups of dates that can still be booked; on demand it has one group without a date. */
export interface ClassGroup extends ClassDateRow {
  class_session_count: string;
  teacher?: ShownTeacher;
}

/** Sorted by their start. Classes that can be watched at any time come last. */
export const byStart = (a: Pick<ClassGroup, 'utc_date_time'>, b: Pick<ClassGroup, 'utc_date_time'>) =>
  (a.utc_date_time ?? '9999').localeCompare(b.utc_date_time ?? '9999');

export const groupKey = ({ id, classes_schedule_id }: ClassGroup) => `${id} ${classes_schedule_id}`;

/**
 * The groups of the classes, the earliest first, each with its instructor.
 *
 * @param all otherwise a long list is cut
 */
export const fetchClassGroups =
  (ids: number[], all = false): AppThunk<Promise<ClassGroup[]>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    await refreshClasses(ids, await Database.getClassesBookmarkIds(ids), token);
    const groups = await Database.getTeacherUpComingClasses(ids, all);
    const teacherIds = teacherIdsOf(groups);
    await fetchTeacherMissingIds(teacherIds, await Database.getTeachersByIds(teacherIds), token);
    const teachers = new Map((await Database.getTeachersInfoByIds(teacherIds)).map((teacher) => [teacher.id, teacher]));
    return groups
      .map((group): ClassGroup => ({ ...group, teacher: teachers.get(group.classes_teacher_id ?? 0) }))
      .sort(byStart);
  };

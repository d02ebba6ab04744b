import type { SqlStore } from '../../platform/sqlStore';
import { recallPictures, teacherPicture } from '../pictures';
import type { DatedId, TeacherRecord } from './records';
import { clearTables, IN_LIST, idList, insertInto, listByIds, listOf, newestDates, ownId } from './rows';

/** An instructor as lists and profiles read it. */
export type StoredTeacher = Omit<TeacherRecord, 'is_public'>;

const OUTLINE =
  'id, email, first_name, last_name, teacher_bio_en, teacher_bio_es, teacher_degrees_en, teacher_degrees_es, image, mdate, cdate, classes_ids';
const DETAILS = `${OUTLINE}, reward_participant, teacher_expertise, teacher_expertise_es`;

export const teacherOperations = (store: SqlStore) => ({
  clearTeacherTable: () => clearTables(store, 'Teacher'),

  insertTeachers: (teachers: TeacherRecord[]) => insertInto(store, 'Teacher', teachers),

  /** Which of the instructors are stored, whatever their date. */
  getTeachersByIds: (ids: number[]) =>
    listByIds<{ id: number }>(store, `SELECT id FROM Teacher WHERE id IN ${IN_LIST}`, ids, ownId),

  /**
   * The stored public instructors that are still current.
   *
   * @param known the server's dates: with their instructors, or, where a list has lost these, any date that matches
   */
  getTeachersByIdsAndMdate: async (ids: number[], known: DatedId[] | string[]) => {
    const anyones = new Set(known.filter((date) => typeof date === 'string'));
    const dates = newestDates(known.filter((date) => typeof date !== 'string'));
    const rows = await listByIds<DatedId & { is_public: number; image: string | null }>(
      store,
      `SELECT id, mdate, is_public, image FROM Teacher WHERE is_public = 1 AND mdate <> '' AND id IN ${IN_LIST}`,
      ids,
      ownId,
    );
    return rows.filter(({ id, mdate }) => dates.get(id) === mdate || anyones.has(mdate));
  },

  /** Whole instructors, public or not. */
  getTeachersInfoByIds: async (ids: number[], mode?: 'meet_instructors'): Promise<StoredTeacher[]> => {
    // that list takes the number of completed classes from the server's answer
    const columns = mode === 'meet_instructors' ? DETAILS : `${DETAILS}, completed_classes_count`;
    const sql = `SELECT ${columns} FROM Teacher WHERE id IN ${IN_LIST}`;
    const rows = await listByIds<StoredTeacher>(store, sql, ids, ownId);
    await recallPictures(rows.map(teacherPicture));
    return rows;
  },

  getAllTeachersExceptId: (teacherId: number, ids: number[]) =>
    listOf<
      Omit<
        StoredTeacher,
        'completed_classes_count' | 'reward_participant' | 'teacher_expertise' | 'teacher_expertise_es'
      >
    >(store, `SELECT ${OUTLINE} FROM Teacher WHERE is_public = 1 AND id <> ? AND id IN ${IN_LIST}`, [
      teacherId,
      idList(ids),
    ]),
});

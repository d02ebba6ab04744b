import type { SqlConnection } from '../../platform/sqlite.types';
import type { SqlStore } from '../../platform/sqlStore';
import { classPicture, lessonPicture, recallPictures } from '../pictures';
import type { ClassFields, ClassPositionRecord, ClassRecord, ClassSessionRecord, ClassType, DatedId } from './records';
import {
  clearTables,
  IN_LIST,
  idList,
  insertAllRows,
  insertInto,
  listByIds,
  listOf,
  newestDates,
  ownId,
  succeeded,
} from './rows';

/** A class as class lists read it. */
export interface ClassRow extends ClassFields {
  class_session_count: string;
  class_schedules_count: string;
  /** Only in lists of bookmarked and of custom classes. */
  utc_date_time?: string | null;
}

/** A stored class whose date is still the server's. */
export interface CurrentClass extends DatedId {
  image_url: string;
  type: ClassType;
}

export type LessonRow = Omit<ClassSessionRecord, 'email_students' | 'cdate'>;

export interface ClassOutline {
  id: number;
  title: string;
  teacher_image: string | null;
  teacherMdate: string | null;
  first_name: string | null;
  last_name: string | null;
  type: ClassType;
  avg_rating: string;
  total_reviews_count: string;
  discount: string;
  total_enrolled: number;
}

/** Which classes a list has besides the public ones, and what it adds to them. */
export type ClassListMode = 'watching' | 'bookmark' | 'events_class_default' | 'custom';
const ALSO_NOT_PUBLIC: (ClassListMode | undefined)[] = ['watching', 'bookmark', 'events_class_default'];
const WITH_START: (ClassListMode | undefined)[] = ['bookmark', 'custom'];

/** Entries of the server's lists name the class by `id`, enrolments by `class_id`. */
export type ServerEntry = { mdate?: string; id?: number; class_id?: number };

/** Columns of the Class table, as every read of whole classes gives them back. */
export const CLASS_COLUMNS = [
  ...['id', 'classes_teacher_id', 'title', 'summary', 'description', 'teacher_experience', 'materials', 'is_public'],
  ...['class_size_min', 'class_size_max', 'age_start', 'age_end', 'audience', 'currency_name', 'price', 'image_url'],
  ...['video_url', 'classes_topic_id', 'classes_tags', 'mdate'],
];
export const CLASS_TAIL_COLUMNS = [
  ...['type', 'user_agreement', 'avg_rating', 'total_reviews_count', 'discount', 'total_enrolled'],
];

const LESSON_COLUMNS =
  'id, class_id, title, description, duration, email_students, type, video_url, attachments, video_thumbnail, mdate';

/** The introduction of a class may be the last thing that it gets. */
const IN_THEIR_ORDER = 'ORDER BY place, id';

/** The rows in the order of the ids, each as often as it is asked for. */
export function inOrderOf<Row extends { id: number }>(ids: number[], rows: Row[]): Row[] {
  const byId = new Map(rows.map((row) => [row.id, row]));
  return ids.flatMap((id) => byId.get(id) ?? []);
}

/**
 * Stores classes with their dates and lessons. Lessons that the server no longer names are deleted, unless a date of
 * the class still names them: recordings need them.
 */
async function storeClasses(db: SqlConnection, records: ClassRecord[]) {
  const schedules = records.flatMap(({ id, schedules: dates }) =>
    (dates ?? []).map((schedule) => ({ ...schedule, class_id: id })),
  );
  const listed = records.filter(({ sessions }) => sessions);
  const sessions = listed.flatMap((record) => (record.sessions ?? []).map((lesson, place) => ({ ...lesson, place })));
  const kept = [...sessions.map(({ id }) => id), ...schedules.map((schedule) => schedule.class_session_id)];
  await db.run(`DELETE FROM ClassSchedules WHERE class_id IN ${IN_LIST}`, [idList(records.map(({ id }) => id))]);
  await insertAllRows(db, 'ClassSchedules', schedules);
  await db.run(`DELETE FROM ClassSessions WHERE class_id IN ${IN_LIST} AND id NOT IN ${IN_LIST}`, [
    idList(listed.map(({ id }) => id)),
    idList(kept.filter((id) => id !== null && id !== undefined)),
  ]);
  await insertAllRows(db, 'ClassSessions', sessions);
  const counted = records.map((record) => ({
    ...record,
    class_session_count: record.sessions?.length ?? 0,
    class_schedules_count: record.schedules?.length ?? 0,
  }));
  await insertAllRows(db, 'Class', counted);
}

/**
 * Does a part of a transaction completely or not at all. A transaction of its own for each part would take many times
 * as long.
 */
async function whole(db: SqlConnection, work: () => Promise<void>) {
  await db.exec('SAVEPOINT part');
  try {
    await work();
    await db.exec('RELEASE part');
  } catch (error) {
    await db.exec('ROLLBACK TO part; RELEASE part');
    throw error;
  }
}

const classId = (row: { class_id: number }) => row.class_id;

export const classOperations = (store: SqlStore) => {
  const publicClasses = (ids: number[]) =>
    listByIds<CurrentClass>(
      store,
      `SELECT id, mdate, image_url, type FROM Class WHERE is_public = 1 AND id IN ${IN_LIST}`,
      ids,
      ownId,
    );

  return {
    clearClassTable: () => clearTables(store, 'Class'),
    clearClassPositionsTable: () => clearTables(store, 'ClassesPositions'),

    /** Each class is stored completely; or it stays as it was and counts as failed. */
    insertClasses: async (classes: ClassRecord[]): Promise<'SUCCESS' | 'FAILED'> => {
      const records = classes.filter(Boolean);
      const insert = store.transaction(async (db) => {
        if (await succeeded(whole(db, () => storeClasses(db, records)))) return true;
        for (const record of records) await succeeded(whole(db, () => storeClasses(db, [record])));
        return false;
      });
      return (await insert.catch(() => false)) ? 'SUCCESS' : 'FAILED';
    },

    insertClassesPositions: (positions: ClassPositionRecord[]) => insertInto(store, 'ClassesPositions', positions),

    hasClassPositions: async () => (await listOf(store, 'SELECT class_id FROM ClassesPositions LIMIT 1')).length > 0,

    /** Which of the classes are stored, public or not. */
    getClassByIds: (ids: number[]) =>
      listByIds<{ id: number }>(store, `SELECT id FROM Class WHERE id IN ${IN_LIST}`, ids, ownId),

    /** The stored public classes, whatever their date. */
    getClassesBookmarkIds: publicClasses,

    /** The stored public classes whose date is that of their own entry in the server's list, or in the newest of several. */
    getClassByIdsAndMdate: async (
      ids: number[],
      serverItems: ServerEntry[] | undefined,
      mode?: 'MyClasses',
    ): Promise<CurrentClass[]> => {
      const idOf = (entry: ServerEntry) => (mode === 'MyClasses' ? entry.class_id : entry.id);
      const dates = newestDates((serverItems ?? []).map((entry) => ({ id: idOf(entry) ?? 0, mdate: entry.mdate })));
      const rows = await publicClasses(ids);
      return rows.filter(({ id, mdate }) => dates.get(id) === mdate);
    },

    /** Whole classes in the order of the ids. */
    getClassesInfoByIds: async (ids: number[], mode?: ClassListMode): Promise<ClassRow[]> => {
      const columns = [...CLASS_COLUMNS, 'class_session_count', 'class_schedules_count', ...CLASS_TAIL_COLUMNS];
      if (WITH_START.includes(mode)) columns.push('utc_date_time');
      const publicOnly = ALSO_NOT_PUBLIC.includes(mode) ? '' : 'is_public = 1 AND';
      const sql = `SELECT ${columns.join(', ')} FROM Class WHERE ${publicOnly} id IN ${IN_LIST}`;
      const rows = await listByIds<ClassRow>(store, sql, ids, ownId);
      await recallPictures(rows.map(classPicture));
      return inOrderOf(ids, rows);
    },

    /** The class with its instructor, when it is public. */
    getClass: (id: number) =>
      listOf<ClassOutline>(
        store,
        `SELECT Class.id, title, Teacher.image AS teacher_image, Teacher.mdate AS teacherMdate, first_name, last_name,
           type, avg_rating, total_reviews_count, discount, total_enrolled
         FROM Class LEFT JOIN Teacher ON Teacher.id = classes_teacher_id
         WHERE Class.is_public = 1 AND Class.id = ?`,
        [id],
      ),

    /** The lessons of a class. */
    getClassSessionsInfo: async (classId: number): Promise<LessonRow[]> => {
      const rows = await listOf<LessonRow>(
        store,
        `SELECT ${LESSON_COLUMNS} FROM ClassSessions WHERE class_id = ? ${IN_THEIR_ORDER}`,
        [classId],
      );
      await recallPictures(rows.map(lessonPicture));
      return rows;
    },

    getClassSessionsInfoByClassIds: (classIds: number[]) =>
      listByIds<LessonRow>(
        store,
        `SELECT ${LESSON_COLUMNS} FROM ClassSessions WHERE class_id IN ${IN_LIST} ${IN_THEIR_ORDER}`,
        classIds,
        classId,
      ),

    getClassPositionInfoIds: (classIds: number[]) =>
      listByIds<Omit<ClassPositionRecord, 'mdate'>>(
        store,
        `SELECT classes_session_id, class_id, position FROM ClassesPositions WHERE class_id IN ${IN_LIST}`,
        classIds,
        classId,
      ),
  };
};

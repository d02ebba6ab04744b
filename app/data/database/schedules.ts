import type { SqlValue } from '../../platform/sqlite.types';
import type { SqlStore } from '../../platform/sqlStore';
import { classPicture, recallPictures } from '../pictures';
import { utcNow } from '../serverTime';
import { CLASS_COLUMNS, CLASS_TAIL_COLUMNS } from './classes';
import type { ClassFields, ClassScheduleRecord, TeacherRecord } from './records';
import { IN_LIST, idList, listByIds, listOf } from './rows';

/** Lists of upcoming classes leave out what begins within this time. */
const MARGIN_HOURS = 2;

/** The fields of a class and of one of its dates. Without a date to join, those of the date are null. */
export interface ClassDateRow extends ClassFields {
  utc_date_time: string | null;
  classes_schedule_id: number | null;
  /** The id of the date itself. */
  schedule_id: number | null;
  class_session_id: number | null;
  zoom_call_id: string | null;
  zoom_call_join_url: string | null;
}

interface InstructorOutline {
  teacher_image: string | null;
  teacherMdate: string | null;
  first_name: string | null;
  last_name: string | null;
}

export type FeedClassDateRow = ClassDateRow & InstructorOutline;
export type RescheduleRow = FeedClassDateRow & Pick<ClassScheduleRecord, 'enrolledCount' | 'purchasesBool'>;
export type UpcomingClassRow = Omit<ClassDateRow, 'schedule_id'> & {
  class_schedules_count: string;
  class_session_count: string;
};

type Nullable<T> = { [K in keyof T]: T[K] | null };
export type ClassTeacher = Nullable<Omit<TeacherRecord, 'email' | 'cdate' | 'is_public' | 'teacher_degrees_es'>> & {
  teacher_degrees_es?: string | null;
  teacher_experience: string;
};

export interface EnrolledClassRow extends ClassDateRow {
  class_session_count?: string;
  teacher: ClassTeacher;
}

const GROUP_FIELDS = 'd.classes_schedule_id, d.class_session_id, d.zoom_call_id, d.zoom_call_join_url';
const DATE_FIELDS = `d.utc_date_time, d.id AS schedule_id, ${GROUP_FIELDS}`;
const classFields = (...more: string[]) =>
  [...CLASS_COLUMNS, ...more, ...CLASS_TAIL_COLUMNS].map((column) => `c.${column}`).join(', ');
const INSTRUCTOR_OUTLINE = 't.image AS teacher_image, t.mdate AS teacherMdate, t.first_name, t.last_name';

/** The instructor's own columns; a name in front of them keeps them apart from the class's. */
const INSTRUCTOR_COLUMNS = [
  ...['id', 'mdate', 'image', 'first_name', 'last_name', 'teacher_bio_en', 'teacher_bio_es', 'teacher_degrees_en'],
  ...['teacher_degrees_es', 'teacher_expertise', 'teacher_expertise_es', 'classes_ids', 'completed_classes_count'],
  'reward_participant',
];
const INSTRUCTOR = INSTRUCTOR_COLUMNS.map((column) => `t.${column} AS "teacher.${column}"`).join(', ');

function withTeacher(row: Record<string, unknown>): EnrolledClassRow {
  const own: Record<string, unknown> = {};
  const teacher: Record<string, unknown> = { teacher_experience: row.teacher_experience };
  for (const [name, value] of Object.entries(row)) {
    if (name.startsWith('teacher.')) teacher[name.slice('teacher.'.length)] = value;
    else own[name] = value;
  }
  return { ...own, teacher } as unknown as EnrolledClassRow;
}

/** A group begins with the earliest of all its dates; only before that it can be booked. */
const OPEN_GROUP =
  '(SELECT min(g.utc_date_time) FROM ClassSchedules g WHERE g.classes_schedule_id = d.classes_schedule_id) > ?';

const DATE_COLUMNS =
  'd.id, d.classes_schedule_id, d.class_session_id, d.utc_date_time, d.zoom_call_id, d.zoom_call_join_url, d.mdate, d.cdate, d.class_id, d.enrolledCount, d.purchasesBool';

export const scheduleOperations = (store: SqlStore) => {
  /** One row for each date of the classes in the groups, the earliest first, and at least one for each class. */
  const classesInGroups = <Row>(fields: string, classIds: number[], groupIds: number[]) =>
    listOf<Row>(
      store,
      `SELECT ${fields} FROM Class c
       LEFT JOIN ClassSchedules d ON d.class_id = c.id AND d.classes_schedule_id IN ${IN_LIST}
       LEFT JOIN Teacher t ON t.id = c.classes_teacher_id
       WHERE c.id IN ${IN_LIST}
       ORDER BY d.utc_date_time, d.id`,
      [idList(groupIds), idList(classIds)],
    );

  const withPictures = async <Row extends { mdate: string; image_url: string }>(rows: Row[]) => {
    await recallPictures(rows.map(classPicture));
    return rows;
  };

  return {
    /** The dates that classes can still be booked on, and those of on-demand classes, which have no time. */
    getSchedulesInfo: (classIds: number[]) =>
      listByIds<ClassScheduleRecord>(
        store,
        `SELECT ${DATE_COLUMNS}, d.transaction_type FROM ClassSchedules d
         WHERE d.class_id IN ${IN_LIST} AND (d.utc_date_time IS NULL OR ${OPEN_GROUP})
         ORDER BY d.utc_date_time, d.id`,
        classIds,
        (row) => row.class_id,
        [utcNow()],
      ),

    /** @param mode "my_class" leaves out the groups that the user holds */
    getClassSchedulesInfo: (classId: number, all: boolean, mode?: 'my_class') => {
      const values: SqlValue[] = all ? [classId] : [classId, utcNow()];
      const choice = all ? '' : `AND ${OPEN_GROUP} ${mode === 'my_class' ? 'AND d.purchasesBool <> 1' : ''}`;
      return listOf<ClassScheduleRecord>(
        store,
        `SELECT ${DATE_COLUMNS} FROM ClassSchedules d WHERE d.class_id = ? ${choice} ORDER BY d.utc_date_time, d.id`,
        values,
      );
    },

    /** The coming dates that the user does not hold yet. */
    getUpcomingClassRescheduleInfo: (classIds: number[]) =>
      listOf<RescheduleRow>(
        store,
        `SELECT ${classFields()}, ${DATE_FIELDS}, d.enrolledCount, d.purchasesBool, ${INSTRUCTOR_OUTLINE}
         FROM Class c
         JOIN ClassSchedules d ON d.class_id = c.id
         LEFT JOIN Teacher t ON t.id = c.classes_teacher_id
         WHERE c.id IN ${IN_LIST} AND d.purchasesBool <> 1 AND d.utc_date_time >= ?
         ORDER BY d.utc_date_time, d.id`,
        [idList(classIds), utcNow()],
      ),

    getClassSchedulesInfoByClassIds: async (classIds: number[], groupIds: number[]) => {
      const fields = `${classFields('class_session_count')}, ${DATE_FIELDS}, ${INSTRUCTOR}`;
      return (await classesInGroups<Record<string, unknown>>(fields, classIds, groupIds)).map(withTeacher);
    },

    getOnDemandClassSchedulesInfoByClassIds: async (classIds: number[], groupIds: number[]) => {
      const fields = `${classFields()}, ${DATE_FIELDS}, ${INSTRUCTOR}`;
      return withPictures(
        (await classesInGroups<Record<string, unknown>>(fields, classIds, groupIds)).map(withTeacher),
      );
    },

    getFeedClassSchedulesInfo: async (classIds: number[], groupIds: number[]) =>
      withPictures(
        await classesInGroups<FeedClassDateRow>(
          `${classFields()}, ${DATE_FIELDS}, ${INSTRUCTOR_OUTLINE}`,
          classIds,
          groupIds,
        ),
      ),

    getUpcomingClassesPagination: async (classIds: number[], groupIds: number[]) =>
      withPictures(
        await listOf<UpcomingClassRow>(
          store,
          `SELECT ${classFields('class_schedules_count', 'class_session_count')}, d.utc_date_time, ${GROUP_FIELDS}
           FROM Class c JOIN ClassSchedules d ON d.class_id = c.id
           WHERE c.is_public = 1 AND c.id IN ${IN_LIST} AND d.classes_schedule_id IN ${IN_LIST}
             AND d.utc_date_time >= ?`,
          [idList(classIds), idList(groupIds), utcNow(MARGIN_HOURS)],
        ),
      ),

    /**
     * The on-demand classes, then the coming groups of the others by their first date.
     *
     * @param all otherwise a list of more than ten is cut to the number of classes asked for
     */
    getTeacherUpComingClasses: async (classIds: number[], all = false) => {
      const rows = await listOf<ClassDateRow & Pick<UpcomingClassRow, 'class_schedules_count' | 'class_session_count'>>(
        store,
        // With min(), SQLite takes the other columns from the row that holds the minimum.
        `SELECT ${classFields('class_schedules_count', 'class_session_count')},
           min(d.utc_date_time) AS utc_date_time, d.id AS schedule_id, ${GROUP_FIELDS}
         FROM Class c JOIN ClassSchedules d ON d.class_id = c.id
         WHERE c.is_public = 1 AND c.id IN ${IN_LIST}
         GROUP BY d.classes_schedule_id
         HAVING (c.type IN ('live', 'private') AND min(d.utc_date_time) > ?)
           OR (c.type = 'on-demand' AND min(d.utc_date_time) IS NULL)
         ORDER BY min(d.utc_date_time)`,
        [idList(classIds), utcNow(MARGIN_HOURS)],
      );
      const shown = !all && rows.length > 10 ? rows.slice(0, classIds.length) : rows;
      return withPictures(shown);
    },
  };
};

import type { Language } from '../../config/strings';
import { groupedBy } from '../../core/helpers/groups';
import { Database } from '../../data/database';
import type { ClassRow, LessonRow } from '../../data/database/classes';
import type { ClassPositionRecord, ClassScheduleRecord } from '../../data/database/records';
import type { StoredTeacher } from '../../data/database/teachers';
import type { JoinedClass, Lesson, TopicTagRecord } from './records';
import { getTopicTitle } from './topicTags';

/** The lessons of the classes, each with how far it was watched. */
export function withPositions(lessons: LessonRow[], positions: Omit<ClassPositionRecord, 'mdate'>[]): Lesson[] {
  const keyOf = (lesson: number, classId: number) => `${lesson} ${classId}`;
  const watched = new Map(positions.map((row) => [keyOf(row.classes_session_id, row.class_id), row.position]));
  return lessons.map((lesson) => ({ ...lesson, position: watched.get(keyOf(lesson.id, lesson.class_id)) }));
}

export interface JoinContext {
  topicTags: TopicTagRecord[];
  language: Language;
  /** Classes whose lessons show how far they were watched. */
  watched?: number[];
}

interface Parts {
  teacher?: StoredTeacher;
  lessons?: Lesson[];
  schedules?: ClassScheduleRecord[];
}

function joined(
  row: ClassRow,
  { teacher, lessons, schedules }: Parts,
  { topicTags, language }: JoinContext,
): JoinedClass {
  const tag = topicTags.find(({ id }) => id === row.classes_topic_id);
  return {
    ...row,
    ...(teacher && {
      teacher,
      teacherName: `${(teacher.first_name ?? '').trim()} ${(teacher.last_name ?? '').trim()}`,
    }),
    ...(tag && { topicName: getTopicTitle(language, tag) }),
    ...(lessons && { session: lessons[0], sessions: lessons }),
    ...(schedules && { schedules }),
  };
}

/** Completes stored classes with their stored instructors, lessons and bookable dates. */
export async function joinClasses(rows: ClassRow[], context: JoinContext): Promise<JoinedClass[]> {
  const ids = rows.map(({ id }) => id);
  const [teachers, lessons, positions, schedules] = await Promise.all([
    Database.getTeachersInfoByIds(teacherIdsOf(rows)),
    Database.getClassSessionsInfoByClassIds(ids),
    context.watched?.length ? Database.getClassPositionInfoIds(context.watched) : [],
    Database.getSchedulesInfo(ids),
  ]);
  const teacherById = new Map(teachers.map((teacher) => [teacher.id, teacher]));
  const lessonsByClass = groupedBy(withPositions(lessons, positions), (lesson) => lesson.class_id);
  const schedulesByClass = groupedBy(schedules, (schedule) => schedule.class_id);
  return rows.map((row) =>
    joined(
      row,
      {
        teacher: row.classes_teacher_id === null ? undefined : teacherById.get(row.classes_teacher_id),
        lessons: lessonsByClass.get(row.id),
        schedules: schedulesByClass.get(row.id),
      },
      context,
    ),
  );
}

export const teacherIdsOf = (rows: { classes_teacher_id: number | null }[]): number[] => [
  ...new Set(rows.flatMap((row) => row.classes_teacher_id ?? [])),
];

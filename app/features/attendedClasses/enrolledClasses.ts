import { dayjs } from '../../core/helpers/dates';
import { firstOfEach, groupedBy } from '../../core/helpers/groups';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import type { DatedId } from '../../data/database/records';
import { withPositions } from '../classCatalogue/joinClasses';
import { fetchClassMissingIds, refreshTeachers } from '../classCatalogue/missingRecords';
import { allEnrolments, byNewest } from './enrolments';
import type { EnrolmentRecord, Enrolments, ScheduleSessionRow } from './records';

/** The user's classes as they are shown: dates by their group, on-demand classes as lists. */
export interface MyClassesView {
  active?: Record<number, ScheduleSessionRow[]>;
  past?: Record<number, ScheduleSessionRow[]>;
  ondemand?: ScheduleSessionRow[];
  watching?: ScheduleSessionRow[];
}

const classIds = (enrolments: EnrolmentRecord[]) => enrolments.map(({ class_id }) => class_id);
const groupIds = (enrolments: EnrolmentRecord[]) => enrolments.map((enrolment) => enrolment.classes_schedule_id);

/** Rows by their group; the groups come in the order of their ids. */
export const groupBy = <T extends { classes_schedule_id: number | null }>(rows: T[]): Record<number, T[]> =>
  Object.fromEntries(groupedBy(rows, (row) => row.classes_schedule_id ?? 0));

/** Fetches the classes and instructors of enrolments that the app lacks or that have changed. */
export async function refreshEnrolled(enrolments: EnrolmentRecord[], token: string) {
  const ids = [...new Set(classIds(enrolments))];
  await fetchClassMissingIds(ids, await Database.getClassByIdsAndMdate(ids, enrolments, 'MyClasses'), token);
  const teachers = enrolments.flatMap(({ classes_teacher_id: id, teacher_mdate: mdate }): DatedId[] =>
    id === null ? [] : [{ id, mdate }],
  );
  await refreshTeachers([...new Set(teachers.map(({ id }) => id))], teachers, token);
}

async function lessonsOf(ids: number[], watched: number[]) {
  const [lessons, positions] = await Promise.all([
    Database.getClassSessionsInfoByClassIds(ids),
    Database.getClassPositionInfoIds(watched),
  ]);
  return groupedBy(withPositions(lessons, positions), (lesson) => lesson.class_id);
}

/** The dates of live and private classes, each with its lesson. */
export async function liveRows(enrolments: EnrolmentRecord[]): Promise<ScheduleSessionRow[]> {
  const rows = await Database.getClassSchedulesInfoByClassIds(classIds(enrolments), groupIds(enrolments));
  const lessons = await lessonsOf(classIds(enrolments), []);
  return rows
    .filter((row) => row.schedule_id !== null)
    .map((row) => {
      const sessions = lessons.get(row.id) ?? [];
      return { ...row, sessions, session: sessions.find(({ id }) => id === row.class_session_id) };
    });
}

/** On-demand classes, one row for each enrolment. */
export async function onDemandRows(enrolments: EnrolmentRecord[]): Promise<ScheduleSessionRow[]> {
  const rows = await Database.getOnDemandClassSchedulesInfoByClassIds(classIds(enrolments), groupIds(enrolments));
  const lessons = await lessonsOf(classIds(enrolments), classIds(enrolments));
  const enrolled = rows.filter((row) => row.schedule_id !== null);
  return firstOfEach(enrolled, (row) => row.classes_schedule_id).map((row) => ({
    ...row,
    sessions: lessons.get(row.id) ?? [],
  }));
}

const enrolmentOf = (enrolments: EnrolmentRecord[], row: ScheduleSessionRow) =>
  enrolments.find(
    (enrolment) => enrolment.class_id === row.id && enrolment.classes_schedule_id === row.classes_schedule_id,
  );

async function readMyClasses(enrolments: Enrolments): Promise<MyClassesView> {
  const { active = [], past = [], ondemand = [], watching = [] } = enrolments;
  const [activeRows, pastRows, onDemand, watched] = await Promise.all([
    liveRows(active),
    liveRows(past),
    onDemandRows(ondemand),
    onDemandRows(watching),
  ]);
  const pastWithEnrolment = pastRows.map((row) => {
    const enrolment = enrolmentOf(past, row);
    const { classes_registrations_id, purchased_date, cdate } = enrolment ?? {};
    return { ...row, classes_registrations_id, purchased_date, classes_registration_cdate: cdate };
  });
  const onDemandWithEnrolment = onDemand.map((row) => {
    const { classes_registrations_id, purchased_date, reviewFlag } = enrolmentOf(ondemand, row) ?? {};
    return { ...row, classes_registrations_id, purchased_date, reviewFlag };
  });
  return {
    active: groupBy(activeRows),
    past: groupBy(pastWithEnrolment),
    ondemand: onDemandWithEnrolment.sort(byNewest),
    watching: watched.sort((a, b) => dayjs(b.mdate).unix() - dayjs(a.mdate).unix()),
  };
}

function isWhole({ active = {}, past = {}, ondemand = [], watching = [] }: MyClassesView, all: EnrolmentRecord[]) {
  const rows = [...Object.values(active).flat(), ...Object.values(past).flat(), ...ondemand, ...watching];
  const found = new Set(rows.map(({ id }) => id));
  return all.every(({ class_id }) => found.has(class_id));
}

/**
 * The user's classes from the stored content, brought up to date first.
 *
 * @param onStored gets them as they are stored, unless one is missing: the server may take its time
 */
export const fetchMyClasses =
  (enrolments: Enrolments, onStored?: (view: MyClassesView) => void): AppThunk<Promise<MyClassesView>> =>
  async (_, getState) => {
    const all = allEnrolments(enrolments);
    if (all.length === 0) return {};
    if (onStored) {
      const stored = await readMyClasses(enrolments);
      if (isWhole(stored, all)) onStored(stored);
    }
    await refreshEnrolled(all, signedIn(getState()).token);
    return readMyClasses(enrolments);
  };

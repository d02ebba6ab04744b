import { ON_DEMAND } from '../../config/constants';
import { dayjs } from '../../core/helpers/dates';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import type { ClassRecord } from '../../data/database/records';
import { Http } from '../../data/http';
import { liveRows, onDemandRows, refreshClasses, type ScheduleSessionRow } from './enrolledClasses';
import type { EnrolmentRecord, Enrolments } from './records';

/** What the page of an enrolled class opens with. */
export type OpenClassResult =
  | { message: 'FAILED' }
  | {
      message: 'SUCCESS';
      /** The class with its current date. */
      classObj: ScheduleSessionRow;
      scheduleSessions: ScheduleSessionRow[];
      myClassObj: EnrolmentRecord;
    };

const FAILED: OpenClassResult = { message: 'FAILED' };

type Dated = Pick<ScheduleSessionRow, 'utc_date_time'>;

/** A lesson counts as current until so many hours after its start. */
const LESSON_HOURS = 2;

export const isOver = ({ utc_date_time }: Dated): boolean =>
  !dayjs.utc(utc_date_time).add(LESSON_HOURS, 'hour').isAfter(dayjs());

/** The first date that is not over yet, else the first. */
export const currentRow = <T extends Dated>(rows: T[]): T | undefined => rows.find((row) => !isOver(row)) ?? rows[0];

const enrolmentsIn = ({ active = [], past = [], ondemand = [] }: Enrolments) => [...active, ...past, ...ondemand];

/** What the page of an enrolled class needs, read from the stored content once that is up to date. */
export async function openEnrolment(enrolment: EnrolmentRecord | undefined, onDemand: boolean, token: string) {
  if (!enrolment) return FAILED;
  await refreshClasses([enrolment], token);
  const rows = await (onDemand ? onDemandRows([enrolment]) : liveRows([enrolment]));
  const classObj = onDemand ? rows[0] : currentRow(rows);
  if (!classObj) return FAILED;
  return { message: 'SUCCESS', classObj, scheduleSessions: rows, myClassObj: enrolment } as const;
}

/** @param groupId the schedule group; without one the first enrolment in the class counts */
const findEnrolment = (enrolments: Enrolments, classId: number, groupId?: number | null) =>
  enrolmentsIn(enrolments).find(
    (enrolment) => enrolment.class_id === classId && (!groupId || enrolment.classes_schedule_id === groupId),
  );

/** What tells whether and how the user holds a class: its own record, or the one that the explore tab shows. */
type HeldClass = Pick<ClassRecord, 'id' | 'type' | 'mdate' | 'classes_teacher_id' | 'schedules'>;

const openHeldClass =
  (
    record: HeldClass | undefined,
    enrolments: Enrolments,
    groupId?: number | null,
  ): AppThunk<Promise<OpenClassResult>> =>
  async (_, getState) => {
    if (!record) return FAILED;
    const { token } = signedIn(getState());
    if (record.type !== ON_DEMAND) return openEnrolment(findEnrolment(enrolments, record.id, groupId), false, token);
    const [schedule] = record.schedules ?? [];
    if (!schedule?.purchasesBool) return FAILED;
    const { classes_schedule_id } = schedule;
    // an enrolment of a moment ago may not be in the list yet
    const { id: class_id, mdate, classes_teacher_id } = record;
    const unlisted = { class_id, classes_schedule_id, mdate, classes_teacher_id } as EnrolmentRecord;
    return openEnrolment(findEnrolment(enrolments, class_id, classes_schedule_id) ?? unlisted, true, token);
  };

/** Finds what is needed to open a class that the user has enrolled in, by the server's present record of it. */
export const getMyclassDetails =
  (enrolments: Enrolments, classId: number, groupId?: number | null): AppThunk<Promise<OpenClassResult>> =>
  async (dispatch, getState) => {
    const { token } = signedIn(getState());
    const reply = await Http.get<{ data?: ClassRecord[] }>('classes', { ids: classId }, { token });
    return dispatch(openHeldClass(reply.ok ? reply.data.data?.[0] : undefined, enrolments, groupId));
  };

/** The same by what the explore tab shows of the class, without asking the server for it. */
export const exploreMyClassDetailsNav = (
  enrolments: Enrolments,
  groupId: number | null | undefined,
  shown: HeldClass | undefined,
) => openHeldClass(shown, enrolments, groupId);

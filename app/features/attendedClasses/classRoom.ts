import { ON_DEMAND } from '../../config/constants';
import { navigate, notePlace } from '../../core/navigation/service';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { inData, list } from '../../data/answers/readers';
import { type ClassRecord, classRecord } from '../../data/database/records';
import { Http } from '../../data/http';
import { atMost } from '../../platform/inTime';
import { currentRow } from '../classCatalogue/lessonDates';
import type { JoinedClass } from '../classCatalogue/records';
import { openClassesTab } from '../classEnrolment/openClassesTab';
import { liveRows, onDemandRows, refreshEnrolled } from './enrolledClasses';
import type { EnrolmentRecord, Enrolments, ScheduleSessionRow } from './records';

/** The parameters of the page of a booked class. */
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

const enrolmentsIn = ({ active = [], past = [], ondemand = [] }: Enrolments) => [...active, ...past, ...ondemand];

async function storedPage(enrolment: EnrolmentRecord, onDemand: boolean): Promise<OpenClassResult> {
  const rows = await (onDemand ? onDemandRows([enrolment]) : liveRows([enrolment]));
  const classObj = onDemand ? rows[0] : currentRow(rows);
  return classObj ? { message: 'SUCCESS', classObj, scheduleSessions: rows, myClassObj: enrolment } : FAILED;
}

/** The longest wait for changes of a class that is stored. */
const PATIENCE = 5000;

/** The content for the page of a booked class, after it has been brought up to date. */
export async function enrolledPage(enrolment: EnrolmentRecord | undefined, onDemand: boolean, token: string) {
  if (!enrolment) return FAILED;
  const refreshed = refreshEnrolled([enrolment], token);
  await atMost(PATIENCE, refreshed);
  const stored = await storedPage(enrolment, onDemand);
  if (stored.message === 'SUCCESS') return stored;
  await refreshed;
  return storedPage(enrolment, onDemand);
}

/** @param groupId the schedule group; without one the first enrolment in the class counts */
const findEnrolment = (enrolments: Enrolments, classId: number, groupId?: number | null) =>
  enrolmentsIn(enrolments).find(
    (enrolment) => enrolment.class_id === classId && (!groupId || enrolment.classes_schedule_id === groupId),
  );

/** What tells whether and how the user holds a class: its own record, or the one that the explore tab shows. */
type ClassWithDates = Pick<ClassRecord, 'id' | 'type' | 'mdate' | 'classes_teacher_id' | 'schedules'>;

const findHeldClass =
  (
    record: ClassWithDates | undefined,
    enrolments: Enrolments,
    groupId?: number | null,
  ): AppThunk<Promise<OpenClassResult>> =>
  async (_, getState) => {
    if (!record) return FAILED;
    const { token } = signedIn(getState());
    if (record.type !== ON_DEMAND) return enrolledPage(findEnrolment(enrolments, record.id, groupId), false, token);
    const [schedule] = record.schedules ?? [];
    if (!schedule?.purchasesBool) return FAILED;
    const { classes_schedule_id } = schedule;
    // an enrolment of a moment ago may not be in the list yet
    const { id: class_id, mdate, classes_teacher_id } = record;
    const unlisted = { class_id, classes_schedule_id, mdate, classes_teacher_id } as EnrolmentRecord;
    return enrolledPage(findEnrolment(enrolments, class_id, classes_schedule_id) ?? unlisted, true, token);
  };

/** Finds what is needed to open a booked class, by the record that the server has now. */
export const getMyclassDetails =
  (enrolments: Enrolments, classId: number, groupId?: number | null): AppThunk<Promise<OpenClassResult>> =>
  async (dispatch, getState) => {
    const { token } = signedIn(getState());
    const asked = Http.get('classes', { ids: classId }, { token, reads: inData(list(classRecord)) });
    const reply = await atMost(PATIENCE, asked);
    if (reply?.ok) return dispatch(findHeldClass(reply.data[0], enrolments, groupId));
    const listed = findEnrolment(enrolments, classId, groupId);
    return listed ? storedPage(listed, Boolean(enrolments.ondemand?.includes(listed))) : FAILED;
  };

/** The same for a class that the user surely holds. After an enrolment the server's lists may not name it yet. */
export const findSureEnrolment =
  ({ id, type }: Pick<ClassRecord, 'id' | 'type'>, groupId = 0): AppThunk<Promise<OpenClassResult>> =>
  (_, getState) => {
    const listed = findEnrolment(getState().learn.myClassesObj, id, groupId);
    const onDemand = type === ON_DEMAND;
    if (listed) return enrolledPage(listed, onDemand, signedIn(getState()).token);
    return storedPage({ class_id: id, classes_schedule_id: groupId } as EnrolmentRecord, onDemand);
  };

/** The same by what the explore tab shows of the class, without asking the server for it. */
export const exploreMyClassDetailsNav = (
  enrolments: Enrolments,
  groupId: number | null | undefined,
  shown: ClassWithDates | undefined,
) => findHeldClass(shown, enrolments, groupId);

/** The screen that opens the page, for its way back. */
type Origin =
  { isExploreEnrolledClasses: true } | { isActiveClasses: true; parent?: 'reschedule' } | { isFromDetail: true };

/**
 * Opens the page of a booked class; the list of all if the enrolment was not found.
 *
 * @param open how to open it, if not on top of the present page
 */
export const openClassRoom =
  (found: OpenClassResult | undefined, origin?: Origin, open: typeof navigate = navigate): AppThunk =>
  (dispatch) => {
    if (found?.message !== 'SUCCESS') return dispatch(openClassesTab('MyClasses'));
    const { classObj, scheduleSessions, myClassObj } = found;
    open('MyClassDetails', { class: classObj, scheduleSessions, myClassObj, ...origin });
  };

/** Where a live class can be watched again, also by those who have enrolled in it anew. */
const recordedGroup = ({ past = [] }: Enrolments, classId: number) =>
  past.find(({ class_id, zoom_data = [] }) => class_id === classId && zoom_data.some(({ displayBool }) => displayBool))
    ?.classes_schedule_id;

/** From a card that shows an enrolled class. */
export const goToClassRoom =
  (classObj: JoinedClass): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isStillHere = notePlace();
    const { myClassesObj } = getState().learn;
    const groupId = classObj.classes_schedule_id ?? recordedGroup(myClassesObj, classObj.id);
    const found = await dispatch(exploreMyClassDetailsNav(myClassesObj, groupId, classObj));
    if (isStillHere()) dispatch(openClassRoom(found, { isExploreEnrolledClasses: true }));
  };

/** At the date to which an enrolment has moved. */
export const goToMovedClass =
  (
    moved: Pick<ClassRecord, 'id' | 'type'> & { classes_schedule_id: number },
    parent?: 'reschedule',
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isStillHere = notePlace();
    const found = await dispatch(findSureEnrolment(moved, moved.classes_schedule_id));
    if (isStillHere()) dispatch(openClassRoom(found, { isActiveClasses: true, parent }));
  };

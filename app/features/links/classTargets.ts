import { ON_DEMAND } from '../../config/constants';
import { navigate } from '../../core/navigation/service';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import { atMost } from '../../platform/inTime';
import { getMyclassDetails, openClassRoom } from '../attendedClasses/classRoom';
import { myClasses } from '../attendedClasses/enrolments';
import type { EnrolmentRecord, Enrolments } from '../attendedClasses/records';
import { deepLinkData } from '../children/kidsActions';
import { canReschedule } from '../classCatalogue/explore';
import { loadClasses } from '../classCatalogue/loadClasses';
import { fetchClassMissingIds } from '../classCatalogue/missingRecords';
import type { JoinedClass } from '../classCatalogue/records';
import { openClassesTab } from '../classEnrolment/openClassesTab';
import { idsAfter, type Opening, type Way } from './target';

type Lookup = AppThunk<Promise<Way | undefined>>;

/** The page of a class; the classes' tab when there is no such class. */
export const navigateDeeplinkToClassDetails =
  (id: number | undefined): Lookup =>
  async (dispatch) => {
    const [found] = await dispatch(loadClasses(id ? [id] : []));
    if (!found) return openClassesTab('ExploreClasses');
    return (go) => {
      go(deepLinkData('redirect_classes_details', found, null, null));
      navigate('ClassDetails', { class: found });
    };
  };

/** Promotes a class, also one that is in no list. When there is no such class nothing happens. */
export const navigateToClassDefault =
  (id: number, campaign: string): Lookup =>
  async (dispatch, getState) => {
    const [listed] = await fetchClassMissingIds([id], [], signedIn(getState()).token);
    const [found] = await dispatch(loadClasses([id], 'events_class_default'));
    if (!found) return undefined;
    const classSchedules = await Database.getClassSchedulesInfo(id, found.type === ON_DEMAND);
    const params = { class: { ...found, classSchedules }, teacher_status: listed?.teacher_status || 1, type: campaign };
    return () => navigate('DefaultClassPopup', params);
  };

/** So long the server may take. After that the page opens with what is stored. */
const PATIENCE = 5000;

/** The user's enrolments: from the server if it answers, else as they are stored. */
const latestEnrolments = (): AppThunk<Promise<Enrolments>> => async (dispatch, getState) =>
  (await atMost(PATIENCE, dispatch(myClasses(getState().language.language)))) ?? getState().learn.myClassesObj;

interface HeldClassId {
  classId: number | undefined;
  /** Without it any enrolment in the class will do. */
  groupId?: number;
}

/**
 * The page of a class that the user has enrolled in; the list of all when there is none.
 *
 * @param page what the page of the class goes on with
 */
const heldClass =
  (page: string, wanted: (enrolments: Enrolments) => HeldClassId | undefined): Lookup =>
  async (dispatch) => {
    const enrolments = await dispatch(latestEnrolments());
    const { classId, groupId } = wanted(enrolments) ?? {};
    const found = classId ? await dispatch(getMyclassDetails(enrolments, classId, groupId)) : undefined;
    return (go) => {
      if (found?.message === 'SUCCESS') {
        const { classObj, scheduleSessions } = found;
        go(deepLinkData(page, { class: classObj, scheduleSessions, myClassId: classObj.id }, null, null));
      }
      go(openClassRoom(found));
    };
  };

export const navigateToMyclassDetails = (classId: number | undefined) =>
  heldClass('redirect_myclasses_details', () => ({ classId }));

const byRegistration = (enrolments: EnrolmentRecord[], id: number | undefined) =>
  enrolments.find(({ classes_registrations_id }) => classes_registrations_id === id);

export function openEnrolment(registrationId: number | undefined) {
  const wanted = ({ active = [], past = [], ondemand = [] }: Enrolments) => {
    const enrolment = byRegistration([...active, ...past, ...ondemand], registrationId);
    return enrolment && { classId: enrolment.class_id, groupId: enrolment.classes_schedule_id };
  };
  return heldClass('redirect_myclasses_details', wanted);
}

/** @param path "/classes/chat/12/1203": class and group */
export function navToChat(path: unknown, kind: 'chat' | '1on1') {
  const [classId, groupId] = idsAfter(`classes/${kind}/`, path);
  return heldClass(kind === 'chat' ? 'redirect_chat' : 'redirect_instructor', () => ({ classId, groupId }));
}

/** The enrolled class as the explore tab needs it to offer another date; nothing when no other date has room. */
const movableClass =
  (classId: number, registrationId: number | undefined): AppThunk<Promise<JoinedClass | undefined>> =>
  async (dispatch, getState) => {
    const [found] = await dispatch(loadClasses([classId]));
    const { active = [], past = [] } = (await dispatch(myClasses(getState().language.language))) ?? {};
    const enrolment = byRegistration([...active, ...past], registrationId);
    if (!found || !enrolment) return undefined;
    const { classes_schedule_id, classes_registrations_id: classes_registration_id } = enrolment;
    const utc_date_time = found.schedules?.find(
      (row) => row.classes_schedule_id === classes_schedule_id,
    )?.utc_date_time;
    const held = { ...found, classes_schedule_id, classes_registration_id, utc_date_time };
    return canReschedule(held) ? { ...held, isShowRescheduleView: true } : undefined;
  };

/**
 * The explore tab, which then offers another date.
 *
 * @param path "/classes/reschedule/12/77": class and enrolment
 */
export const navToReschedule =
  (path: unknown, { waitInCatalogue }: Opening): Lookup =>
  async (dispatch) => {
    waitInCatalogue();
    const [classId, registrationId] = idsAfter('classes/reschedule/', path);
    const movable = classId && (await dispatch(movableClass(classId, registrationId)));
    return movable ? (go) => go(deepLinkData('redirect_reschedule', movable, null, null)) : undefined;
  };

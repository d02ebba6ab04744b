import { firstOfEach } from '../../../../core/helpers/groups';
import { notePlace } from '../../../../core/navigation/service';
import { signedIn } from '../../../../core/store/session';
import type { AppThunk } from '../../../../core/store/types';
import { inData, wholeList } from '../../../../data/answers/readers';
import { Database } from '../../../../data/database';
import { Http } from '../../../../data/http';
import type { Page } from '../../../../widgets/lists/pager';
import { enrolledPage, openClassRoom } from '../../../attendedClasses/classRoom';
import { byNewest } from '../../../attendedClasses/enrolments';
import type { EnrolmentRecord } from '../../../attendedClasses/records';
import { type ClassReviewRecord, classReviewRecord } from '../../../classEnrolment/reviews';
import { ofType } from '../../cardRules';
import { navigateToChat } from '../../learnActions';
import { fetchClassMissingIds } from '../../missingRecords';
import type { Expert, TeacherEntry } from '../../records';
import { getTeacher } from '../../requests';
import type { ClassGroup } from '../classGroups';

const ROW_LENGTH = 10;

/** The rows of a profile. A private class shows once, with its next date. */
export function profileRows(groups: ClassGroup[]) {
  return {
    upcoming: ofType(groups, 'live').slice(0, ROW_LENGTH),
    onDemand: ofType(groups, 'on-demand').slice(0, ROW_LENGTH),
    privateCoaching: firstOfEach(ofType(groups, 'private'), ({ id }) => id).slice(0, ROW_LENGTH),
  };
}

/** Some of a list by chance; a list that is not longer stays as it is. */
export function someOf<T>(list: T[], count: number): T[] {
  if (list.length <= count) return list;
  const left = [...list];
  return Array.from({ length: count }, () => left.splice(Math.floor(Math.random() * left.length), 1)[0] as T);
}

const OTHER_TEACHERS = 5;

export const fetchOtherTeachers =
  (teacherId: number): AppThunk<Promise<Expert[]>> =>
  async (_, getState) => {
    const teachers: TeacherEntry[] = getState().learn.lmsObj.teachers ?? [];
    const ids = teachers.map(({ id }) => id);
    return someOf(await Database.getAllTeachersExceptId(teacherId, ids), OTHER_TEACHERS);
  };

/** How many classes an instructor has completed by now, if that has changed. */
export const refreshCompletedCount =
  ({ id, completed_classes_count: known = 0 }: Expert): AppThunk<Promise<number>> =>
  async (dispatch) => {
    const teachers = await dispatch(getTeacher(id));
    const count = teachers?.[0]?.completed_classes_count ?? known;
    if (teachers && count !== known) await Database.insertTeachers(teachers);
    return count;
  };

/** The user's newest enrolment in a class of an instructor, which may be over. */
export const findEnrolmentWith =
  (teacherId: number): AppThunk<Promise<EnrolmentRecord | undefined>> =>
  async (_, getState) => {
    const { active = [], past = [] } = getState().learn.myClassesObj;
    const enrolments = [...active, ...past];
    const ids = [...new Set(enrolments.map(({ class_id }) => class_id))];
    await fetchClassMissingIds(ids, await Database.getClassByIds(ids), signedIn(getState()).token);
    const classes = await Database.getClassesInfoByIds(ids);
    const taught = new Set(classes.filter((row) => row.classes_teacher_id === teacherId).map(({ id }) => id));
    return enrolments.filter(({ class_id }) => taught.has(class_id)).sort(byNewest)[0];
  };

/** Opens an enrolled class where the instructor can be asked. */
export const openExpertChat =
  (enrolment: EnrolmentRecord): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isStillHere = notePlace();
    const { ondemand = [] } = getState().learn.myClassesObj;
    const isOnDemand = ondemand.some(({ class_id }) => class_id === enrolment.class_id);
    const found = await enrolledPage(enrolment, isOnDemand, signedIn(getState()).token);
    if (found.message === 'FAILED' || !isStillHere()) return;
    dispatch(navigateToChat(true));
    dispatch(openClassRoom(found));
  };

export const REVIEWS_PAGE = 10;

export const fetchTeacherReviews =
  (teacherId: number, offset: number): AppThunk<Promise<Page<ClassReviewRecord> | undefined>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const query = { lang: getState().language.language, offset, limit: REVIEWS_PAGE };
    const path = `classes/teachers/${teacherId}/reviews`;
    const reply = await Http.get(path, query, { token, reads: inData(wholeList(classReviewRecord)) });
    return reply.ok && reply.status === 200 ? { rows: reply.data, received: reply.data.length } : undefined;
  };

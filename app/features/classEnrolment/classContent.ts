import { ON_DEMAND } from '../../config/constants';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import type { ClassScheduleRecord } from '../../data/database/records';
import { joinClasses, teacherIdsOf } from '../classCatalogue/joinClasses';
import { fetchClassMissingIds, fetchTeacherMissingIds } from '../classCatalogue/missingRecords';
import type { Enrolments, JoinedClass, Lesson } from '../classCatalogue/records';

/** A class with what its page shows of it. */
export interface ClassContent {
  classObj: JoinedClass;
  schedules: ClassScheduleRecord[];
  sessions: Lesson[];
}

/** What a list has handed over with the class. */
export const contentOf = (classObj: JoinedClass): ClassContent => ({
  classObj,
  schedules: classObj.schedules ?? [],
  sessions: classObj.sessions ?? [],
});

/** The app's own record of a class that the server's search has found; without a public one the found one stays. */
const storedClass =
  (found: JoinedClass): AppThunk<Promise<JoinedClass>> =>
  async (_, getState) => {
    const { learn, language } = getState();
    const { token } = signedIn(getState());
    await fetchClassMissingIds([found.id], await Database.getClassByIds([found.id]), token);
    const rows = await Database.getClassesInfoByIds([found.id]);
    const teacherIds = teacherIdsOf(rows);
    await fetchTeacherMissingIds(teacherIds, await Database.getTeachersByIds(teacherIds), token);
    const [joined] = await joinClasses(rows, { topicTags: learn.topicTags, language: language.language });
    return joined ?? found;
  };

/** Dates and lessons as they are stored now: a list may have held its record for hours, and since an enrolment. */
export const loadContent =
  (opened: JoinedClass, isSearchResult: boolean): AppThunk<Promise<ClassContent>> =>
  async (dispatch) => {
    const classObj = isSearchResult ? await dispatch(storedClass(opened)) : opened;
    const [schedules, sessions] = await Promise.all([
      Database.getClassSchedulesInfo(classObj.id, classObj.type === ON_DEMAND),
      Database.getClassSessionsInfoByClassIds([classObj.id]),
    ]);
    const isStored = sessions.length > 0;
    return isStored ? { classObj, schedules, sessions } : contentOf(classObj);
  };

/** Whether the user has enrolled in an on-demand class; the stored dates learn of it later than the list. */
export const isHeld = ({ classObj, schedules }: ClassContent, { ondemand = [], watching = [] }: Enrolments): boolean =>
  classObj.type === ON_DEMAND &&
  (schedules[0]?.purchasesBool === 1 || [...ondemand, ...watching].some(({ class_id }) => class_id === classObj.id));

import { navigate } from '../../core/navigation/service';
import type { AppThunk } from '../../core/store/types';
import { myClasses } from './enrolments';
import { exploreMyClassDetailsNav, getMyclassDetails, type OpenClassResult } from './openClass';
import type { JoinedClass } from './records';

/** Opens the page of an enrolled class, or the list of all when the enrolment is not found. */
function openEnrolled(found: OpenClassResult, origin: { isExploreEnrolledClasses: true } | { isActiveClasses: true }) {
  if (found.message === 'FAILED') return navigate('MyClasses');
  const { classObj, scheduleSessions, myClassObj } = found;
  navigate('MyClassDetails', { class: classObj, scheduleSessions, myClassObj, ...origin });
}

/** From a card that shows an enrolled class. */
export const goToClassRoom =
  (classObj: JoinedClass): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { myClassesObj } = getState().learn;
    const found = await dispatch(exploreMyClassDetailsNav(myClassesObj, classObj.classes_schedule_id, classObj));
    openEnrolled(found, { isExploreEnrolledClasses: true });
  };

/** Once an enrolment has moved to another date. Without an answer nothing opens. */
export const goToRescheduledClass =
  (classId: number, groupId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const enrolments = await dispatch(myClasses(getState().language.language));
    if (!enrolments) return;
    openEnrolled(await dispatch(getMyclassDetails(enrolments, classId, groupId)), { isActiveClasses: true });
  };

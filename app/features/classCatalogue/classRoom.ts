import { navigate } from '../../core/navigation/service';
import type { AppThunk } from '../../core/store/types';
import { openClassesTab } from '../classEnrolment/openClassesTab';
import { myClasses } from './enrolments';
import { exploreMyClassDetailsNav, getMyclassDetails, type OpenClassResult } from './openClass';
import type { JoinedClass } from './records';

/** Who opens the page, for its way back. */
type Origin =
  { isExploreEnrolledClasses: true } | { isActiveClasses: true; parent?: 'reschedule' } | { isFromDetail: true };

/** Opens the page of an enrolled class; the list of all when the enrolment was not found. */
export const openClassRoom =
  (found: OpenClassResult | undefined, origin?: Origin): AppThunk =>
  (dispatch) => {
    if (found?.message !== 'SUCCESS') return dispatch(openClassesTab('MyClasses'));
    const { classObj, scheduleSessions, myClassObj } = found;
    navigate('MyClassDetails', { class: classObj, scheduleSessions, myClassObj, ...origin });
  };

/** From a card that shows an enrolled class. */
export const goToClassRoom =
  (classObj: JoinedClass): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { myClassesObj } = getState().learn;
    const found = await dispatch(exploreMyClassDetailsNav(myClassesObj, classObj.classes_schedule_id, classObj));
    dispatch(openClassRoom(found, { isExploreEnrolledClasses: true }));
  };

/**
 * At the date to which an enrolment has moved.
 *
 * @returns false when the enrolments cannot be had: then nothing opens
 */
export const goToMovedClass =
  (
    { id, classes_schedule_id }: { id: number; classes_schedule_id: number },
    parent?: 'reschedule',
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const enrolments = await dispatch(myClasses(getState().language.language));
    if (!enrolments) return false;
    const found = await dispatch(getMyclassDetails(enrolments, id, classes_schedule_id));
    dispatch(openClassRoom(found, { isActiveClasses: true, parent }));
    return true;
  };

import { ON_DEMAND } from '../../config/constants';
import { pushScreen, replaceBy } from '../../core/navigation/service';
import type { AppThunk } from '../../core/store/types';
import type { ClassFields, ClassScheduleRecord } from '../../data/database/records';
import { findSureEnrolment, openClassRoom } from '../attendedClasses/classRoom';
import type { ShownTeacher } from '../classCatalogue/cardRules';
import { showSharePopup } from '../classCatalogue/learnActions';
import type { Lesson } from '../classCatalogue/records';
import { type ClassContent, isHeld } from './classContent';

/** What the confirmation of an enrolment opens with. */
export interface PurchaseParams {
  class: ClassFields & { teacher?: ShownTeacher };
  /** The lessons that are booked together, or an on-demand class's only date; empty without any. */
  sessions: ClassScheduleRecord[] | '';
  classSessions: Lesson[];
  onDemad: boolean;
}

/** Asks to confirm an enrolment. */
export const openPurchase = (classObj: PurchaseParams['class'], classSessions: Lesson[], rows: ClassScheduleRecord[]) =>
  pushScreen('PurchaseCardAndroid', {
    class: classObj,
    sessions: rows.length > 0 ? rows : '',
    classSessions,
    onDemad: classObj.type === ON_DEMAND,
  });

/**
 * Leads on from the page of an on-demand class: to the enrolment, or to the lessons of a class that the user holds.
 *
 * @param isWanted tells, once all is known, whether the user is still there
 */
export const getStarted =
  (content: ClassContent, isWanted: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { myClassesObj } = getState().learn;
    const isHeldAlready = isHeld(content, myClassesObj);
    const groupId = content.schedules[0]?.classes_schedule_id;
    const found = isHeldAlready && (await dispatch(findSureEnrolment(content.classObj, groupId)));
    if (!isWanted()) return;
    if (found) dispatch(openClassRoom(found, { isFromDetail: true }));
    else openPurchase(content.classObj, content.sessions, content.schedules);
  };

/** Leads on from a new enrolment to the class, which then offers to tell friends of it. */
export const openNewClass =
  (
    classObj: Pick<ClassFields, 'id' | 'type'>,
    groupId: number | undefined,
    isWanted: () => boolean,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const found = await dispatch(findSureEnrolment(classObj, groupId));
    if (!isWanted()) return;
    if (found.message === 'SUCCESS') dispatch(showSharePopup(true));
    dispatch(openClassRoom(found, { isActiveClasses: true }, replaceBy)); // back must not lead to what is done
  };

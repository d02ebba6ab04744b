import { ON_DEMAND } from '../../config/constants';
import { pushScreen, replaceBy } from '../../core/navigation/service';
import type { AppThunk } from '../../core/store/types';
import type { ClassFields, ClassScheduleRecord } from '../../data/database/records';
import { findSureEnrolment, openClassRoom } from '../attendedClasses/classRoom';
import type { ShownTeacher } from '../classCatalogue/cardRules';
import { showSharePopup } from '../classCatalogue/learnActions';
import type { Lesson } from '../classCatalogue/records';
import { type ClassContent, isHeld } from './classContent';

/** The parameters of the page that confirms an enrolment. */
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
 * The step after the page of an on-demand class: to the enrolment, or to the lessons if the user has booked it.
 *
 * @param isWanted whether the user is still there, once everything is known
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

/** The step after a new enrolment: opens the class, which offers to tell friends about it. */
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
    // going back must not lead to a page that is done
    dispatch(openClassRoom(found, { isActiveClasses: true }, replaceBy));
  };

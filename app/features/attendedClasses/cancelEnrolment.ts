import { strings } from '../../config/strings';
import type { AppThunk, Outcome } from '../../core/store/types';
import { showAlert } from '../../platform/alert';
import { updateMyClassesObj } from '../classCatalogue/learnActions';
import { cancelClassEnrollment } from '../classEnrolment/enrol';
import { myClasses } from './enrolments';

/** Takes an enrolment that has ended off the user's classes: at once, whatever becomes of their refresh. */
export const dropEnrolment =
  (classes_registrations_id: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { myClassesObj, myClassesObjMdate } = getState().learn;
    const active = myClassesObj.active?.filter((held) => held.classes_registrations_id !== classes_registrations_id);
    dispatch(updateMyClassesObj({ ...myClassesObj, active }, myClassesObjMdate));
    await dispatch(myClasses(getState().language.language));
  };

export const cancelEnrolment =
  (classes_registrations_id: number): AppThunk<Promise<Outcome>> =>
  async (dispatch) => {
    const outcome = await dispatch(cancelClassEnrollment({ classes_registrations_id }));
    if (outcome === 'SUCCESS') await dispatch(dropEnrolment(classes_registrations_id));
    return outcome;
  };

/** Asks before an enrolment is given up. */
export const confirmCancelling = (onYes: () => void) =>
  showAlert('', strings('cancel_enroll_desc'), [{ text: 'Yes', onPress: onYes }, { text: 'No' }]);

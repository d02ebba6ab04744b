import { strings } from '../../config/strings';
import type { AppThunk, Outcome } from '../../core/store/types';
import { showAlert } from '../../platform/alert';
import { cancelClassEnrollment } from '../classEnrolment/enrol';
import { myClasses } from './enrolments';

/**
 * Cancels an enrolment, or says that it has failed. The list of classes is updated at once, without waiting for a
 * refresh.
 */
export const cancelEnrolment =
  (classes_registrations_id: number): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(cancelClassEnrollment({ classes_registrations_id }));
    if (outcome === 'SUCCESS') dispatch(myClasses(getState().language.language));
    else showAlert('', strings('cancel_class_failed'));
    return outcome;
  };

/** Asks before an enrolment is given up. */
export const confirmCancelling = (onYes: () => void) =>
  showAlert('', strings('cancel_enroll_desc'), [{ text: strings('236'), onPress: onYes }, { text: strings('237') }]);

import type { AppThunk } from '../../core/store/types';
import { cancelClassEnrollment, type Outcome } from '../classes/enrol';
import { myClasses } from '../classes/enrolments';
import { updateMyClassesObj } from '../classes/learnActions';

/** Gives up an enrolment. It leaves the user's classes at once, whatever becomes of their refresh. */
export const cancelEnrolment =
  (classes_registrations_id: number): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(cancelClassEnrollment({ classes_registrations_id }));
    if (outcome === 'FAILED') return outcome;
    const { myClassesObj, myClassesObjMdate } = getState().learn;
    const active = myClassesObj.active?.filter((held) => held.classes_registrations_id !== classes_registrations_id);
    dispatch(updateMyClassesObj({ ...myClassesObj, active }, myClassesObjMdate));
    await dispatch(myClasses(getState().language.language));
    return outcome;
  };

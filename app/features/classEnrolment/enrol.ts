import { report } from '../../core/analytics/report';
import { signedIn } from '../../core/store/session';
import type { AppThunk, Outcome } from '../../core/store/types';
import { Http } from '../../data/http';
import { myClasses } from '../attendedClasses/enrolments';

export interface EnrolmentBody {
  /** The schedule group. */
  schedule_id: number | '';
  profile_id: '';
  /** The device's time. */
  pdate: string;
  amount: '0';
  /** The enrolment that was cancelled for this one. */
  classes_registrations_id?: number;
}

/** The confirmation shows for so long before anything else happens. */
const ANSWER_DELAY = 3000;

/** Enrols the user in a schedule group. */
export const enrollClasses =
  (body: EnrolmentBody, class_id: number | string): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const reply = await Http.post('classes/payment/enroll', body, { token: signedIn(getState()).token });
    const enrolled = reply.ok && (reply.status === 200 || reply.status === 201);
    const unanswered = !reply.ok && !('status' in reply && reply.status < 300);
    if (enrolled) dispatch(myClasses(getState().language.language));
    if (enrolled || unanswered) {
      const name = enrolled ? 'wl_classes_registration_success' : 'wl_classes_registration_fail';
      dispatch(report(name, { class_id }));
    }
    await new Promise((resolve) => setTimeout(resolve, ANSWER_DELAY));
    return enrolled ? 'SUCCESS' : 'FAILED';
  };

/** @param body with `reschedule_bool` the cancellation makes room for another date */
export const cancelClassEnrollment =
  (body: { classes_registrations_id: number; reschedule_bool?: 1 }): AppThunk<Promise<Outcome>> =>
  async (_, getState) => {
    const reply = await Http.put('classes/cancelenrollment', body, { token: signedIn(getState()).token });
    return reply.ok && reply.status === 200 ? 'SUCCESS' : 'FAILED';
  };

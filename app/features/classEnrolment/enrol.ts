import { DATE_FORMAT } from '../../config/constants';
import { report } from '../../core/analytics/report';
import { formatDate } from '../../core/helpers/dates';
import { signedIn } from '../../core/store/session';
import type { AppThunk, Outcome } from '../../core/store/types';
import type { ClassRecord } from '../../data/database/records';
import { isUnheard } from '../../data/failure';
import { Http } from '../../data/http';
import { requestDequeued } from '../../data/outbox/network';
import { keyOf } from '../../data/outbox/records';
import { pause } from '../../platform/inTime';
import { allEnrolments, myClasses, notePlaceEnded, notePlaceTaken } from '../attendedClasses/enrolments';
import type { EnrolmentRecord } from '../attendedClasses/records';
import { fetchClassMissingIds } from '../classCatalogue/missingRecords';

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

/** What the server needs to know of a booking that is made now. */
export const bookingOf = (groupId: number | ''): EnrolmentBody => ({
  schedule_id: groupId,
  profile_id: '',
  pdate: formatDate(new Date(), DATE_FORMAT),
  amount: '0',
});

/** The confirmation is shown for this time before anything else happens. */
const ANSWER_DELAY = 3000;
export const answerDelay = () => pause(ANSWER_DELAY);

/** The user waits already for the answer that did not come. */
const LOOKS_FOR = 8000;

/** Whether the server lists an enrolment; undefined when it does not say. */
const isListed =
  (isMeant: (held: EnrolmentRecord) => boolean): AppThunk<Promise<boolean | undefined>> =>
  async (dispatch, getState) => {
    const enrolments = await dispatch(myClasses(getState().language.language, LOOKS_FOR));
    return enrolments && allEnrolments(enrolments).some(isMeant);
  };

/** Enrols the user in a schedule group. */
export const enrollClasses =
  (body: EnrolmentBody, classObj: Pick<ClassRecord, 'id' | 'type'>): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const { id: class_id } = classObj;
    const { language: lang } = getState().language;
    const isHeld = (held: EnrolmentRecord) => held.classes_schedule_id === body.schedule_id;
    const arrived = () => dispatch(isListed(isHeld));
    const { token } = signedIn(getState());
    const reply = await Http.post('classes/payment/enroll', body, { token, arrived });
    const accepted = reply.ok && (reply.status === 200 || reply.status === 201);
    const unanswered = !reply.ok && !('status' in reply && reply.status < 300);
    // also another phone may have taken the place: then it is refused
    const enrolled = accepted || (!reply.ok && !isUnheard(reply) && (await arrived()) === true);
    if (enrolled && body.schedule_id) dispatch(notePlaceTaken(classObj, body.schedule_id, lang));
    if (accepted) dispatch(myClasses(lang));
    // the date is full or gone: the class's page is to say so
    if (!enrolled && !unanswered) fetchClassMissingIds([class_id], [], signedIn(getState()).token);
    if (enrolled || unanswered) {
      const name = enrolled ? 'wl_classes_registration_success' : 'wl_classes_registration_fail';
      dispatch(report(name, { class_id }));
    }
    await answerDelay();
    return enrolled ? 'SUCCESS' : 'FAILED';
  };

/** Nobody moves any more what is given up. */
const endMoves =
  (registrationId: number): AppThunk =>
  (dispatch, getState) => {
    const key = JSON.stringify(keyOf.enrolment(registrationId));
    const { userId } = signedIn(getState());
    for (const entry of getState().network.actionQueue) {
      if (entry.key === key && entry.user === userId) dispatch(requestDequeued(entry.id));
    }
  };

export const cancelClassEnrollment =
  (body: { classes_registrations_id: number }): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const { classes_registrations_id: id } = body;
    const isMeant = (held: EnrolmentRecord) => held.classes_registrations_id === id;
    // an earlier try or another phone may have ended it, and a refresh have told so already
    const arrived = async () => id > 0 && (await dispatch(isListed(isMeant))) === false;
    const reply = await Http.put('classes/cancelenrollment', body, { token: signedIn(getState()).token, arrived });
    const hasEnded = reply.ok ? reply.status === 200 : !isUnheard(reply) && (await arrived());
    if (hasEnded) {
      dispatch(endMoves(id));
      dispatch(notePlaceEnded(id));
    }
    return hasEnded ? 'SUCCESS' : 'FAILED';
  };

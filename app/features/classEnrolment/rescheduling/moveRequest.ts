import type { Language } from '../../../config/strings';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { signedIn } from '../../../core/store/session';
import type { AppThunk } from '../../../core/store/types';
import { isNotYet } from '../../../data/failure';
import { Http, type Reply } from '../../../data/http';
import { queuedRequest } from '../../../data/outbox/queuedRequest';
import { keyOf } from '../../../data/outbox/records';
import { allEnrolments, heldClasses, myClasses } from '../../attendedClasses/enrolments';
import type { Enrolments } from '../../attendedClasses/records';
import { fetchClassMissingIds } from '../../classCatalogue/missingRecords';
import { bookingOf, dropEnrolment } from '../enrol';

/** An enrolment that is to move to another date of its class. */
export interface Move {
  classId: number;
  title: string;
  registrationId: number;
  /** The schedule group of the new date. */
  groupId: number;
  /** The user's other enrolments in the class, as far as this phone knows them. */
  others: readonly number[];
  lang: Language;
}

/** "elsewhere": another phone has moved it before. "lost": the old place is gone, and there is no new one. */
export type MoveOutcome = 'moved' | 'unchanged' | 'elsewhere' | 'lost';

const ended = (data: MoveOutcome): Reply<MoveOutcome> => ({ ok: true, status: 200, data });

/** Gives up the old place. @returns nothing once it is gone */
const giveUp =
  (classes_registrations_id: number): AppThunk<Promise<Reply<MoveOutcome> | undefined>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const body = { classes_registrations_id, reschedule_bool: 1 };
    const reply = await Http.put('classes/cancelenrollment', body, { token, arrived: null });
    if (reply.ok) return undefined;
    return isNotYet(reply) ? reply : ended('unchanged');
  };

/**
 * The old place has to go before the server gives a new one. The request stays in the queue until both is done: who closes
 * the app in between is not left without any. Each try goes on from what the server holds.
 */
const move =
  (held: Enrolments, { classId, registrationId, groupId, others }: Move): AppThunk<Promise<Reply<MoveOutcome>>> =>
  async (dispatch, getState) => {
    const inClass = allEnrolments(held).filter((enrolment) => enrolment.class_id === classId);
    if (inClass.some((enrolment) => enrolment.classes_schedule_id === groupId)) return ended('moved');
    const registrations = inClass.map((enrolment) => enrolment.classes_registrations_id);
    if (registrations.includes(registrationId)) {
      const failed = await dispatch(giveUp(registrationId));
      if (failed) return failed;
    } else if (registrations.some((id) => !others.includes(id))) return ended('elsewhere');
    const body = { ...bookingOf(groupId), classes_registrations_id: registrationId };
    const reply = await Http.post('classes/payment/enroll', body, { token: signedIn(getState()).token, arrived: null });
    return reply.ok ? ended('moved') : reply;
  };

export const moveRequest = queuedRequest({
  name: 'moveEnrolment',
  key: ({ registrationId }: Move) => keyOf.enrolment(registrationId),
  each: false,
  source: ({ lang }) => heldClasses[lang],
  over: (held) => held, // a date shows once it is booked
  sendWhole: move,
  settle: (reply, { classId, registrationId, lang }) => {
    const outcome = reply.ok ? reply.data : 'lost';
    return (dispatch, getState) => {
      if (outcome === 'moved') dispatch(report('wl_classes_registration_success', { class_id: classId }));
      if (outcome === 'unchanged') return outcome;
      dispatch(dropEnrolment((enrolment) => enrolment.classes_registrations_id === registrationId));
      dispatch(myClasses(lang));
      if (outcome === 'lost') fetchClassMissingIds([classId], [], signedIn(getState()).token); // the date is full or gone
      return outcome;
    };
  },
  lost: ({ title }) => strings('not_saved_move', { title }),
});

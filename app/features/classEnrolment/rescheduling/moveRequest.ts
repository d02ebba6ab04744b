import type { Language } from '../../../config/strings';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { signedIn } from '../../../core/store/session';
import type { AppThunk, RootState } from '../../../core/store/types';
import { isNotYet } from '../../../data/failure';
import { type Failure, Http, type Reply } from '../../../data/http';
import { isRecent } from '../../../data/justSaved';
import { sentForgotten } from '../../../data/outbox/network';
import { isQueued, queuedRequest } from '../../../data/outbox/queuedRequest';
import { keyOf } from '../../../data/outbox/records';
import { readNow } from '../../../data/outbox/sources';
import { showAlert } from '../../../platform/alert';
import { whenUntouched } from '../../../platform/touches';
import {
  allEnrolments,
  heldClasses,
  myClasses,
  notePlaceEnded,
  notePlaceTaken,
} from '../../attendedClasses/enrolments';
import type { Enrolments } from '../../attendedClasses/records';
import { fetchClassMissingIds } from '../../classCatalogue/missingRecords';
import { bookingOf } from '../enrol';
import { isGroupOpen } from './openGroups';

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

/** "elsewhere": another phone has moved it before, or given it up. "lost": the old place is gone, and there is no new one. */
export type MoveOutcome = 'moved' | 'unchanged' | 'elsewhere' | 'lost';

const ended = (data: MoveOutcome): Reply<MoveOutcome> => ({ ok: true, status: 200, data });

/** The queue looks after answers that do not come, and after what a user has begun who signs out meanwhile. */
const arrived = undefined;

const giveUp = (classes_registrations_id: number, token: string): Promise<Reply> =>
  Http.put('classes/cancelenrollment', { classes_registrations_id, reschedule_bool: 1 }, { token, arrived });

/** Whether this phone has tried before, and may have given up the old place itself. The try under way is one of them. */
const isTriedAgain = (state: RootState, change: Move) => triesOf(state, change).length > 1;

/** Whether something of a move may have reached the server. */
export const hasBegun = (state: RootState, change: Move) => triesOf(state, change).length > 0;

const triesOf = ({ network }: RootState, { registrationId }: Move) =>
  network.sent.filter(
    ({ function: name, change }) => name === 'moveEnrolment' && (change as Move).registrationId === registrationId,
  );

/** The next try decides. */
const askLater =
  (change: Move): AppThunk<Failure> =>
  (dispatch, getState) => {
    const own = triesOf(getState(), change).at(-1);
    if (own) dispatch(sentForgotten([own.id])); // it has changed nothing
    return { ok: false, why: 'timeout' };
  };

/**
 * What an answer says once the server has refused something. Not at once after an earlier try: that may have done it, and
 * the answer come from a copy that does not know it yet.
 */
const ifSure =
  (change: Move, verdict: Reply<MoveOutcome>): AppThunk<Reply<MoveOutcome>> =>
  (dispatch, getState) => {
    const earlier = triesOf(getState(), change).slice(0, -1);
    return earlier.some(({ leftAt }) => isRecent(leftAt)) ? dispatch(askLater(change)) : verdict;
  };

/**
 * The old place has to go before the server gives a new one. The request stays in the queue until both is done: who closes
 * the app in between is not left without any. Each try goes on from what the server holds, also after a refusal: an
 * earlier try or another phone may have been faster.
 */
const move =
  (held: Enrolments, change: Move): AppThunk<Promise<Reply<MoveOutcome>>> =>
  async (dispatch, getState) => {
    const { registrationId, groupId, others, lang } = change;
    const { token } = signedIn(getState()); // the next user of this phone must not get the new place
    const inClass = (there: Enrolments) => allEnrolments(there).filter(({ class_id }) => class_id === change.classId);
    const isBooked = (there: Enrolments) => inClass(there).some((each) => each.classes_schedule_id === groupId);
    if (isBooked(held)) return ended('moved');
    const registrations = inClass(held).map((each) => each.classes_registrations_id);
    if (registrations.includes(registrationId) || registrations.includes(0)) {
      const isOpen = await dispatch(isGroupOpen(change.classId, groupId)); // the app may have been closed for days
      if (isOpen === undefined) return dispatch(askLater(change));
      if (!isOpen) return dispatch(ifSure(change, ended('unchanged')));
      const givenUp = await giveUp(registrationId, token);
      if (!givenUp.ok) {
        if (isNotYet(givenUp)) return givenUp;
        const now = await dispatch(readNow(heldClasses[lang]));
        if (!now.ok) return now;
        const isHeld = inClass(now.data).some((each) => each.classes_registrations_id === registrationId);
        return isHeld ? dispatch(ifSure(change, ended('unchanged'))) : dispatch(move(now.data, change));
      }
      dispatch(notePlaceEnded(registrationId));
    } else if (!isTriedAgain(getState(), change) || registrations.some((id) => !others.includes(id))) {
      return ended('elsewhere'); // another phone may be between the two steps
    }
    const body = { ...bookingOf(groupId), classes_registrations_id: registrationId };
    const reply = await Http.post('classes/payment/enroll', body, { token, arrived });
    if (reply.ok) return ended('moved');
    if (isNotYet(reply)) return reply;
    const now = await dispatch(readNow(heldClasses[lang]));
    if (!now.ok) return now;
    return isBooked(now.data) ? ended('moved') : dispatch(ifSure(change, reply));
  };

export const moveRequest = queuedRequest({
  name: 'moveEnrolment',
  key: ({ registrationId }: Move) => keyOf.enrolment(registrationId),
  each: false,
  source: ({ lang }) => heldClasses[lang],
  applyTo: null, // a date shows once it is booked
  sendWhole: move,
  settle: (reply, { classId, registrationId, groupId, title, lang }) => {
    const outcome = reply.ok ? reply.data : 'lost';
    return (dispatch, getState) => {
      if (outcome === 'moved') dispatch(report('wl_classes_registration_success', { class_id: classId }));
      const tell = (text: string) => whenUntouched().then(() => showAlert('', text));
      if (outcome === 'unchanged') {
        tell(strings('not_moved', { title }));
        return outcome;
      }
      if (outcome === 'elsewhere') tell(strings('moved_elsewhere'));
      dispatch(notePlaceEnded(registrationId));
      if (outcome === 'moved') dispatch(notePlaceTaken({ id: classId, type: 'live' }, groupId, lang));
      dispatch(myClasses(lang));
      if (outcome === 'lost') fetchClassMissingIds([classId], [], signedIn(getState()).token); // the date is full or gone
      return outcome;
    };
  },
  lost: ({ title }) => strings('not_saved_move', { title }),
});

/** Whether the user has asked to move an enrolment, and that has not ended yet. */
export const isMoveWaiting =
  (registrationId: number): AppThunk<boolean> =>
  (_, getState) =>
    isQueued(getState(), moveRequest({ registrationId } as Move));

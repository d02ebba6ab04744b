import { ON_DEMAND } from '../../config/constants';
import type { Language } from '../../config/strings';
import { firstOfEach } from '../../core/helpers/groups';
import { reuse } from '../../core/helpers/references';
import { signedIn } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import { inData } from '../../data/answers/readers';
import type { ClassRecord } from '../../data/database/records';
import { Http, type Reply } from '../../data/http';
import { justSaved, withJustSaved } from '../../data/justSaved';
import type { Source } from '../../data/outbox/sources';
import { updateMyClassesObj, updateMyClassesReviewStatus } from '../classCatalogue/learnActions';
import { type EnrolmentRecord, type Enrolments, enrolmentsAnswer } from './records';

/** All enrolments, the coming ones first. */
export const allEnrolments = ({ active = [], past = [], ondemand = [], watching = [] }: Enrolments) => [
  ...active,
  ...past,
  ...ondemand,
  ...watching,
];

type Registered = { classes_registrations_id?: number };

/** The later an enrolment was made, the earlier it comes; one without a number is the newest. */
export const byNewest = ({ classes_registrations_id: a }: Registered, { classes_registrations_id: b }: Registered) =>
  (b || Number.MAX_VALUE) - (a || Number.MAX_VALUE);

/** The first entry of each class. */
export const oncePerClass = (enrolments: EnrolmentRecord[]) => firstOfEach(enrolments, ({ class_id }) => class_id);

/** Before the server has told them for the first time, nothing is known of the user's classes. */
export const isKnown = (enrolments: Enrolments) => Object.keys(enrolments).length > 0;

const groupOf = (held: EnrolmentRecord) => held.classes_schedule_id;

/** The user's classes with the places that this phone has just taken or given up: an answer may not know it yet. */
const withOwnPlaces = (told: Enrolments, lang: Language, state: RootState): Enrolments => ({
  ...told,
  active: withJustSaved(`live places ${lang}`, told.active ?? [], groupOf, state),
  ondemand: withJustSaved(`on-demand places ${lang}`, told.ondemand ?? [], groupOf, state),
});

/** Details of a new place that are not known yet come with the next list. Without a date its class is loaded again. */
const UNLISTED = {
  classes_registrations_id: 0,
  mdate: '',
  classes_teacher_id: null,
  teacher_mdate: '',
  purchased_date: '',
  cdate: '',
  reviewFlag: 0,
};

const readEnrolments =
  (lang: Language, timeout?: number): AppThunk<Promise<Reply<Enrolments>>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const reads = inData(enrolmentsAnswer);
    const reply = await Http.get('classes/myclasses', { lang }, { token, timeout, reads });
    return reply.ok ? { ...reply, data: withOwnPlaces(reply.data, lang, getState()) } : reply;
  };

/** The user's classes as the server tells them, in each language those held in it. */
export const heldClasses: Record<Language, Source<Enrolments>> = {
  en: { name: 'classes held in English', read: () => readEnrolments('en') },
  es: { name: 'classes held in Spanish', read: () => readEnrolments('es') },
};

/** Shows what this phone has just changed, whatever becomes of the next answers. */
const showOwnPlaces =
  (lang: Language): AppThunk =>
  (dispatch, getState) => {
    const { myClassesObj, myClassesObjMdate } = getState().learn;
    if (!isKnown(myClassesObj)) return; // one place would look like all
    dispatch(updateMyClassesObj(withOwnPlaces(myClassesObj, lang, getState()), myClassesObjMdate));
  };

/** To be told once a place in a class is booked. */
export const notePlaceTaken =
  ({ id: class_id, type }: Pick<ClassRecord, 'id' | 'type'>, groupId: number, lang: Language): AppThunk =>
  (dispatch) => {
    const to: EnrolmentRecord = { ...UNLISTED, class_id, classes_schedule_id: groupId };
    dispatch(justSaved({ of: `${type === ON_DEMAND ? type : 'live'} places ${lang}`, id: groupId, to }));
    dispatch(showOwnPlaces(lang));
  };

/** To be told once a place in a live class is given up. */
export const notePlaceEnded =
  (registrationId: number): AppThunk =>
  (dispatch, getState) => {
    const { active = [] } = getState().learn.myClassesObj;
    const ended = active.find((held) => held.classes_registrations_id === registrationId);
    if (!ended) return;
    const { language } = getState().language;
    dispatch(justSaved({ of: `live places ${language}`, id: ended.classes_schedule_id }));
    dispatch(showOwnPlaces(language));
  };

/** Notes which classes the user has reviewed. A review sent since an answer left the server stays noted. */
export const noteReviews =
  (enrolments: EnrolmentRecord[]): AppThunk =>
  (dispatch, getState) => {
    const known = getState().learn.myClassesReviewStatus;
    const status = { ...known };
    for (const { class_id: id, reviewFlag } of oncePerClass(enrolments)) {
      if (status[id]?.reviewFlag !== 1) status[id] = { id, reviewFlag };
    }
    dispatch(updateMyClassesReviewStatus(reuse(known, status)));
  };

let asked = 0;
let lastStored = 0;

/**
 * Fetches the user's classes.
 *
 * @param timeout for somebody who waits for them: milliseconds
 * @returns them, or nothing without a usable answer
 */
export const myClasses =
  (lang: Language, timeout?: number): AppThunk<Promise<Enrolments | undefined>> =>
  async (dispatch, getState) => {
    asked += 1;
    const request = asked;
    const reply = await dispatch(readEnrolments(lang, timeout));
    if (!reply.ok) return undefined;
    // a late answer would undo what has changed since
    if (lastStored > request) return getState().learn.myClassesObj;
    lastStored = request;
    const enrolments = reply.data;
    const dates = oncePerClass(allEnrolments(enrolments)).map(({ mdate }) => mdate);
    const newest = dates.sort().at(-1) ?? '';
    dispatch(updateMyClassesObj(reuse(getState().learn.myClassesObj, enrolments), newest));
    dispatch(noteReviews(allEnrolments(enrolments)));
    return enrolments;
  };

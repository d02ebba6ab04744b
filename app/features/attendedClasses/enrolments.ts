import type { Language } from '../../config/strings';
import { firstOfEach } from '../../core/helpers/groups';
import { reuse } from '../../core/helpers/references';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { inData } from '../../data/answers/readers';
import { Http, type Reply } from '../../data/http';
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

/** The first entry of each class. */
export const oncePerClass = (enrolments: EnrolmentRecord[]) => firstOfEach(enrolments, ({ class_id }) => class_id);

const readEnrolments =
  (lang: Language, timeout?: number): AppThunk<Promise<Reply<Enrolments>>> =>
  (_, getState) => {
    const { token } = signedIn(getState());
    return Http.get('classes/myclasses', { lang }, { token, timeout, reads: inData(enrolmentsAnswer) });
  };

/** The user's classes as the server tells them, in each language those held in it. */
export const heldClasses: Record<Language, Source<Enrolments>> = {
  en: { name: 'classes held in English', read: () => readEnrolments('en') },
  es: { name: 'classes held in Spanish', read: () => readEnrolments('es') },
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

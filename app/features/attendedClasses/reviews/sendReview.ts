import { APP_START_VERSION } from '../../../config/constants';
import { report } from '../../../core/analytics/report';
import { signedIn } from '../../../core/store/session';
import type { AppThunk, Outcome } from '../../../core/store/types';
import { Http } from '../../../data/http';
import { updateClassReviews, updateMyClassesReviewStatus } from '../../classCatalogue/learnActions';
import { allEnrolments, heldClasses, myClasses } from '../enrolments';

/** From now on nobody is asked for a review of the class. */
const markReviewed =
  (id: number): AppThunk =>
  (dispatch, getState) => {
    const status = getState().learn.myClassesReviewStatus;
    dispatch(updateMyClassesReviewStatus({ ...status, [id]: { ...status[id], id, reviewFlag: 1 } }));
  };

interface ReviewBody {
  class_id: number;
  teacher_id: '';
  rating: number;
  review?: string;
}

const isReviewed =
  (classId: number): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const held = await dispatch(heldClasses[getState().language.language].read());
    return held.ok && allEnrolments(held.data).some(({ class_id, reviewFlag }) => class_id === classId && reviewFlag);
  };

/** Sends a review. The prompt for it goes only once it has arrived. */
const classReview =
  (body: ReviewBody, isFirst: boolean): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const arrived = isFirst ? () => dispatch(isReviewed(body.class_id)) : null; // another one shows nowhere
    const reply = await Http.post('classes/review', body, { token: signedIn(getState()).token, arrived });
    if (!reply.ok) return 'FAILED';
    const { classReviews } = getState().learn;
    dispatch(updateClassReviews(classReviews.filter(({ class_id }) => class_id !== body.class_id)));
    return 'SUCCESS';
  };

/**
 * Sends a review of a class. Its text is kept until it has arrived, also if the app is closed before.
 *
 * @param review undefined: the parent has written nothing
 * @returns whether it has arrived
 */
export const sendReview =
  (class_id: number, rating: number, review?: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(report('wl_classes_ratings_enter', { app_start_version: APP_START_VERSION, class_id }));
    const isFirst = !getState().learn.myClassesReviewStatus[class_id]?.reviewFlag;
    const outcome = await dispatch(classReview({ class_id, teacher_id: '', rating, review }, isFirst));
    if (outcome === 'FAILED') return false;
    dispatch(markReviewed(class_id));
    dispatch(myClasses(getState().language.language)); // nobody waits for it
    return true;
  };

import { APP_START_VERSION } from '../../../config/constants';
import { report } from '../../../core/analytics/report';
import type { AppThunk } from '../../../core/store/types';
import { updateMyClassesReviewStatus } from '../../classCatalogue/learnActions';
import { classReview } from '../../classCatalogue/requests';
import { myClasses } from '../enrolments';

const markReviewed =
  (id: number, reviewFlag: number): AppThunk =>
  (dispatch, getState) => {
    const status = getState().learn.myClassesReviewStatus;
    dispatch(updateMyClassesReviewStatus({ ...status, [id]: { ...status[id], id, reviewFlag } }));
  };

/**
 * Sends a review of a class. Nobody is asked for it any more from then on, unless it fails.
 *
 * @param review undefined: the parent has written nothing
 * @returns whether it has arrived
 */
export const sendReview =
  (class_id: number, rating: number, review?: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(report('wl_classes_ratings_enter', { app_start_version: APP_START_VERSION, class_id }));
    const before = getState().learn.myClassesReviewStatus[class_id]?.reviewFlag ?? 0;
    dispatch(markReviewed(class_id, 1));
    const outcome = await dispatch(classReview({ class_id, teacher_id: '', rating, review }));
    if (outcome === 'FAILED') {
      dispatch(markReviewed(class_id, before));
      return false;
    }
    await dispatch(myClasses(getState().language.language));
    return true;
  };

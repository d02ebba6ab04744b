import { DATE_FORMAT } from '../../../config/constants';
import { report } from '../../../core/analytics/report';
import { formatDate } from '../../../core/helpers/dates';
import { navigate } from '../../../core/navigation/service';
import type { AppThunk } from '../../../core/store/types';
import { Database } from '../../../data/database';
import { isIOS } from '../../../platform/device';
import { atMost } from '../../../platform/inTime';
import { myClasses } from '../../attendedClasses/enrolments';
import type { ReviewedClass } from '../../attendedClasses/reviews/ClassReviewPopup';
import { clearDeepLinkData, onDateChanged } from '../../children/kidsActions';
import { selectedKid } from '../../children/selectors';
import { appUpdatePopup, hotStartSeen } from '../../onboarding/promosActions';
import { blockInvitePopup, fetchUserInvitations } from '../../sharing/invitationsActions';
import { saveWaitingReminder } from '../../sharing/reminderSaving';
import { saveAppState } from '../category';

/** Whether the app comes back from elsewhere, and not from a share sheet of its own. */
export const isReturn =
  (before: string, now: string): AppThunk<boolean> =>
  (dispatch, getState) => {
    const fromShareSheet = getState().category.appState === 'active';
    dispatch(saveAppState('initial'));
    return (before === 'inactive' || before === 'background') && now === 'active' && !fromShareSheet;
  };

const askForInvitations = (): AppThunk => (dispatch) => {
  dispatch(blockInvitePopup(false));
  dispatch(fetchUserInvitations());
};

const reportFeed = (): AppThunk => (dispatch, getState) => {
  dispatch(report('wl_feed_rendered'));
  if (getState().kids.isFeedExpanded) dispatch(report('wl_feed_active'));
};

/** On an iPhone the first return of a run leaves the invitations alone: the start has just fetched them. */
const takeFirstReturn = (): AppThunk<boolean> => (dispatch, getState) => {
  const isFirst = !getState().promos.hotStartSeenIOS;
  dispatch(hotStartSeen(true));
  return isFirst;
};

/** Continues what was interrupted when the app went to the background. */
export const hotStart =
  (isFeedInView: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(onDateChanged());
    const target = getState().kids.pageNameNaviagte;
    if (target) {
      if (!isIOS || !target.includes('links')) return;
      if (!dispatch(takeFirstReturn()) && !getState().learn.isPurchaseScreen) navigate('My Feed');
      dispatch(clearDeepLinkData());
      return;
    }
    if (!isIOS) dispatch(askForInvitations());
    await dispatch(saveWaitingReminder());
    if (getState().kids.pageNameNaviagte) return; // a link has come in the meantime, and its page needs its target
    if (isFeedInView && selectedKid(getState())) dispatch(reportFeed());
    if (isIOS && !dispatch(takeFirstReturn())) dispatch(askForInvitations());
    dispatch(appUpdatePopup(false));
  };

/** The question can do without the latest news. */
const ANSWERS_SOON = 3000;

/** The first class that has ended and that the user has not reviewed, on whatever device. */
export const classReviewHotStart = (): AppThunk<Promise<ReviewedClass | undefined>> => async (dispatch, getState) => {
  const isReviewed = (id: number) => getState().learn.myClassesReviewStatus[id]?.reviewFlag === 1;
  const ended = getState().learn.classReviews.filter(
    ({ class_id, endTime, reviewFlag }) =>
      endTime && formatDate(Date.now(), DATE_FORMAT) > endTime && Number(reviewFlag) === 0 && !isReviewed(class_id),
  );
  if (ended.length === 0) return undefined;
  await atMost(ANSWERS_SOON, dispatch(myClasses(getState().language.language))); // reviewed on another phone?
  for (const { class_id } of ended) {
    if (isReviewed(class_id)) continue;
    const [found] = await Database.getClass(class_id);
    if (!found) continue;
    dispatch(report('wl_classes_ratings_show', { class_id }));
    const { id, title, first_name, last_name, teacher_image: image, teacherMdate: mdate } = found;
    return { id, title, teacher: { first_name, last_name, image, mdate } };
  }
  return undefined;
};

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { ImageBackground, ScrollView, StyleSheet } from 'react-native';
import { COLORS } from '../../../config/constants';
import { commonProperties, eventsMixpanel } from '../../../core/analytics/events';
import { useToday } from '../../../core/clock';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { sessionOf } from '../../../core/store/session';
import {
  getMixPnelIdentify,
  setFullCatalogClicked,
  setMixPnelIdentify,
  setPageEventDataForNavigationjs,
  setPushNotficationLogin,
} from '../../../core/store/sessionFlags';
import type { AppThunk } from '../../../core/store/types';
import { KeyValue } from '../../../platform/keyValue';
import { useSoon } from '../../../widgets/useSoon';
import { getUserType } from '../../accounts/account';
import { ClassReviewPopup } from '../../attendedClasses/reviews/ClassReviewPopup';
import { clearImageSource } from '../../children/addChildActions';
import { hasOutgrownProgram } from '../../children/ages';
import { selectedKid } from '../../children/selectors';
import { OlderkidComponent } from '../../classCatalogue/widgets/OlderkidComponent';
import { useStoredTarget } from '../../links/homeFeed';
import { getUserFeedbackQuestions } from '../../onboarding/feedbackActions';
import { askUsersForRatingReviews } from '../../onboarding/ratingPrompt';
import type { ExerciseRecord } from '../../program/exercises';
import { DailyProgram } from '../../program/home/DailyProgram';
import { useActivitySheet } from '../../program/home/useActivitySheet';
import { useVideoPreview } from '../../program/useVideoPreview';
import { fetchUserInvitations } from '../../sharing/invitationsActions';
import { ReminderOffer } from '../../sharing/widgets/ReminderOffer';
import { CARD_MARGIN, EDGE } from '../home/feedEdge';
import { HomeFeed } from '../home/HomeFeed';
import { offerUpdate } from '../home/offerUpdate';
import { checkPermission } from '../home/pushPermission';
import { useHotStart } from '../home/useHotStart';

/** Names the signed-in user to product analytics, once in a run of the app. */
const identify = (): AppThunk => (_, getState) => {
  const session = sessionOf(getState());
  if (getMixPnelIdentify() || !session) return;
  setMixPnelIdentify(true);
  eventsMixpanel('identify', String(session.userId));
  const { user } = getState().user;
  if (Object.keys(user).length === 0) return;
  const { email = '', first_name = '', last_name = '' } = user;
  const { date } = commonProperties(getState());
  eventsMixpanel('peopleSet', { $email: email, $first_name: first_name, $last_name: last_name, $created: date });
};

const RATING_AFTER = 3000;

const beginFeed = (): AppThunk => (dispatch, getState) => {
  setPushNotficationLogin(true);
  setFullCatalogClicked(false);
  KeyValue.setItem('isLoggedIn', 'true').catch(() => undefined);
  dispatch(fetchUserInvitations()); // who has just signed up to join a child's program need not enter the child again
  dispatch(identify());
  dispatch(getUserFeedbackQuestions());
  setTimeout(() => dispatch(askUsersForRatingReviews()), RATING_AFTER);
  const { user, language } = getState();
  if (Object.keys(user.userType).length === 0) dispatch(getUserType(language.language));
  const page = commonProperties(getState());
  setPageEventDataForNavigationjs(page);
  eventsMixpanel('wl_page_kids_main', page);
};

/** The home feed: the day's program, and below it what suits the selected child. */
export function MyFeed() {
  const dispatch = useAppDispatch();
  const { parent } = useRouteParams<'My Feed'>();
  const kid = useAppSelector(selectedKid);
  useToday(); // one day the child is too old for the feed
  const sheet = useActivitySheet();
  const preview = useVideoPreview();
  const { toReview, endReview } = useHotStart();
  useStoredTarget();

  useEffect(() => {
    dispatch(beginFeed());
  }, [dispatch]);
  useEffect(() => {
    dispatch(offerUpdate(parent));
  }, [dispatch, parent]);
  useFocusEffect(
    useCallback(() => {
      dispatch(clearImageSource());
      dispatch(checkPermission());
    }, [dispatch]),
  );

  const program = useCallback(
    (scrollTop?: () => void) => (
      <DailyProgram parent={parent} onStart={scrollTop} onOpen={sheet.open} onPreview={preview.open} />
    ),
    [parent, sheet.open, preview.open],
  );
  const openFromTip = useCallback((activity: ExerciseRecord) => sheet.open(activity, FROM_TIP), [sheet.open]);

  if (hasOutgrownProgram(kid)) return <OlderkidComponent />;
  return (
    <ImageBackground
      source={require('../../../../src/assets/images/v4/bg-new.png')}
      style={styles.ground}
      imageStyle={styles.picture}
    >
      {kid ? (
        <HomeFeed kid={kid} program={program} onOpenActivity={openFromTip} />
      ) : (
        <ScrollView contentContainerStyle={styles.noChild}>{program()}</ScrollView>
      )}
      {sheet.element}
      {preview.element}
      <Questions toReview={toReview} endReview={endReview} />
    </ImageBackground>
  );
}

/** What the app asks by itself. The first screen need not wait for it. */
function Questions({ toReview, endReview }: ReturnType<typeof useHotStart>) {
  return (
    useSoon() && (
      <>
        <ReminderOffer />
        <ClassReviewPopup selectedClass={toReview} onClose={endReview} />
      </>
    )
  );
}

const FROM_TIP = { tp: false, isShowActions: true, showMilestoneActions: false };

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: COLORS.background },
  picture: { width: '100%', height: '100%' },
  noChild: { paddingVertical: 10, paddingHorizontal: EDGE - CARD_MARGIN },
});

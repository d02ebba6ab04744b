import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings, type TextKey } from '../../../config/strings';
import { ADD_USER } from '../../../core/actionTypes';
import { report } from '../../../core/analytics/report';
import { resetAndNavigate } from '../../../core/navigation/service';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { sync } from '../../../data/sync/sync';
import { onBackAction } from '../../../platform/backAction';
import { isIOS } from '../../../platform/device';
import { atMost } from '../../../platform/inTime';
import { hideLaunchImage } from '../../../platform/launchImage';
import { Container, DefaultText } from '../../../widgets';
import { getUser } from '../../accounts/account';
import { updateAttributionIos, validateClassAttribute } from '../../accounts/attribution';
import { changeContentLanguage } from '../../accounts/contentLanguage';
import { acceptTerms } from '../../accounts/terms';
import { addChild } from '../../children/addChildActions';
import { readWaitingKid } from '../../children/addChildKeys';
import { hasOutgrownProgram } from '../../children/ages';
import { getAwaitedKids } from '../../children/kidsActions';
import { getKidsPrograms } from '../../children/programActions';
import type { KidRecord } from '../../children/records';
import { selectedKid } from '../../children/selectors';
import { getSurveys } from '../surveyActions';
import { ProgressBar } from '../widgets/ProgressBar';

const zuvi = require('../../../../src/assets/images/v4/zuvi_big.png');

const TEXT_AFTER = 3000;
/** The home feed can wait for the rest itself. */
const LONGEST_WAIT = 6000;
const MOVES_AFTER = 2800;
const MOVES_EVERY = 400;

/** Creates the child that was entered before the sign-up and loads what the home feed shows first. */
export function MyFeedLoadingScreens() {
  const dispatch = useAppDispatch();
  const { myFeedLoadingScreensCount } = useRouteParams<'MyFeedLoadingScreens'>();
  const [title, setTitle] = useState(strings('loading_screen2_option_a'));
  const [progress, addProgress] = useProgress();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    hideLaunchImage(); // after a sign-up that was cut off this is the first screen
    const kid = dispatch((_, getState) => selectedKid(getState()));
    dispatch(loadFirstFeed(addProgress));
    const timer = setTimeout(() => setTitle(dispatch(loadingText(kid, myFeedLoadingScreensCount))), TEXT_AFTER);
    const endBack = onBackAction(() => true); // the way on opens by itself
    return () => {
      clearTimeout(timer);
      endBack();
    };
  }, []);

  return (
    <Container style={styles.screen}>
      <Image source={zuvi} style={styles.picture} resizeMode="contain" />
      <DefaultText title={title} aria-live="polite" style={styles.title} />
      <ProgressBar value={progress} style={styles.bar} />
    </Container>
  );
}

/** The bar goes on by itself after a while, so that a slow answer does not look like a standstill. */
function useProgress() {
  const [progress, setProgress] = useState(0);
  const add = (amount: number) => setProgress((reached) => Math.min(1, reached + amount));
  const full = progress === 1;
  useEffect(() => {
    if (full) return;
    let moving: ReturnType<typeof setInterval> | undefined;
    const start = setTimeout(() => {
      moving = setInterval(() => setProgress((reached) => Math.min(1, reached + Math.random() * 0.2)), MOVES_EVERY);
    }, MOVES_AFTER);
    return () => {
      clearTimeout(start);
      clearInterval(moving);
    };
  }, [full]);
  return [progress, add] as const;
}

/** Whatever fails on the way, it ends on the home feed. */
const loadFirstFeed =
  (addProgress: (amount: number) => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (await readWaitingKid()) {
      const { user, language } = getState();
      if (user.language !== language.language) dispatch(changeContentLanguage(user.language));
      addProgress(0.1);
      await dispatch(addChild(ADD_USER));
      addProgress(0.2);
      dispatch(acceptTerms());
      addProgress(0.3);
      await atMost(LONGEST_WAIT, dispatch(getAwaitedKids()));
      addProgress(0.4);
      await atMost(LONGEST_WAIT, dispatch(getKidsPrograms()));
      dispatch(validateClassAttribute());
      dispatch(getUser());
      dispatch(getSurveys());
      dispatch(sync());
      if (isIOS) dispatch(updateAttributionIos());
    }
    resetAndNavigate('DrawerStack');
  };

/** What the daily program is for, and the event that goes with it. */
const loadingText =
  (kid: KidRecord | undefined, count: number): AppThunk<string> =>
  (dispatch) => {
    dispatch(report(count === 2 ? 'wl_loading_show_2b' : 'wl_loading_show_2a'));
    const key: TextKey = count === 2 ? 'loading_screen2_option_b' : 'loading_screen2_option_a';
    return strings(hasOutgrownProgram(kid) ? 'loading_screen2_option_a_older_kid' : key);
  };

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', gap: 32, paddingHorizontal: 40, backgroundColor: 'white' },
  picture: { width: 140, height: 140 },
  title: {
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.fontSize20,
    color: COLORS.titleText,
    textAlign: 'center',
  },
  bar: { width: '62%' },
});

import { useFocusEffect } from '@react-navigation/native';
import { type ReactElement, useCallback, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report, reportPage } from '../../../core/analytics/report';
import { today } from '../../../core/helpers/dates';
import { awayWhile } from '../../../core/navigation/pages';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { afterFirstScreen } from '../../../platform/firstScreen';
import { hideLaunchImage } from '../../../platform/launchImage';
import { AccountGround } from '../../../widgets/AccountGround';
import { Button } from '../../../widgets/Button';
import { Carousel, Dots } from '../../../widgets/Carousel';
import { Container } from '../../../widgets/layout';
import { Touchable } from '../../../widgets/Touchable';
import { Text } from '../../../widgets/texts';
import { useSingleTap } from '../../../widgets/useSingleTap';
import { firstTimeRegister, setOnboardingText, showVideo, storeCurrentDate } from '../../children/addChildActions';
import { useIsShort } from '../welcome/cardParts';
import { FilmSlide, IMPACT_TEXT } from '../welcome/FilmSlide';
import { OnBoardingCard2 } from '../welcome/OnBoardingCard2';
import { OnBoardingCard3_0_3 } from '../welcome/OnBoardingCard3_0_3';
import { OnBoardingCard3_3plus } from '../welcome/OnBoardingCard3_3plus';
import { OnBoardingCard4 } from '../welcome/OnBoardingCard4';
import { OnBoardingCard6 } from '../welcome/OnBoardingCard6';
import { OnboardingCard1 } from '../welcome/OnboardingCard1';
import { type AgeChoice, leavingEvent, loginEvent, type Slide, slideEvents, slidesFor } from '../welcome/slides';

const logo = require('../../../../src/assets/images/v4/wht_new.png');
const family = require('../../../../src/assets/images/v4/onboardingScreen1.png');

/** Draws one of the two texts below the film, for good, and notes the day of the first visit. */
const beginVisit = (): AppThunk => (dispatch, getState) => {
  const { currentDate, isFirstTimeRegister } = getState().addChild;
  if (!currentDate) dispatch(storeCurrentDate(today()));
  if (isFirstTimeRegister) {
    dispatch(setOnboardingText(new Date().getHours() % 2 === 0 ? IMPACT_TEXT : 1));
    dispatch(firstTimeRegister());
  }
  dispatch(reportPage('wl_page_intro_0'));
  for (const event of ['wl_intro_1', 'wl_intro2_1']) dispatch(report(event));
};

const reportSlide =
  (index: number, age: AgeChoice): AppThunk =>
  (dispatch) => {
    dispatch(reportPage(`wl_page_intro_${index}`));
    for (const event of slideEvents(index, age)) dispatch(report(event));
  };

/** The first page of a new family: what the app offers, and the ways on to a child or to an account that exists. */
export function Welcome() {
  const dispatch = useAppDispatch();
  const [age, setAge] = useState<AgeChoice>('0-3 years');
  const [index, setIndex] = useState(0);
  const [furthest, setFurthest] = useState(-1); // the first slide is drawn before all else
  const inFront = useAppSelector((state) => state.addChild.showVideoValue);
  const text = useAppSelector((state) => state.addChild.onboardingTextVal);
  const slides = slidesFor(age);

  useEffect(() => {
    dispatch(beginVisit());
    hideLaunchImage();
    afterFirstScreen(() => setFurthest((furthest) => Math.max(furthest, 0)));
  }, [dispatch]);
  useFocusEffect(
    useCallback(() => {
      dispatch(showVideo(true));
      return () => {
        dispatch(showVideo(false));
      };
    }, [dispatch]),
  );

  const settle = (at: number, choice = age) => {
    setIndex(at);
    setFurthest(Math.max(furthest, at));
    dispatch(reportSlide(at, choice));
  };
  // the answers slide away under the thumb: a second tap would go on to the slide after
  const chooseAge = useSingleTap((choice: AgeChoice) => {
    setAge(choice);
    settle(index + 1, choice);
  });
  const addChild = useSingleTap(() => {
    dispatch(report('wl_proxy_fma'));
    dispatch(report(leavingEvent(age)));
    navigate('AddChild', { welcomeScreen: true, ageSelected: age });
  });
  const signIn = useSingleTap(() => {
    dispatch(report(loginEvent(index, text)));
    navigate('EmailScreen', { fromWelcomeScreen: true });
  });

  const cards: Record<Slide, () => ReactElement> = {
    welcome: () => (
      <OnboardingCard1
        titleValue={strings('welcome')}
        subtitle={strings('a_developmment_expert')}
        subtitle1={strings('in_your_pocket')}
        subtitle2={strings('created_by_expert')}
        resource={family}
      />
    ),
    age: () => <OnBoardingCard2 selectedAge={age} onPress={chooseAge} />,
    benefits: () => (age === '3+ years' ? <OnBoardingCard3_3plus /> : <OnBoardingCard3_0_3 selectedAge={age} />),
    film: () => <FilmSlide active={inFront && slides[index] === 'film'} text={text} />,
    experts: () => <OnBoardingCard4 ageSelected={age} />,
    zuvi: () => <OnBoardingCard6 />,
  };

  return (
    <AccountGround>
      <Container>
        <Image
          source={logo}
          style={[styles.logo, { marginVertical: useIsShort() ? 6 : 16 }]}
          resizeMode="contain"
          alt="Wiggleloom"
        />
        <View style={styles.sheet}>
          <Carousel
            label="Wiggleloom"
            data={slides}
            index={index}
            onSettle={settle}
            style={styles.carousel}
            renderItem={(slide, at) => (
              <View style={styles.slide} {...awayWhile(at !== index)}>
                {/* The pictures of later slides would hold up the first. */}
                {at <= furthest + 1 && cards[slide]()}
              </View>
            )}
          />
          <View style={styles.foot}>
            <Dots label={strings('welcome')} count={slides.length} index={index} onMove={settle} />
            <Button
              label={strings('next')}
              onPress={() => (index < slides.length - 1 ? settle(index + 1) : addChild())}
              style={styles.next}
            />
            <Touchable onPress={signIn} style={styles.signIn}>
              <Text style={styles.question}>
                {strings('already_have_an_account')}
                <Text style={styles.link}>{strings('login_onboardig')}</Text>
              </Text>
            </Touchable>
          </View>
        </View>
      </Container>
    </AccountGround>
  );
}

const styles = StyleSheet.create({
  logo: { width: 171, height: 36, alignSelf: 'center' },
  sheet: { flex: 1, borderTopLeftRadius: 28, borderTopRightRadius: 28, backgroundColor: COLORS.whiteText },
  carousel: { flex: 1 },
  slide: { flex: 1 },
  foot: { width: '100%', maxWidth: 520, alignSelf: 'center', paddingHorizontal: 24, paddingBottom: 12 },
  next: { minHeight: 52, marginTop: 4, borderRadius: 26 },
  signIn: { minHeight: 48, alignItems: 'center', marginTop: 4 },
  question: {
    textAlign: 'center',
    color: COLORS.slateGray,
    fontFamily: FONTS.fontDefault,
    fontSize: FONTSIZE.titleSize,
  },
  link: { color: COLORS.hamburgerBlue, fontFamily: FONTS.SFUITextSemiBold, textDecorationLine: 'underline' },
});

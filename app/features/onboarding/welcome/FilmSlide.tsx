import { lazy, Suspense } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets/texts';
import { SlideFrame, SlideTitle, useIsShort } from './cardParts';
import { filmFrame, poster } from './filmLook';

// The first page of the app does not wait for it.
const IntroFilm = lazy(() => import('./IntroFilm'));

/** Which of two texts stands below the film: half of the families see the second. */
export const IMPACT_TEXT = 2;

interface FilmSlideProps {
  /** The slide is in view, and no other screen above it. */
  active: boolean;
  text: number;
}

/** What the daily activities look like. */
export const FilmSlide = ({ active, text }: FilmSlideProps) => (
  <SlideFrame>
    <View>
      <SlideTitle title={strings('onboarding_screen3_title')} />
      <DefaultText title={strings('onboarding_screen3_subtitle')} style={styles.ages} />
    </View>
    <View style={[styles.film, useIsShort() && styles.small]}>
      <Suspense fallback={<Image source={poster} style={filmFrame} />}>
        <IntroFilm active={active} />
      </Suspense>
      <DefaultText title={strings('click_on_activity')} style={styles.hint} />
    </View>
    <DefaultText
      title={strings(text === IMPACT_TEXT ? 'impacts_brain' : 'onboarding_screen3_desc1')}
      style={text === IMPACT_TEXT ? styles.impactText : styles.textInput}
    />
  </SlideFrame>
);

const styles = StyleSheet.create({
  ages: { fontSize: FONTSIZE.subTitleSize, textAlign: 'center' },
  film: { gap: 8 },
  small: { width: '82%', alignSelf: 'center' }, // leaves room for the text below
  hint: {
    color: COLORS.slateGray,
    fontSize: FONTSIZE.categoryText,
    fontFamily: FONTS.fontDefaultItalic,
    textAlign: 'center',
  },
  textInput: { color: COLORS.inputTextColor, fontFamily: FONTS.SFUITextRegular, fontSize: 14, textAlign: 'center' },
  impactText: {
    color: COLORS.defaultText,
    fontFamily: FONTS.OpenSans,
    fontSize: FONTSIZE.categoryText,
    textAlign: 'center',
  },
});

import { Image, StyleSheet, View } from 'react-native';
import { strings } from '../../../config/strings';
import { PICTURE_HEIGHT, SlideFrame, SlideTitle } from './cardParts';

const zuvi = require('../../../../src/assets/images/v4/onboardingZuvi.gif');

/** The assistant. */
export const OnBoardingCard6 = () => (
  <SlideFrame>
    <View>
      <SlideTitle title={strings('24/7_ai_powered')} />
      <SlideTitle title={strings('parenting_expert')} />
    </View>
    <Image source={zuvi} style={styles.animation} resizeMode="contain" />
  </SlideFrame>
);

const styles = StyleSheet.create({ animation: { width: '100%', aspectRatio: 600 / 480, maxHeight: PICTURE_HEIGHT } });

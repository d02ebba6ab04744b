import { Image, StyleSheet } from 'react-native';
import { FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets/texts';
import { flowing } from '../flowing';
import { PICTURE_HEIGHT, SlideFrame, SlideTitle } from './cardParts';
import type { AgeChoice } from './slides';

const youngFamily = require('../../../../src/assets/images/v4/onboarding_0.gif');
const olderFamily = require('../../../../src/assets/images/v4/onboarding_3.gif');

/** The experts and their classes. */
export const OnBoardingCard4 = ({ ageSelected }: { ageSelected: AgeChoice }) => (
  <SlideFrame>
    {ageSelected === 'prenatal' ? (
      <SlideTitle title={strings('onboarding_screen4_1_title')} />
    ) : (
      <SlideTitle title={strings('onboarding_screen4_title')} style={styles.regular} />
    )}
    <Image
      source={ageSelected === '3+ years' ? olderFamily : youngFamily}
      style={styles.animation}
      resizeMode="contain"
    />
    <DefaultText title={flowing(strings('onboarding_screen4_desc'))} style={styles.text} />
  </SlideFrame>
);

const styles = StyleSheet.create({
  regular: { fontFamily: FONTS.SFUITextRegular },
  animation: { width: '100%', aspectRatio: 600 / 480, maxHeight: PICTURE_HEIGHT },
  text: { fontSize: FONTSIZE.titleSize, lineHeight: FONTSIZE.titleSize * 1.4, textAlign: 'center' },
});

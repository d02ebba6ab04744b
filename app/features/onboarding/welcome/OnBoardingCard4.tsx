import { StyleSheet } from 'react-native';
import { FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets/texts';
import { flowing } from '../flowing';
import { SlideFrame, SlidePicture, SlideTitle } from './cardParts';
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
    <SlidePicture source={ageSelected === '3+ years' ? olderFamily : youngFamily} aspectRatio={600 / 480} />
    <DefaultText title={flowing(strings('onboarding_screen4_desc'))} style={styles.text} />
  </SlideFrame>
);

const styles = StyleSheet.create({
  regular: { fontFamily: FONTS.SFUITextRegular },
  text: { fontSize: FONTSIZE.titleSize, lineHeight: FONTSIZE.titleSize * 1.4, textAlign: 'center' },
});

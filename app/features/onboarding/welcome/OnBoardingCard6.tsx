import { View } from 'react-native';
import { strings } from '../../../config/strings';
import { SlideFrame, SlidePicture, SlideTitle } from './cardParts';

const zuvi = require('../../../../src/assets/images/v4/onboardingZuvi.gif');

/** The assistant. */
export const OnBoardingCard6 = () => (
  <SlideFrame>
    <View>
      <SlideTitle title={strings('24/7_ai_powered')} />
      <SlideTitle title={strings('parenting_expert')} />
    </View>
    <SlidePicture source={zuvi} aspectRatio={600 / 480} />
  </SlideFrame>
);

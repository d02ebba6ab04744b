import { strings } from '../../../config/strings';
import { BenefitRow, SlideFrame, SlideTitle } from './cardParts';
import type { AgeChoice } from './slides';

/** What the app does for a family that expects a child or has a small one. */
export const OnBoardingCard3_0_3 = ({ selectedAge }: { selectedAge: AgeChoice }) => (
  <SlideFrame>
    <SlideTitle title={strings('with_wiggleloom_you_will')} fontScaling={false} />
    <BenefitRow
      picture={require('../../../../src/assets/images/v4/expertx3.png')}
      heading={strings('connect_with_experts')}
      line={strings('connect_with_experts_desc')}
    />
    {selectedAge === 'prenatal' ? (
      <BenefitRow
        picture={require('../../../../src/assets/images/v4/pregnant1.png')}
        heading={strings('support_pregnancy')}
        line={strings('support_pregnancy_desc')}
      />
    ) : (
      <BenefitRow
        picture={require('../../../../src/assets/images/v4/Group.png')}
        heading={strings('support_development')}
        line={strings('support_development_desc')}
      />
    )}
    <BenefitRow
      picture={require('../../../../src/assets/images/v4/zuviOnboard.png')}
      heading={strings('monitor')}
      line={strings('progress_reports')}
    />
  </SlideFrame>
);

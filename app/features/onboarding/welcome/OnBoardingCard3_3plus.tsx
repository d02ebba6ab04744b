import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets/texts';
import { BenefitRow, SlideFrame, SlideTitle, useIsShort } from './cardParts';

/** What the app does for a family whose child has outgrown the daily program. */
export const OnBoardingCard3_3plus = () => (
  <SlideFrame>
    <SlideTitle title={strings('get_guidance')} />
    <Panel title={strings('expert_led')}>
      <BenefitRow
        picture={require('../../../../src/assets/images/v4/ondemand1.png')}
        heading={strings('on_demand_class')}
        line={strings('on_demand_desc')}
        colour={COLORS.hamburgerBlue}
      />
      <BenefitRow
        picture={require('../../../../src/assets/images/v4/liveclasses1.png')}
        heading={strings('live_group_class')}
        line={strings('live_classes_desc')}
        colour={COLORS.red_text}
      />
      <BenefitRow
        picture={require('../../../../src/assets/images/v4/private1.png')}
        heading={strings('464')}
        line={strings('private_classes_desc')}
        colour={COLORS.cognitiveTint}
      />
    </Panel>
    <Panel title={strings('ai_powered')}>
      <BenefitRow
        picture={require('../../../../src/assets/images/v4/zuviOnboard.png')}
        heading={strings('ask_zuvi')}
        line={strings('24/7_personalized')}
        colour={COLORS.yellowColor}
      />
    </Panel>
  </SlideFrame>
);

function Panel({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.part}>
      <DefaultText title={title} style={styles.title} />
      <View style={[styles.panel, useIsShort() && styles.dense]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 4 },
  title: { color: COLORS.titleText, fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.titleSize },
  panel: {
    gap: 12,
    padding: 14,
    borderRadius: 14,
    backgroundColor: COLORS.whiteText,
    boxShadow: `0 2px 8px ${COLORS.shadowColor}`,
  },
  dense: { gap: 4, paddingVertical: 6 },
});

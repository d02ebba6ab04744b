import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings, type TextKey } from '../../../config/strings';
import { isIOS } from '../../../platform/device';
import { isWebPage, openLink } from '../../../platform/openLink';
import { Button, DefaultText, Line } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { RelatedMilestones, type RelatedMilestonesProps } from '../../milestones/widgets/RelatedMilestones';
import type { ExerciseRecord } from '../../program/exercises';
import { ActivityMaterial } from './ActivityMaterial';

export interface AboutComponentProps extends Pick<RelatedMilestonesProps, 'isKid' | 'tp' | 'showMilestoneActions'> {
  activity: ExerciseRecord;
  onPressMilestones: () => void;
  onPressMaterials: () => void;
}

/** What an activity is good for, how to play it and what to have at hand. */
export const AboutComponent = memo(function AboutComponent({
  activity,
  onPressMilestones,
  onPressMaterials,
  ...rights
}: AboutComponentProps) {
  const [shownPage, setShownPage] = useState<string>();
  const onLinkPress = (address: string) => {
    const target = address.replace(/[“”]/g, ''); // the editors' program turns straight quotes into these
    if (isIOS) openLink(target);
    else if (isWebPage(target)) setShownPage(target);
  };
  return (
    <View style={styles.panel}>
      <Heading text="objective" />
      <DefaultText title={activity.objective} style={styles.text} />
      <Line />
      <RelatedMilestones milestones={activity.milestones} {...rights} />
      <OutlinedButton text="view_all_milestones" onPress={onPressMilestones} />
      <Line />
      <Heading text="description" />
      <DefaultText title={activity.description} style={styles.text} />
      <Line />
      <Heading text="toys_and_materials" />
      <HtmlView html={activity.materials} style={styles.text} onLinkPress={onLinkPress} />
      <OutlinedButton text="view_Materials_For_The_Month" onPress={onPressMaterials} />
      <ActivityMaterial url={shownPage} goBack={() => setShownPage(undefined)} />
    </View>
  );
});

const Heading = ({ text }: { text: TextKey }) => (
  <DefaultText role="heading" aria-level={2} title={strings(text)} style={styles.heading} />
);

const OutlinedButton = ({ text, onPress }: { text: TextKey; onPress: () => void }) => (
  <Button label={strings(text)} onPress={onPress} style={styles.button} textStyle={styles.buttonText} />
);

const styles = StyleSheet.create({
  panel: { padding: 16, gap: 12 },
  heading: { fontFamily: FONTS.SFUITextBold, fontSize: FONTSIZE.subTitleSize, color: COLORS.titleText },
  text: {
    fontFamily: FONTS.SFUITextRegular,
    fontSize: FONTSIZE.categoryText,
    lineHeight: FONTSIZE.categoryText * 1.5,
    color: COLORS.slateGray,
  },
  button: {
    borderWidth: 1,
    borderRadius: 24,
    borderColor: COLORS.grossMotorTint,
    backgroundColor: 'white',
    boxShadow: 'none',
  },
  buttonText: { color: COLORS.grossMotorTint, fontSize: FONTSIZE.subTitleSize, fontFamily: FONTS.SFUITextMedium },
});

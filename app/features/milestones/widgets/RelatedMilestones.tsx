import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { DefaultText } from '../../../widgets';
import { milestonesById } from '../checklist';
import { MilestoneRow, type MilestoneRowProps } from './MilestoneRow';
import { useMilestoneMarks } from './useMilestoneMarks';

export interface RelatedMilestonesProps extends Pick<MilestoneRowProps, 'isKid' | 'tp' | 'showMilestoneActions'> {
  /** The ids that the activity names, as in "1,6". */
  milestones: string;
}

/** The milestones that an activity trains, to be ticked for the selected child; nothing when it names none. */
export function RelatedMilestones({ milestones, ...rights }: RelatedMilestonesProps) {
  const catalogue = useAppSelector((state) => state.milestones.milestones);
  const marks = useMilestoneMarks();
  const related = useMemo(() => milestonesById(catalogue, milestones), [catalogue, milestones]);
  if (related.length === 0) return null;
  return (
    <View style={styles.block}>
      <DefaultText
        role="heading"
        aria-level={2}
        title={strings('related_milestones_for_these_activity')}
        style={styles.heading}
      />
      <MilestoneRow
        {...rights}
        milestoneIds={related}
        onCheckClick={marks.onCheckClick}
        onEditClick={marks.onEditClick}
      />
      {marks.element}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  heading: {
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.subTitleSize,
    color: COLORS.titleText,
  },
});

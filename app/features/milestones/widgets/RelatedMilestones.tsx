import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { _wl_max_age, COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { DefaultText } from '../../../widgets';
import { _wl_calculateAge } from '../../children/ages';
import { selectedKid } from '../../children/selectors';
import { milestonesById } from '../checklist';
import { MilestoneRow, type MilestoneRowProps } from './MilestoneRow';
import { useMilestoneMarks } from './useMilestoneMarks';

interface RelatedMilestonesProps extends Pick<MilestoneRowProps, 'isKid' | 'tp' | 'showMilestoneActions'> {
  /** The ids that the activity names, as in "1,6". */
  milestones: string;
}

/** The milestones that an activity trains, to be ticked for the selected child; nothing when it names none. */
export function RelatedMilestones({ milestones, ...rights }: RelatedMilestonesProps) {
  const catalogue = useAppSelector((state) => state.milestones.milestones);
  const kid = useAppSelector(selectedKid);
  // What is ticked here counts to the month in which the child plays the activity.
  const age = kid ? Math.min(Math.max(_wl_calculateAge(kid.dob, kid.id, kid), 0), _wl_max_age) : 0;
  const marks = useMilestoneMarks(age);
  const related = useMemo(() => milestonesById(catalogue, milestones), [catalogue, milestones]);
  if (related.length === 0) return null;
  return (
    <View style={styles.block}>
      <DefaultText role="heading" title={strings('related_milestones_for_these_activity')} style={styles.heading} />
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
    paddingHorizontal: 16,
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.subTitleSize,
    color: COLORS.titleText,
  },
});

import { StyleSheet } from 'react-native';
import { getMilestoneColor } from '../../../config/catalogue/categoryLooks';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { replaceSpecialChars } from '../../../core/helpers/texts';
import { Button, DefaultText, Line } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';
import type { MilestoneRecord } from '../milestones';
import { BADGE_SPACE, BadgeCard } from './BadgeCard';
import { DateBoxes } from './DateBoxes';

interface MilestoneReachedPopUpProps {
  milestoneReached: boolean;
  milestone: MilestoneRecord | undefined;
  /** "YYYY-MM-DD". */
  pickerDate: string;
  /** The child's date of birth. */
  earliest?: string;
  onDateChange: (date: string) => void;
  _saveMilestone: () => void;
  _onClose: () => void;
}

/** Asks for the day on which the child reached a milestone. */
export function MilestoneReachedPopUp({
  milestoneReached,
  milestone,
  pickerDate,
  earliest,
  onDateChange,
  _saveMilestone,
  _onClose,
}: MilestoneReachedPopUpProps) {
  const color = getMilestoneColor(milestone?.category);
  return (
    <Popup visible={milestoneReached} label={strings('milestone_details')} onClose={_onClose} style={styles.popup}>
      <BadgeCard
        title={strings('milestone_details')}
        titleColor={color}
        badge={{ category: milestone?.category }}
        _onClose={_onClose}
      >
        <DefaultText title={replaceSpecialChars(milestone?.title ?? '')} style={styles.title} />
        <Line />
        <DefaultText title={strings('reached_on')} style={styles.reachedOn} />
        <DateBoxes date={pickerDate} earliest={earliest} onDateChange={onDateChange} label={strings('reached_on')} />
        <Button label={strings('84')} onPress={_saveMilestone} style={[styles.save, { backgroundColor: color }]} />
      </BadgeCard>
    </Popup>
  );
}

const styles = StyleSheet.create({
  popup: { width: 340, ...BADGE_SPACE },
  title: {
    marginBottom: 14,
    fontSize: FONTSIZE.titleSize,
    lineHeight: FONTSIZE.titleSize * 1.4,
    textAlign: 'center',
    color: COLORS.titleText,
  },
  reachedOn: { marginVertical: 12, fontSize: FONTSIZE.subTitleSize, textAlign: 'center', color: COLORS.slateGray },
  save: { marginTop: 20 },
});

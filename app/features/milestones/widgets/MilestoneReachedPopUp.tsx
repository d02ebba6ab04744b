import { StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { replaceSpecialChars } from '../../../core/helpers/texts';
import { Button, DefaultText, Line, PopUpCard } from '../../../widgets';
import { getMilestoneColor } from '../../../widgets/categoryVisuals';
import { Popup } from '../../../widgets/Popup';
import type { MilestoneRecord } from '../milestones';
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
      <PopUpCard header customHeader top={-44} category={milestone?.category} close onPressClose={_onClose}>
        <DefaultText role="heading" title={strings('milestone_details')} style={[styles.heading, { color }]} />
        <DefaultText title={replaceSpecialChars(milestone?.title ?? '')} style={styles.title} />
        <Line />
        <DefaultText title={strings('reached_on')} style={styles.reachedOn} />
        <DateBoxes date={pickerDate} earliest={earliest} onDateChange={onDateChange} label={strings('reached_on')} />
        <Button label={strings('84')} onPress={_saveMilestone} style={[styles.save, { backgroundColor: color }]} />
      </PopUpCard>
    </Popup>
  );
}

const styles = StyleSheet.create({
  popup: { width: 340, paddingTop: 44 },
  heading: { fontFamily: FONTS.SFUITextSemiBold, textAlign: 'center', marginTop: 12 },
  title: {
    marginVertical: 14,
    fontSize: FONTSIZE.titleSize,
    lineHeight: FONTSIZE.titleSize * 1.4,
    textAlign: 'center',
    color: COLORS.titleText,
  },
  reachedOn: { marginVertical: 12, fontSize: FONTSIZE.subTitleSize, textAlign: 'center', color: COLORS.slateGray },
  save: { marginTop: 20 },
});

import { StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';

interface LessonLabelProps {
  /** Counted from 1. */
  number: number;
  isExpanded: boolean;
  onPress: () => void;
}

/** Opens and closes what is written about a lesson. */
export const LessonLabel = ({ number, isExpanded, onPress }: LessonLabelProps) => (
  <Touchable aria-expanded={isExpanded} onPress={onPress} style={styles.label}>
    <DefaultText title={`${strings('lesson')} ${number}`} style={styles.text} />
    <Icon name={isExpanded ? 'chevron-up' : 'chevron-down'} size={20} color={COLORS.hamburgerBlue} />
  </Touchable>
);

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', alignSelf: 'flex-start', gap: 2 },
  text: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.bodyText },
});

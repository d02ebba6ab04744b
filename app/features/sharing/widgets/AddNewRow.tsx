import { StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';

interface AddNewRowProps {
  title: string;
  onPress: () => void;
}

/** Below a list, or in place of one: adds the next entry. */
export const AddNewRow = ({ title, onPress }: AddNewRowProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Icon name="plus-circle-outline" size={40} color={COLORS.primary} />
    <DefaultText title={title} style={styles.text} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', gap: 14, minHeight: 64 },
  text: { fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextSemiBold, color: COLORS.hamburgerBlue },
});

import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';

export const InformationNote = ({ text, color }: { text: string; color?: string }) => (
  <View style={styles.row}>
    <Icon name="information-outline" size={20} color={COLORS.primary} />
    <DefaultText title={text} style={[styles.text, color ? { color } : undefined]} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  text: { flex: 1, color: COLORS.reminder_text, fontSize: FONTSIZE.bodyText, lineHeight: FONTSIZE.bodyText * 1.4 },
});

import { StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';

/** In place of a list that could not be had. */
export const TryAgain = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.failure}>
    <DefaultText title={strings('soryMessage')} style={styles.text} />
    <Icon name="refresh" color={COLORS.hamburgerBlue} />
  </Touchable>
);

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: 10, padding: 30 },
  text: { color: COLORS.reminder_text, fontSize: FONTSIZE.subTitleSize, textAlign: 'center' },
});

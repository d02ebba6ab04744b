/*
 * Puts a message and a refresh icon into one button, so that a tap on either calls onPress; it
 * keeps no state, and what is tried again is up to the caller.
 */
import { StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../config/constants';
import { strings } from '../config/strings';
import { Icon } from './icons/Icon';
import { Touchable } from './Touchable';
import { DefaultText } from './texts';

/** Shown in place of what could not be loaded or drawn. */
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

/*
 * Draws a blue bar with a button for going back at its left and a right-aligned title beside it.
 * It keeps no state: the texts and what a tap does come from the props alone.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../config/constants';
import { strings } from '../config/strings';
import { IconButton } from './Touchable';
import { DefaultText } from './texts';

interface ActionBarProps {
  title?: string;
  subtitle?: string;
  /**
   * The subtitle is drawn only if this is set; passing `subtitle` alone shows nothing.
   */
  isSubtitle?: boolean;
  /**
   * Takes away the button but not its column of 50, so the title keeps the same room.
   */
  noLeft?: boolean;
  /**
   * Limits the title only.
   */
  numberOfLines?: number;
  onPress?: () => void;
}

export const ActionBar = ({ title, subtitle, isSubtitle, noLeft, numberOfLines, onPress }: ActionBarProps) => (
  <View style={styles.bar}>
    <View style={styles.left}>
      {!noLeft && <IconButton name="chevron-left" size={25} color="white" label={strings('back')} onPress={onPress} />}
    </View>
    <View style={styles.texts}>
      <DefaultText title={title} numberOfLines={numberOfLines} style={[styles.text, styles.title]} />
      {isSubtitle && <DefaultText title={subtitle} style={[styles.text, styles.subtitle]} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: { height: 45, flexDirection: 'row', alignItems: 'center', backgroundColor: COLORS.blueColor },
  left: { width: 50 },
  texts: { flex: 1, paddingRight: 10 },
  text: { color: 'white', textAlign: 'right', fontFamily: FONTS.HelveticaNeueLight },
  title: { fontSize: FONTSIZE.actionBarSize, lineHeight: FONTSIZE.actionBarSize },
  subtitle: { fontSize: FONTSIZE.categoryText, lineHeight: FONTSIZE.categoryText },
});

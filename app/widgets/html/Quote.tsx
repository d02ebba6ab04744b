import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../config/constants';
import { DefaultText } from '../texts';
import { HtmlView } from './HtmlView';

/** Somebody's words between quotation marks. */
export const Quote = ({ html }: { html: string }) => (
  <View style={styles.quote}>
    <DefaultText title="“" style={styles.mark} aria-hidden />
    <HtmlView html={html} style={styles.words} />
    <DefaultText title="”" style={[styles.mark, styles.closing]} aria-hidden />
  </View>
);

const styles = StyleSheet.create({
  quote: { paddingHorizontal: 14, paddingVertical: 8, borderRadius: 8, backgroundColor: COLORS.light_blue_background },
  mark: { marginBottom: -20, color: COLORS.primary, fontSize: 40, lineHeight: 44, fontFamily: FONTS.fontDefaultBold },
  closing: { alignSelf: 'flex-end' },
  words: {
    color: COLORS.reminder_text,
    fontSize: FONTSIZE.subTitleSize,
    lineHeight: FONTSIZE.subTitleSize * 1.45,
  },
});

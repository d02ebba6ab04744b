import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { type Language, strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';

interface OverviewWidgetsProps {
  /** How many lessons there are. */
  sessions: number;
  /** Minutes. */
  duration: number;
  /** Left out where it is not known. */
  language: Language | undefined;
}

/** A class in figures. */
export const OverviewWidgets = ({ sessions, duration, language }: OverviewWidgetsProps) => (
  <View style={styles.row}>
    <Figure title={strings(sessions === 1 ? 'lesson' : '454')} value={String(sessions)} />
    <View style={styles.divider} />
    <Figure title={strings('full_length')} value={`${duration}m`} />
    {language && (
      <>
        <View style={styles.divider} />
        <Figure title={strings('language_text')} value={strings(language === 'en' ? 'in_english' : 'in_spanish')} />
      </>
    )}
  </View>
);

const Figure = ({ title, value }: { title: string; value: string }) => (
  <View style={styles.cell}>
    <DefaultText title={title} numberOfLines={1} fontScaling={false} style={styles.title} />
    <DefaultText title={value} numberOfLines={1} style={styles.value} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginVertical: 16 },
  cell: { flex: 1, alignItems: 'center', gap: 4 },
  divider: { width: 1, backgroundColor: COLORS.separator },
  title: { color: COLORS.gray_text_color, fontSize: FONTSIZE.bodyText },
  value: { color: COLORS.class_text_color, fontSize: FONTSIZE.titleSize, fontFamily: FONTS.SFUITextSemiBold },
});

import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '../../../config/constants';
import { getLocalTime } from '../../../core/helpers/dates';
import { DefaultText } from '../../../widgets';
import { useLanguage } from '../useClassLook';

interface DateLabelProps {
  /** UTC; without one nothing is drawn. */
  dateValue?: string | null;
  /** The month above the day instead of beside it. */
  column?: boolean;
}

/** A class's start on its picture, in white. */
export function RecommendDateLabel({ dateValue, column = false }: DateLabelProps) {
  const language = useLanguage();
  if (!dateValue) return null;
  return (
    <View style={[styles.white, column ? styles.column : styles.row]}>
      <DefaultText
        title={getLocalTime(dateValue, 'MMM', language).toUpperCase()}
        fontScaling={false}
        style={[styles.slate, styles.shortMonth]}
      />
      <DefaultText
        title={getLocalTime(dateValue, 'D')}
        fontScaling={false}
        style={[styles.slate, column ? styles.largeDay : styles.smallDay]}
      />
    </View>
  );
}

/** Of a grey label. */
export const DATE_WIDTH = 45;

/** When a group of lessons begins, in grey. */
export function ExploreDateLabel({ dateValue, column = false }: DateLabelProps) {
  const language = useLanguage();
  if (!dateValue) return null;
  return (
    <View style={[styles.grey, column ? styles.column : styles.row]}>
      <DefaultText title={getLocalTime(dateValue, 'MMM', language)} fontScaling={false} style={styles.black} />
      <DefaultText
        title={getLocalTime(dateValue, 'D')}
        fontScaling={false}
        style={[styles.black, column && styles.largeDay]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2 },
  column: { alignItems: 'center' },
  white: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 3, backgroundColor: 'white' },
  grey: { width: DATE_WIDTH, paddingVertical: 2, borderRadius: 5, backgroundColor: 'rgb(192,192,192)' },
  slate: { color: COLORS.checkBoxColor },
  shortMonth: { fontSize: 8, fontFamily: FONTS.SFUITextBold },
  smallDay: { fontSize: 9, fontFamily: FONTS.SFUITextBold },
  largeDay: { fontSize: 15, marginTop: -3 },
  black: { color: 'black', fontSize: 11, fontFamily: FONTS.SFUITextSemiBold },
});

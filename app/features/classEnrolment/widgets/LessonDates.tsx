import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { dateText } from '../../classCatalogue/lessonDates';
import { useLanguage } from '../../classCatalogue/useClassLook';
import type { DatedSchedule } from '../startDates';

/** The dates of all lessons that are booked together. */
export function LessonDates({ sessions }: { sessions: DatedSchedule[] }) {
  const language = useLanguage();
  return (
    <View style={styles.table}>
      <Row cells={[strings('day_text'), strings('date'), strings('lesson')]} isHeading />
      {sessions.map(({ id, utc_date_time: start }, at) => (
        <Row key={id} cells={[dateText(start, 'dddd', language), dateText(start, 'MMM D', language), String(at + 1)]} />
      ))}
    </View>
  );
}

const Row = ({ cells, isHeading = false }: { cells: [string, string, string]; isHeading?: boolean }) => (
  <View style={[styles.row, !isHeading && styles.ruled]}>
    {cells.map((cell, at) => (
      <DefaultText key={at} title={cell} style={[styles.cell, at === 2 && styles.last, isHeading && styles.heading]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  table: { marginTop: 10 },
  row: { flexDirection: 'row', gap: 6, paddingVertical: 5 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: COLORS.lineColor },
  cell: { flex: 1, color: COLORS.reminder_text, fontSize: FONTSIZE.bodyText },
  last: { flex: 0.6, textAlign: 'center' },
  heading: { color: COLORS.class_text_color, fontFamily: FONTS.SFUITextSemiBold },
});

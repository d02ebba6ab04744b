import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { dateText } from '../../classCatalogue/lessonDates';
import { useLanguage } from '../../classCatalogue/useClassLook';
import type { ScheduleSessionRow } from '../records';

interface SessionDatesProps {
  sessions: ScheduleSessionRow[];
  /** Stands out. */
  current: ScheduleSessionRow;
}

/** All dates of an enrolment. */
export function SessionDates({ sessions, current }: SessionDatesProps) {
  const language = useLanguage();
  return (
    <View accessible>
      <View style={styles.row}>
        <DefaultText title={strings('day_text')} style={[styles.cell, styles.heading]} />
        <DefaultText title={strings('date')} style={[styles.cell, styles.heading]} />
      </View>
      {sessions.map((session) => (
        <View key={session.schedule_id} style={[styles.row, styles.ruled, session === current && styles.current]}>
          <DefaultText title={dateText(session.utc_date_time, 'dddd', language)} style={styles.cell} />
          <DefaultText title={dateText(session.utc_date_time, 'MMM D', language)} style={styles.cell} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6, paddingHorizontal: 6, paddingVertical: 5 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: COLORS.lineColor },
  current: { backgroundColor: COLORS.articleBg },
  cell: { flex: 1, color: COLORS.reminder_text, fontSize: FONTSIZE.bodyText },
  heading: { color: COLORS.class_text_color, fontFamily: FONTS.SFUITextSemiBold },
});

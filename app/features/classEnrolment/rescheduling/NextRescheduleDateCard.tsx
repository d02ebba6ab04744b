import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { plural, strings } from '../../../config/strings';
import { useWindowSize } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { dateText, lessonTime } from '../../classCatalogue/lessonDates';
import { useLanguage } from '../../classCatalogue/useClassLook';
import type { OpenDate } from './openGroups';

interface NextRescheduleDateCardProps {
  /** The lessons of one group. */
  scheduleInfo: OpenDate[];
  isSelected: boolean;
  onSelect: () => void;
}

/** A group of lessons to choose. */
export function NextRescheduleDateCard({ scheduleInfo, isSelected, onSelect }: NextRescheduleDateCardProps) {
  const language = useLanguage();
  const { width } = useWindowSize();
  const [first] = scheduleInfo;
  if (!first) return null;
  const text = (lesson: OpenDate, format: string) => dateText(lesson.utc_date_time, format, language);
  const colour = isSelected && styles.chosenText;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      label={`${text(first, 'dddd, MMMM D')}, ${lessonTime(first)}`}
      onPress={onSelect}
      style={[styles.card, { width: (width * 2) / 3 }, isSelected && styles.chosen]}
    >
      <View style={[styles.upper, isSelected && styles.chosenUpper]}>
        <View style={styles.day}>
          <DefaultText title={text(first, 'ddd').toUpperCase()} style={[styles.small, colour]} />
          <DefaultText title={text(first, 'D')} style={[styles.number, colour]} />
          <DefaultText title={text(first, 'MMM').toUpperCase()} style={[styles.small, colour]} />
        </View>
        <View style={styles.time}>
          <DefaultText title={lessonTime(first)} style={[styles.small, colour]} />
          <DefaultText title={strings('session_1_of', { count: scheduleInfo.length })} style={[styles.small, colour]} />
        </View>
      </View>
      {scheduleInfo.length > 1 && (
        <View style={styles.table}>
          <Row cells={[plural('sessions'), strings('day_text'), strings('date')]} isHeading />
          {scheduleInfo.map((lesson, at) => (
            <Row key={lesson.schedule_id} cells={[String(at + 1), text(lesson, 'dddd'), text(lesson, 'MMM D')]} />
          ))}
        </View>
      )}
    </Touchable>
  );
}

const Row = ({ cells, isHeading = false }: { cells: string[]; isHeading?: boolean }) => (
  <View style={styles.row}>
    {cells.map((cell) => (
      <DefaultText key={cell} title={cell} style={[styles.cell, isHeading && styles.heading]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: {
    justifyContent: 'flex-start',
    borderWidth: 1,
    borderColor: COLORS.separator,
    borderRadius: 8,
    overflow: 'hidden',
  },
  chosen: { borderColor: COLORS.hamburgerBlue },
  upper: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 12 },
  chosenUpper: { backgroundColor: COLORS.hamburgerBlue },
  chosenText: { color: 'white' },
  day: { alignItems: 'center' },
  time: { flex: 1, gap: 4 },
  small: { color: COLORS.titleText, fontSize: FONTSIZE.categorySubText, fontFamily: FONTS.SFUITextMedium },
  number: { color: COLORS.titleText, fontSize: FONTSIZE.fontSize22, fontFamily: FONTS.SFUITextBold },
  table: { padding: 12, gap: 4 },
  row: { flexDirection: 'row', gap: 6 },
  cell: { flex: 1, color: COLORS.reminder_text, fontSize: FONTSIZE.categorySubText },
  heading: { fontFamily: FONTS.SFUITextBold },
});

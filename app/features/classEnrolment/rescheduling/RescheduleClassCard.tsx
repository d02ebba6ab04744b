import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import type { ShownClass } from '../../classCatalogue/cardRules';
import { type DatedLesson, dateWords, lessonTime } from '../../classCatalogue/lessonDates';
import { useLanguage } from '../../classCatalogue/useClassLook';
import { ClassPicture, ClassTitle } from '../../classCatalogue/widgets/classParts';

export type BookedClass = DatedLesson & Pick<ShownClass, 'title' | 'mdate' | 'image_url' | 'class_session_count'>;

/** An enrolled class with the date that is about to change. Nothing without a date. */
export function RescheduleClassCard({ selectedClass }: { selectedClass: BookedClass }) {
  const language = useLanguage();
  if (!selectedClass.utc_date_time || !selectedClass.session) return null;
  const lessons = Math.trunc(Number(selectedClass.class_session_count) || 1);
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <ClassPicture classObj={selectedClass} />
      </View>
      <View style={styles.texts}>
        <DefaultText
          title={dateWords(selectedClass.utc_date_time, 'ddd MMM D', language).toUpperCase()}
          style={styles.date}
        />
        <DefaultText title={lessonTime(selectedClass)} style={styles.text} />
        <ClassTitle title={selectedClass.title} />
        <DefaultText
          title={lessons === 1 ? `${strings('session')} 1` : strings('session_1_of', { count: lessons })}
          style={styles.text}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: 100,
    borderWidth: 1,
    borderColor: COLORS.separator,
    borderRadius: 8,
    overflow: 'hidden',
  },
  picture: { width: 90, backgroundColor: COLORS.articleBg },
  texts: { flex: 1, padding: 8, gap: 2 },
  date: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.categorySubText, fontFamily: FONTS.SFUITextBold },
  text: { color: COLORS.reminder_text, fontSize: FONTSIZE.categorySubText },
});

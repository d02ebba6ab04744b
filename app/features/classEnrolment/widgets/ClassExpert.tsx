import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { push } from '../../../core/navigation/service';
import { DefaultText } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { ClassSectionTitle } from './ClassSectionTitle';
import { type ListedTeacher, TeacherCard } from './TeacherCard';

interface ClassExpertProps {
  teacher?: ListedTeacher;
  /** Html. */
  teacher_experience: string;
}

/** Who teaches a class, and what the instructor says of it. */
export function ClassExpert({ teacher, teacher_experience }: ClassExpertProps) {
  const open = () => push('ExpertProfile', { teacher, isFromClassDetails: true });
  return (
    <View style={styles.section}>
      <ClassSectionTitle title={strings('your_expert')} />
      {teacher && <TeacherCard teacher={teacher} classDetails navToExpertProfile={open} />}
      {teacher?.teacher_expertise && <DefaultText title={teacher.teacher_expertise} style={styles.expertise} />}
      {teacher_experience !== '' && (
        <View style={styles.quote}>
          <DefaultText title="“" style={styles.mark} aria-hidden />
          <HtmlView html={teacher_experience} style={styles.words} />
          <DefaultText title="”" style={[styles.mark, styles.closing]} aria-hidden />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10 },
  expertise: { color: COLORS.reminder_text, fontSize: FONTSIZE.subTitleSize, fontFamily: FONTS.SFUITextMedium },
  quote: { paddingHorizontal: 14, paddingVertical: 8, borderRadius: 8, backgroundColor: COLORS.light_blue_background },
  mark: { height: 24, color: COLORS.primary, fontSize: 40, lineHeight: 44, fontFamily: FONTS.fontDefaultBold },
  closing: { alignSelf: 'flex-end' },
  words: {
    color: COLORS.reminder_text,
    fontSize: FONTSIZE.subTitleSize,
    lineHeight: FONTSIZE.subTitleSize * 1.45,
  },
});

import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { pushScreen } from '../../../core/navigation/service';
import { DefaultText } from '../../../widgets';
import { Quote } from '../../../widgets/html/Quote';
import { ClassSectionTitle } from './ClassSectionTitle';
import { type ListedTeacher, TeacherCard } from './TeacherCard';

interface ClassExpertProps {
  teacher?: ListedTeacher;
  /** Html. */
  teacher_experience: string;
}

/** Who teaches a class, and what the instructor says of it. */
export function ClassExpert({ teacher, teacher_experience }: ClassExpertProps) {
  const open = () => pushScreen('ExpertProfile', { teacher, isFromClassDetails: true });
  return (
    <View style={styles.section}>
      <ClassSectionTitle title={strings('your_expert')} />
      {teacher && <TeacherCard teacher={teacher} classDetails navToExpertProfile={open} />}
      {teacher?.teacher_expertise && <DefaultText title={teacher.teacher_expertise} style={styles.expertise} />}
      {teacher_experience !== '' && <Quote html={teacher_experience} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10 },
  expertise: { color: COLORS.reminder_text, fontSize: FONTSIZE.subTitleSize, fontFamily: FONTS.SFUITextMedium },
});

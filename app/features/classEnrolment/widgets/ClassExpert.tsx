import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { pushScreen } from '../../../core/navigation/service';
import { DefaultText } from '../../../widgets';
import { Quote } from '../../../widgets/html/Quote';
import type { Expert } from '../../classCatalogue/records';
import { useLanguage } from '../../classCatalogue/useClassLook';
import { ClassSectionTitle } from './ClassSectionTitle';
import { type ListedTeacher, TeacherCard } from './TeacherCard';

/** The server's search tells names alone; with these there is no profile to open. */
const hasProfile = (teacher: ListedTeacher): teacher is ListedTeacher & Expert => 'id' in teacher && !!teacher.id;

const open = (teacher: ListedTeacher) => {
  if (hasProfile(teacher)) pushScreen('ExpertProfile', { teacher, isFromClassDetails: true });
};

interface ClassExpertProps {
  teacher?: ListedTeacher;
  /** Html. */
  teacher_experience: string;
}

/** Who teaches a class, and what the instructor says of it. */
export function ClassExpert({ teacher, teacher_experience }: ClassExpertProps) {
  const expertise = useLanguage() === 'es' ? teacher?.teacher_expertise_es : teacher?.teacher_expertise;
  return (
    <View style={styles.section}>
      <ClassSectionTitle title={strings('your_expert')} />
      {teacher && <TeacherCard teacher={teacher} classDetails navToExpertProfile={open} />}
      {!!expertise && <DefaultText title={expertise} style={styles.expertise} />}
      {teacher_experience !== '' && <Quote html={teacher_experience} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10 },
  expertise: { color: COLORS.reminder_text, fontSize: FONTSIZE.subTitleSize, fontFamily: FONTS.SFUITextMedium },
});

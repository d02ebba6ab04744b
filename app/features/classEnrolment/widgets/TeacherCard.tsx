import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { counted } from '../../../config/strings';
import type { TeacherRecord } from '../../../data/database/records';
import { DefaultText, Line } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { useSingleTap } from '../../../widgets/useSingleTap';
import { fullName, type ShownTeacher } from '../../classCatalogue/cardRules';
import { useLanguage } from '../../classCatalogue/useClassLook';
import { TeacherPortrait } from '../../classCatalogue/widgets/TeacherPortrait';

type Nullable<T> = { [K in keyof T]?: T[K] | null };
export type ListedTeacher = ShownTeacher &
  Nullable<Pick<TeacherRecord, 'completed_classes_count' | 'teacher_expertise' | 'teacher_expertise_es'>>;

interface TeacherCardProps<T extends ListedTeacher> {
  teacher: T | undefined;
  navToExpertProfile: (teacher: T) => void;
  /** Among those who give the session that attended classes earn: with the field of work in place of the experience. */
  liveClassPromoExperts?: boolean;
  /** On the page of a class: smaller, and without a line below. */
  classDetails?: boolean;
  teacherTextStyle?: StyleProp<TextStyle>;
  classCountStyle?: StyleProp<TextStyle>;
}

/** From so many classes on an instructor's experience is worth a line. */
const SHOWN_FROM = 5;

/** "12 Classes Completed"; nothing for a beginner. */
const completedClassesText = (count: number | null | undefined): string =>
  count && count >= SHOWN_FROM ? counted(count, 'classes_completed') : '';

/** An instructor in a list, with the way to the profile. */
export function TeacherCard<T extends ListedTeacher>(props: TeacherCardProps<T>) {
  const { teacher, navToExpertProfile, liveClassPromoExperts, classDetails, teacherTextStyle, classCountStyle } = props;
  const isSpanish = useLanguage() === 'es';
  const open = useSingleTap(() => teacher && navToExpertProfile(teacher));
  if (!teacher) return null;
  const expertise = isSpanish ? teacher.teacher_expertise_es : teacher.teacher_expertise;
  const line = liveClassPromoExperts ? expertise : completedClassesText(teacher.completed_classes_count);
  return (
    <View>
      <Touchable onPress={open} style={styles.row}>
        <View style={styles.ring}>
          <TeacherPortrait teacher={teacher} size={classDetails ? 50 : 80} />
        </View>
        <View style={styles.texts}>
          <DefaultText title={fullName(teacher)} style={[styles.name, teacherTextStyle]} />
          {!!line && <DefaultText title={line} style={[styles.line, classCountStyle]} />}
        </View>
      </Touchable>
      {!classDetails && <Line />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 10 },
  ring: { padding: 2, borderRadius: 50, borderWidth: 1, borderColor: COLORS.separator },
  texts: { flex: 1, gap: 3 },
  name: { color: COLORS.titleText, fontSize: FONTSIZE.subTitleSize, fontFamily: FONTS.SFUITextSemiBold },
  line: { color: COLORS.gray_text_color, fontSize: FONTSIZE.bodyText },
});

import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { getLimitedText } from '../../../core/helpers/cutTexts';
import { DefaultText } from '../../../widgets';
import { fullName, type ShownTeacher } from '../cardRules';
import { TeacherPortrait } from './TeacherPortrait';

interface TeacherRowProps {
  teacher: ShownTeacher;
  /** Side of the picture. */
  size?: number;
  /** Longer names are cut. */
  maxCharacters?: number;
  style?: StyleProp<ViewStyle>;
}

/** An instructor in one line, which stays empty for a class without one. */
export function TeacherRow({ teacher, size = 15, maxCharacters, style }: TeacherRowProps) {
  const name = fullName(teacher);
  return (
    <View style={[styles.row, style]}>
      {name !== '' && <TeacherPortrait teacher={teacher} size={size} />}
      <DefaultText
        title={maxCharacters ? getLimitedText(name, maxCharacters) : name}
        numberOfLines={1}
        fontScaling={false}
        style={styles.name}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  name: { flexShrink: 1, color: COLORS.reminder_text, fontSize: FONTSIZE.categorySubText },
});

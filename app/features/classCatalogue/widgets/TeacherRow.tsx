import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { getLimitedText } from '../../../core/helpers/cutTexts';
import { teacherPicture } from '../../../data/pictures';
import { usePicture } from '../../../data/usePicture';
import { DefaultText } from '../../../widgets';
import { fullName, type ShownTeacher } from '../cardRules';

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
  const picture = teacherPicture(teacher);
  // without the instructor's date it could not be told when a kept picture is out of date
  const address = usePicture(teacher.mdate ? picture : undefined) ?? (teacher.mdate ? undefined : picture?.url);
  const name = fullName(teacher);
  return (
    <View style={[styles.row, style]}>
      {name !== '' && (
        <View style={[styles.place, { width: size, height: size, borderRadius: size / 2 }]}>
          {address && <Image source={{ uri: address }} style={styles.picture} aria-hidden />}
        </View>
      )}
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
  place: { overflow: 'hidden', backgroundColor: COLORS.articleBg },
  picture: { width: '100%', height: '100%' },
  name: { flexShrink: 1, color: COLORS.reminder_text, fontSize: FONTSIZE.categorySubText },
});

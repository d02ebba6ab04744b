import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FONTS } from '../../../config/constants';
import { teacherPicture } from '../../../data/pictures';
import { usePicture } from '../../../data/usePicture';
import { DefaultText } from '../../../widgets';
import type { ShownTeacher } from '../cardRules';

const initials = ({ first_name, last_name }: ShownTeacher) =>
  [first_name, last_name].map((name) => name?.trim().charAt(0).toUpperCase()).join('');

interface TeacherPortraitProps {
  teacher: ShownTeacher;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** An instructor's picture; the initials for one without. */
export function TeacherPortrait({ teacher, size, style }: TeacherPortraitProps) {
  const picture = teacherPicture(teacher);
  // without the instructor's date it could not be told when a kept picture is out of date
  const address = usePicture(teacher.mdate ? picture : undefined) ?? (teacher.mdate ? undefined : picture?.url);
  return (
    <View style={[styles.place, { width: size, height: size, borderRadius: size / 2 }, style]} aria-hidden>
      {!teacher.image && (
        <DefaultText
          title={initials(teacher)}
          fontScaling={false}
          style={[styles.initials, { fontSize: Math.max(size / 4, SMALLEST) }]}
        />
      )}
      {address && <Image source={{ uri: address }} style={styles.picture} />}
    </View>
  );
}

/** Two letters of it fit into the small discs of class cards. */
const SMALLEST = 8;

const styles = StyleSheet.create({
  place: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center', backgroundColor: '#BDBDBD' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  initials: { color: 'white', fontFamily: FONTS.SFUITextSemiBold },
});

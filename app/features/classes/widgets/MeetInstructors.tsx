import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { teacherPicture } from '../../../data/pictures';
import { usePicture } from '../../../data/usePicture';
import { Card, DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { fullName, type ShownTeacher } from '../cardRules';

const initials = ({ first_name, last_name }: ShownTeacher) =>
  [first_name, last_name].map((name) => name?.trim().charAt(0).toUpperCase()).join('');

interface MeetInstructorsProps<T extends ShownTeacher> {
  teacher: T;
  navToExpertProfile: (teacher: T) => void;
}

/** An instructor, with the way to the profile. */
export function MeetInstructors<T extends ShownTeacher>({ teacher, navToExpertProfile }: MeetInstructorsProps<T>) {
  const address = usePicture(teacherPicture(teacher));
  const name = fullName(teacher);
  return (
    <Card style={styles.card}>
      <View style={styles.portrait}>
        {!teacher.image && <DefaultText title={initials(teacher)} fontScaling={false} style={styles.initials} />}
        {address && <Image source={{ uri: address }} style={styles.picture} aria-hidden />}
      </View>
      <DefaultText title={name} numberOfLines={1} style={styles.name} />
      <Touchable
        label={`${strings('viewProfile')}: ${name}`}
        onPress={() => navToExpertProfile(teacher)}
        style={styles.button}
      >
        <View style={styles.pill}>
          <DefaultText title={strings('viewProfile')} fontScaling={false} style={styles.buttonText} />
        </View>
      </Touchable>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: 160, height: 205, alignItems: 'center', paddingHorizontal: 10 },
  portrait: {
    width: 90,
    height: 90,
    borderRadius: 45,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#BDBDBD',
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  initials: { color: 'white', fontSize: 20, fontFamily: FONTS.SFUITextSemiBold },
  name: { marginTop: 8, color: COLORS.titleText, fontSize: FONTSIZE.bodyText, fontFamily: FONTS.SFUITextSemiBold },
  button: { marginTop: 'auto', alignSelf: 'stretch' },
  pill: {
    paddingVertical: 7,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: COLORS.primary,
  },
  buttonText: { color: COLORS.hamburgerBlue, fontSize: 13, fontFamily: FONTS.SFUITextMedium, textAlign: 'center' },
});

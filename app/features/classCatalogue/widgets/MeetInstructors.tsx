import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { Card, DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { fullName, type ShownTeacher } from '../cardRules';
import { TeacherPortrait } from './TeacherPortrait';

interface MeetInstructorsProps<T extends ShownTeacher> {
  teacher: T;
  navToExpertProfile: (teacher: T) => void;
}

/** An instructor, with the way to the profile. */
export function MeetInstructors<T extends ShownTeacher>({ teacher, navToExpertProfile }: MeetInstructorsProps<T>) {
  const name = fullName(teacher);
  return (
    <Card style={styles.card}>
      <TeacherPortrait teacher={teacher} size={90} />
      {/* the button says it, too */}
      <DefaultText aria-hidden title={name} numberOfLines={1} style={styles.name} />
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

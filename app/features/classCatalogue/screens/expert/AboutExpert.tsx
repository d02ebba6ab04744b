import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../../config/constants';
import { counted, strings } from '../../../../config/strings';
import { plainText } from '../../../../core/helpers/texts';
import { teacherPicture } from '../../../../data/pictures';
import { usePicture } from '../../../../data/usePicture';
import { DefaultText, Line } from '../../../../widgets';
import { HtmlView } from '../../../../widgets/html/HtmlView';
import { Touchable } from '../../../../widgets/Touchable';
import { fullName } from '../../cardRules';
import type { Expert } from '../../records';
import { useLanguage } from '../../useClassLook';
import { TeacherPortrait } from '../../widgets/TeacherPortrait';

interface AboutExpertProps {
  teacher: Expert;
  completedCount: number;
  /** Stands under the name. */
  children: ReactNode;
}

export function AboutExpert({ teacher, completedCount, children }: AboutExpertProps) {
  const language = useLanguage();
  return (
    <View>
      <Picture teacher={teacher} />
      <View style={styles.texts}>
        <DefaultText role="heading" aria-level={1} title={fullName(teacher)} style={styles.name} />
        {completedCount >= 5 && (
          <DefaultText title={counted(completedCount, 'classes_completed').toLowerCase()} style={styles.completed} />
        )}
        {children}
        <DefaultText role="heading" aria-level={2} title={strings('about')} style={styles.heading} />
        <Biography html={teacher[`teacher_bio_${language}`]} />
        <Line />
        <DefaultText role="heading" aria-level={2} title={strings('degree_certification')} style={styles.heading} />
        <HtmlView html={teacher[`teacher_degrees_${language}`] ?? ''} style={styles.text} />
        <Line />
      </View>
    </View>
  );
}

/** As wide as the page. */
function Picture({ teacher }: { teacher: Expert }) {
  const address = usePicture(teacherPicture(teacher));
  if (!teacher.image) return <TeacherPortrait teacher={teacher} size={130} style={styles.initials} />;
  return (
    <View style={styles.picture}>
      {address && <Image source={{ uri: address }} style={StyleSheet.absoluteFill} resizeMode="cover" aria-hidden />}
    </View>
  );
}

/** A longer biography is folded to this. */
const LONG_TEXT = 180;
const CLIPPED = { maxCharacters: 165, numberOfLines: 6 };

function Biography({ html }: { html: string | null | undefined }) {
  const [clipped, setClipped] = useState(true);
  const isLong = plainText(html).length > LONG_TEXT;
  return (
    <View>
      <HtmlView html={html ?? ''} {...(isLong && clipped && CLIPPED)} style={styles.text} />
      {isLong && (
        <Touchable onPress={() => setClipped(!clipped)} aria-expanded={!clipped} style={styles.toggle}>
          <DefaultText title={strings(clipped ? 'more_text' : 'less_text')} style={styles.toggleText} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1, backgroundColor: COLORS.articleBg },
  initials: { alignSelf: 'center', marginTop: 80 },
  texts: { paddingHorizontal: 14, paddingTop: 16, gap: 12 },
  name: {
    color: COLORS.titleText,
    fontSize: FONTSIZE.dialog_size,
    fontFamily: FONTS.SFUITextBold,
    textAlign: 'center',
  },
  completed: { marginTop: -8, color: COLORS.gray_text_color, fontSize: FONTSIZE.bodyText, textAlign: 'center' },
  heading: { color: COLORS.titleText, fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextSemiBold },
  text: { color: COLORS.reminder_text },
  toggle: { alignSelf: 'flex-end', alignItems: 'flex-end', marginTop: -6 },
  toggleText: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.subTitleSize },
});

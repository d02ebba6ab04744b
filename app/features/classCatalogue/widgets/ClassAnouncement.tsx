import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { isTablet } from '../../../platform/device';
import { Button, Card, DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { useLanguage } from '../useClassLook';

const PICTURES = {
  en: require('../../../../src/assets/images/v4/announcement_en.gif'),
  es: require('../../../../src/assets/images/v4/announcement_es.gif'),
};

/** Invites to the classes from elsewhere in the app. */
export function ClassAnouncement({ onPress }: { onPress: () => void }) {
  const language = useLanguage();
  const title = strings('have_you_tried_virtual_class');
  return (
    <Card style={styles.card}>
      <Touchable onPress={onPress}>
        <DefaultText title={strings('expert_classes')} style={styles.label} />
        <Image source={PICTURES[language]} style={styles.picture} resizeMode="contain" aria-hidden />
        <DefaultText role="heading" aria-level={2} title={title} style={styles.title} />
        <DefaultText title={strings('live_class')} style={styles.text} />
      </Touchable>
      <Button label={strings('browse_classes_now')} onPress={onPress} style={styles.button} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: isTablet ? 16 : 10, borderRadius: 10, gap: 17 },
  label: { color: COLORS.gray_text_color, fontSize: FONTSIZE.categorySubText },
  picture: { alignSelf: 'center', width: 300, maxWidth: '100%', height: 145, marginVertical: 8 },
  title: {
    color: COLORS.titleText,
    fontSize: FONTSIZE.subTitleSize,
    fontFamily: FONTS.SFUITextBold,
    textAlign: 'center',
  },
  text: { marginTop: 5, color: COLORS.reminder_text, fontSize: FONTSIZE.bodyText, textAlign: 'center' },
  button: { borderRadius: 24 },
});

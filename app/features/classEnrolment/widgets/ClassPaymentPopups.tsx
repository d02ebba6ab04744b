import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText, PopUpCard } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';

const POPUPS = {
  processing: {
    title: 'payment_processing',
    picture: require('../../../../src/assets/images/v4/paymentProcessing.png'),
    text: 'payment_processing_desc',
  },
  success: {
    title: 'payment_success',
    picture: require('../../../../src/assets/images/v4/paymentProcessingSuccess.gif'),
    text: 'payment_success_desc',
  },
  failed: {
    title: 'payement_failed',
    picture: require('../../../../src/assets/images/v4/paymentProcessingFailed.gif'),
    text: 'payment_failed_desc',
  },
} as const;

interface ClassPaymentPopupsProps {
  /** Without it the popup is closed. */
  type: keyof typeof POPUPS | undefined;
  onClose: () => void;
}

/** How the enrolment in a private class is going. */
export function ClassPaymentPopups({ type, onClose }: ClassPaymentPopupsProps) {
  const { title, picture, text } = POPUPS[type ?? 'processing'];
  return (
    <Popup visible={type !== undefined} label={strings(title)} dim={0.8} firm onClose={onClose}>
      <PopUpCard close onPressClose={onClose} style={styles.card}>
        <DefaultText role="heading" aria-level={1} title={strings(title)} style={styles.title} />
        <Image source={picture} style={styles.picture} resizeMode="contain" aria-hidden />
        <DefaultText title={strings(text)} style={styles.text} />
      </PopUpCard>
    </Popup>
  );
}

const styles = StyleSheet.create({
  card: { width: 340, maxWidth: '100%', paddingBottom: 30 },
  title: {
    color: COLORS.class_text_color,
    fontSize: FONTSIZE.fontSize20,
    fontFamily: FONTS.SFUITextBold,
    textAlign: 'center',
  },
  picture: { alignSelf: 'center', width: 180, height: 150, marginVertical: 16 },
  text: { color: COLORS.reminder_text, fontSize: FONTSIZE.titleSize, textAlign: 'center' },
});

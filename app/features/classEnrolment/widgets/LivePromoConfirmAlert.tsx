import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { Card, DefaultText } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';

/** Confirms that a session has been asked for. */
export const LivePromoConfirmAlert = ({ shown, hide }: { shown: boolean; hide: () => void }) => (
  <Popup visible={shown} label={strings('live_promo_alert_title')} dim={0.8} firm onClose={hide}>
    <Card style={styles.card}>
      <DefaultText role="heading" aria-level={1} title={strings('live_promo_alert_title')} style={styles.title} />
      <Image source={SENT} style={styles.picture} resizeMode="contain" aria-hidden />
      <DefaultText title={strings('live_promo_alert_desc')} style={styles.text} />
    </Card>
  </Popup>
);

const SENT = require('../../../../src/assets/images/v4/sentGraphic.png');

const styles = StyleSheet.create({
  card: { width: 320, maxWidth: '100%', alignItems: 'center', padding: 24, gap: 14 },
  title: {
    color: COLORS.titleText,
    fontSize: FONTSIZE.titleSizeHeading,
    fontFamily: FONTS.SFUITextBold,
    textAlign: 'center',
  },
  picture: { width: 180, height: 180 },
  text: { color: COLORS.reminder_text, fontSize: FONTSIZE.titleSize, textAlign: 'center' },
});

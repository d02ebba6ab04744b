import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText, PopUpCard } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';
import { useShownFor } from '../../../widgets/useShownFor';

const SHOWN_FOR = 3000;

/** Thanks for a suggestion. */
export const useThanks = () => useShownFor(SHOWN_FOR);

export const SuggestThankFeedback = ({ shown, hide }: Pick<ReturnType<typeof useThanks>, 'shown' | 'hide'>) => (
  <Popup visible={shown} label={strings('thanks_for_feedback')} dim={0.8} firm onClose={hide}>
    <PopUpCard style={styles.card}>
      <Image source={SENT} style={styles.picture} resizeMode="contain" aria-hidden />
      <DefaultText title={strings('thanks_for_feedback')} style={styles.title} />
      <DefaultText title={strings('we_will_share_with_instructor')} style={styles.text} />
    </PopUpCard>
  </Popup>
);

const SENT = require('../../../../src/assets/images/v4/suggestionSent.png');

const styles = StyleSheet.create({
  card: { width: 320, maxWidth: '100%', alignItems: 'center', paddingBottom: 60 },
  picture: { width: 140, height: 140, marginBottom: 37 },
  title: {
    color: COLORS.titleText,
    fontSize: FONTSIZE.titleSizeHeading,
    fontFamily: FONTS.SFUITextBold,
    textAlign: 'center',
  },
  text: { marginTop: 5, color: COLORS.reminder_text, fontSize: FONTSIZE.bodyText, textAlign: 'center' },
});

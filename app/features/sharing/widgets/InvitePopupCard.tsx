import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { Button, DefaultText, PopUpCard } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';
import { genderWord } from '../../children/childWords';
import type { KidRecord } from '../../children/records';

interface InvitePopupCardProps {
  visible: boolean;
  /** Who was invited. */
  name: string;
  kid: KidRecord | undefined;
  onClose: () => void;
}

/** Tells that an invitation was sent. */
export const InvitePopupCard = ({ visible, name, kid, onClose }: InvitePopupCardProps) => (
  <Popup visible={visible} label={strings('your_invite')} firm onClose={onClose}>
    <PopUpCard style={styles.card}>
      <Image
        source={require('../../../../src/assets/images/v4/sentGraphic.png')}
        style={styles.picture}
        resizeMode="contain"
      />
      <DefaultText title={strings('your_invite')} role="heading" aria-level={1} style={styles.heading} />
      <DefaultText
        title={strings('invite_pop_desc_text', { username: name, ...genderWord(kid) })}
        style={styles.text}
      />
      <Button label={strings('gotIt')} onPress={onClose} style={styles.button} />
      <DefaultText title={strings('edit_what_you_share')} style={styles.note} />
    </PopUpCard>
  </Popup>
);

const styles = StyleSheet.create({
  card: { width: 360, maxWidth: '100%', alignItems: 'center', gap: 14, padding: 24, borderRadius: 12 },
  picture: { width: 200, height: 200, marginTop: -30 },
  heading: {
    fontSize: FONTSIZE.fontSize20,
    fontFamily: FONTS.SFUITextSemiBold,
    color: COLORS.titleText,
    textAlign: 'center',
  },
  text: { fontSize: FONTSIZE.titleSize, color: COLORS.slateGray, textAlign: 'center' },
  button: { alignSelf: 'stretch', borderRadius: 25 },
  note: {
    fontSize: FONTSIZE.categoryText,
    fontFamily: FONTS.fontDefaultItalic,
    color: COLORS.slateGray,
    textAlign: 'center',
  },
});

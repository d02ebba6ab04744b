import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText, PopUpCard } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';

interface AskAQuestionPopupProps {
  visible: boolean;
  onClose: () => void;
}

/** Tells a parent who is not enrolled how to get to ask the instructor. */
export const AskAQuestionPopup = ({ visible, onClose }: AskAQuestionPopupProps) => (
  <Popup visible={visible} label={strings('ask_question')} onClose={onClose} dim={0.8}>
    <PopUpCard close onPressClose={onClose}>
      <View style={styles.heading}>
        <Image source={CHAT} style={styles.picture} resizeMode="contain" aria-hidden />
        <DefaultText role="heading" aria-level={1} title={strings('ask_question')} style={styles.title} />
      </View>
      <DefaultText title={strings('upon_registering')} style={styles.text} />
    </PopUpCard>
  </Popup>
);

const CHAT = require('../../../../src/assets/images/v4/chatInstructor.png');

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  picture: { width: 35, height: 32 },
  title: { color: COLORS.titleText, fontSize: FONTSIZE.headerTitle, fontFamily: FONTS.SFUITextBold },
  text: {
    marginTop: 14,
    marginBottom: 20,
    color: COLORS.reminder_text,
    fontSize: FONTSIZE.titleSize,
    textAlign: 'center',
  },
});

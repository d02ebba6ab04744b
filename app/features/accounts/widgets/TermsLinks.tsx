import { StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { navigate } from '../../../core/navigation/service';
import { Text } from '../../../widgets/texts';

/** What a new family agrees to, with links to the texts. */
export const TermsLinks = () => (
  <Text style={styles.text}>
    {strings('agree_text')}
    <Text role="link" style={styles.link} onPress={() => navigate('App_TermsOfService', { actionbar: true })}>
      {strings('terms_of_service')}
    </Text>
    {` ${strings('and')} `}
    <Text role="link" style={styles.link} onPress={() => navigate('App_PrivacyPolicy', { actionbar: true })}>
      {strings('privacy_policy')}
    </Text>
  </Text>
);

const styles = StyleSheet.create({
  text: {
    marginTop: 16,
    textAlign: 'center',
    fontFamily: FONTS.SFUITextRegular,
    fontSize: FONTSIZE.subTitleSize,
    lineHeight: FONTSIZE.subTitleSize * 2, // two lines of links stay apart for a thumb
    color: COLORS.slateGray,
  },
  link: { color: COLORS.hamburgerBlue, textDecorationLine: 'underline' },
});

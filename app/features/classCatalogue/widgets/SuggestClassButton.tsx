import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { Button, DefaultText } from '../../../widgets';

/** For a parent who has found no class. */
export const SuggestClassButton = ({ suggestClass }: { suggestClass: () => void }) => (
  <LinearGradient colors={['#0477A6', '#0587BA']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.panel}>
    <DefaultText title={strings("don't_see")} style={styles.title} />
    <DefaultText title={strings('suggest_class_card_desc')} style={styles.text} />
    <Button
      label={strings('suggest_new_class')}
      onPress={suggestClass}
      style={styles.button}
      textStyle={styles.buttonText}
    />
  </LinearGradient>
);

const styles = StyleSheet.create({
  panel: { alignItems: 'center', padding: 16, borderRadius: 8 },
  title: { color: 'white', fontSize: FONTSIZE.subTitleSize, fontFamily: FONTS.SFUITextBold },
  text: { marginTop: 5, marginBottom: 8, color: 'white', fontSize: FONTSIZE.bodyText },
  button: { paddingHorizontal: 20, borderRadius: 24, backgroundColor: 'white', boxShadow: 'none' },
  buttonText: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.bodyText, fontFamily: FONTS.SFUITextSemiBold },
});

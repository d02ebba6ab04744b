import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { useAppDispatch } from '../../../core/store/hooks';
import { Button, DefaultText } from '../../../widgets';
import { SuggestThankFeedback, useThanks } from '../widgets/SuggestThankFeedback';
import { SuggestClassPopup } from './SuggestClassPopup';

/** For parents who have not found their class: asks which one it is. */
export function ClassSuggestion() {
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  const thanks = useThanks();
  const suggestClass = () => {
    dispatch(report('wl_classes_suggest_view'));
    setAsking(true);
  };
  return (
    <>
      <SuggestClassButton suggestClass={suggestClass} />
      <SuggestClassPopup visible={isAsking} onClose={() => setAsking(false)} onSent={thanks.show} />
      <SuggestThankFeedback {...thanks} />
    </>
  );
}

/** For a parent who has found no class. */
const SuggestClassButton = ({ suggestClass }: { suggestClass: () => void }) => (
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

import { useCallback, useEffect, useRef, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText, PopUpCard } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';

/** Thanks for a suggestion. It comes and goes by itself. */
export const SuggestThankFeedback = ({ feedBackSuccessful }: { feedBackSuccessful: boolean }) => (
  <Popup visible={feedBackSuccessful} label={strings('thanks_for_feedback')} dim={0.8}>
    <PopUpCard style={styles.card}>
      <Image source={SENT} style={styles.picture} resizeMode="contain" aria-hidden />
      <DefaultText title={strings('thanks_for_feedback')} style={styles.title} />
      <DefaultText title={strings('we_will_share_with_instructor')} style={styles.text} />
    </PopUpCard>
  </Popup>
);

/** Once a popup has gone. */
const PAUSE = 1000;
const SHOWN_FOR = 3000;

/** When `SuggestThankFeedback` shows: shortly after `thank` has been called. */
export function useThanks() {
  const [isThanking, setThanking] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const thank = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      setThanking(true);
      timer.current = setTimeout(() => setThanking(false), SHOWN_FOR);
    }, PAUSE);
  }, []);
  return { isThanking, thank };
}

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

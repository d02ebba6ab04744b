import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { Button, DefaultText, PopUpCard } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';
import { Touchable } from '../../../widgets/Touchable';
import { showSharePopup } from '../../classCatalogue/learnActions';
import { recommendClass } from '../../classEnrolment/shareClass';
import type { HeldClass } from '../records';

/** The page has come to rest by then. */
const SHOWN_AFTER = 1000;

const isDue = (): AppThunk<boolean> => (_, getState) => getState().learn.shareClassPopup;

/** Greets who has just enrolled, once. */
export function PurchaseShareCard({ selectedClass }: { selectedClass: HeldClass }) {
  const dispatch = useAppDispatch();
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setShown(dispatch(isDue())), SHOWN_AFTER);
    return () => clearTimeout(timer);
  }, [dispatch]);
  const close = () => {
    setShown(false);
    dispatch(showSharePopup(false));
  };
  const recommend = () => {
    close();
    dispatch(recommendClass(selectedClass));
  };
  return (
    <Popup visible={isShown} label={strings('welcome_to_class')} dim={0.8} firm onClose={close}>
      <PopUpCard close onPressClose={close} style={styles.card}>
        <View style={styles.content}>
          <DefaultText role="heading" aria-level={2} title={strings('welcome_to_class')} style={styles.title} />
          <DefaultText title={strings('will_send_email')} style={styles.text} />
          <DefaultText title={strings('learning_together')} style={styles.text} />
          <Image source={TOGETHER} style={styles.picture} resizeMode="contain" aria-hidden />
          <Button
            label={strings('recommend_to_friend')}
            onPress={recommend}
            style={styles.button}
            textStyle={styles.buttonText}
          />
          <Touchable onPress={close} style={styles.link}>
            <DefaultText title={strings('no_thanks')} style={styles.linkText} />
          </Touchable>
        </View>
      </PopUpCard>
    </Popup>
  );
}

const TOGETHER = require('../../../../src/assets/images/v4/shareClass.jpg');

const styles = StyleSheet.create({
  card: { width: 340, maxWidth: '100%' },
  content: { alignItems: 'center', gap: 12 },
  title: { color: COLORS.titleText, fontSize: FONTSIZE.fontSize20, fontFamily: FONTS.SFUITextBold },
  text: { color: COLORS.reminder_text, fontSize: FONTSIZE.titleSize, textAlign: 'center' },
  picture: { width: 281, maxWidth: '100%', height: 154 },
  button: { alignSelf: 'stretch', borderRadius: 25 },
  buttonText: { fontSize: FONTSIZE.titleSize, fontFamily: FONTS.SFUITextSemiBold },
  link: { alignItems: 'center', paddingHorizontal: 20 },
  linkText: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.titleSize, textDecorationLine: 'underline' },
});

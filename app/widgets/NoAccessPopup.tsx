/*
 * Shows a card with a picture of a lock, a message and one button that closes it. Whether it is
 * open is up to the caller alone.
 */
import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../config/constants';
import { Button } from './Button';
import { PopUpCard } from './PopUpCard';
import { Popup } from './Popup';
import { DefaultText } from './texts';

interface NoAccessPopupProps {
  showNoAccess: boolean;
  title: string;
  buttonText: string;
  /**
   * Called by the button and by the popup's own request to close. Nothing is hidden until the
   * caller then passes a false `showNoAccess`.
   */
  _onClose: () => void;
}

/** Tells a user who may only look that this cannot be changed. */
export const NoAccessPopup = ({ showNoAccess, title, buttonText, _onClose }: NoAccessPopupProps) => (
  <Popup visible={showNoAccess} label={title} onClose={_onClose} dim={0.8} entrance="drop">
    <PopUpCard style={styles.card}>
      <Image source={require('../../src/assets/images/v4/lockedGraphic.png')} style={styles.picture} />
      <DefaultText title={title} style={styles.text} />
      <Button label={buttonText} onPress={_onClose} style={styles.button} />
    </PopUpCard>
  </Popup>
);

/**
 * The card is 300 wide but never wider than its parent; a padding of 24 on both sides leaves 252
 * for the message.
 */
const styles = StyleSheet.create({
  card: { width: 300, maxWidth: '100%', padding: 24, alignItems: 'center' },
  picture: { width: 70, height: 70 },
  text: { marginVertical: 20, textAlign: 'center', fontSize: FONTSIZE.titleSize, color: COLORS.titleText },
  button: { borderRadius: 24, paddingHorizontal: 36 },
});

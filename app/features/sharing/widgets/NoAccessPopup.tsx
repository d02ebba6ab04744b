import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { Button, DefaultText, PopUpCard } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';

const lock = require('../../../../src/assets/images/v4/lockedGraphic.png');

interface NoAccessPopupProps {
  showNoAccess: boolean;
  title: string;
  buttonText: string;
  _onClose: () => void;
}

/** Tells somebody who may only look at a child's milestones why nothing happens. */
export const NoAccessPopup = ({ showNoAccess, title, buttonText, _onClose }: NoAccessPopupProps) => (
  <Popup visible={showNoAccess} label={title} dim={0.8} entrance="drop">
    <PopUpCard style={styles.card}>
      <Image source={lock} style={styles.lock} resizeMode="contain" alt="" />
      <DefaultText title={title} style={styles.text} />
      <Button label={buttonText} onPress={_onClose} style={styles.button} />
    </PopUpCard>
  </Popup>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', maxWidth: 340, paddingHorizontal: 24, paddingBottom: 24 },
  lock: { width: 70, height: 70 },
  text: { marginVertical: 20, fontSize: FONTSIZE.titleSizeHeading, color: COLORS.slateGray, textAlign: 'center' },
  button: { borderRadius: 24, paddingHorizontal: 36 },
});

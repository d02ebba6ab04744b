import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText, PopUpCard } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';

const picture = require('../../../../src/assets/images/v4/saveBtnGraphic.png');

interface AddChildFirstPopupProps {
  visible: boolean;
  _onClose: () => void;
}

/** A new child can be shared, and gets reminders, once it is saved. */
export const AddChildFirstPopup = ({ visible, _onClose }: AddChildFirstPopupProps) => (
  <Popup visible={visible} label={strings('add_child_first')} dim={0.8} onClose={_onClose}>
    <PopUpCard style={styles.card}>
      <Image source={picture} style={styles.picture} resizeMode="contain" />
      <DefaultText title={strings('add_child_first')} style={styles.text} />
    </PopUpCard>
  </Popup>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingHorizontal: 30, paddingBottom: 30 },
  picture: { width: 200, height: 200 },
  text: { marginTop: 16, fontSize: FONTSIZE.titleSizeHeading, color: COLORS.slateGray, textAlign: 'center' },
});

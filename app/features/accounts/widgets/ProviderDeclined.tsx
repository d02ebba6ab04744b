import { StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { Button, DefaultText } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';

/** The provider has signed in somebody who is not of the organisation, or nobody. */
export const ProviderDeclined = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <Popup
    visible={visible}
    label={strings('auth0_decline_title')}
    entrance="drop"
    firm
    onClose={onClose}
    style={styles.card}
  >
    <DefaultText title={strings('auth0_decline_title')} role="heading" aria-level={1} style={styles.title} />
    <DefaultText title={strings('auth0_decline_desc')} style={styles.text} />
    <Button label="OK" onPress={onClose} style={styles.button} />
  </Popup>
);

const styles = StyleSheet.create({
  card: { width: 320, padding: 20, gap: 12, borderRadius: 14, backgroundColor: COLORS.whiteText },
  title: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.titleSize, textAlign: 'center' },
  text: { fontSize: FONTSIZE.subTitleSize, color: COLORS.slateGray, textAlign: 'center' },
  button: { marginTop: 4 },
});

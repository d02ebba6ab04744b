import { ScrollView, StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { Button, DefaultText, PopUpCard } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { Popup } from '../../../widgets/Popup';
import { Touchable } from '../../../widgets/Touchable';

interface AgreementModalProps {
  visible: boolean;
  htmlContent: string;
  onOkPress: () => void;
  onClose: () => void;
}

/** What a parent has to agree to before a private class. */
export const AgreementModal = ({ visible, htmlContent, onOkPress, onClose }: AgreementModalProps) => (
  <Popup visible={visible} label={strings('i_agree')} dim={0.8} firm onClose={onClose}>
    <PopUpCard close onPressClose={onClose} style={styles.card}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <HtmlView html={htmlContent} />
      </ScrollView>
      <Button label={strings('i_agree')} onPress={onOkPress} style={styles.button} />
      <Touchable onPress={onClose} style={styles.cancel}>
        <DefaultText title={strings('302')} style={styles.cancelText} />
      </Touchable>
    </PopUpCard>
  </Popup>
);

const styles = StyleSheet.create({
  card: { width: 340, maxWidth: '100%', maxHeight: '100%', paddingBottom: 5 },
  content: { paddingBottom: 16 },
  button: { borderRadius: 25 },
  cancel: { alignItems: 'center' },
  cancelText: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.titleSize, textDecorationLine: 'underline' },
});

import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { isTablet } from '../../../platform/device';
import { Button } from '../../../widgets';
import type { ShareFlow } from '../shareFlow';
import { SendingButton } from './SendingButton';

interface ShareUserBottomPaginationProps {
  step: Exclude<ShareFlow['step'], 'overview'>;
  buttonTitle: string;
  handleSubmit: () => void;
  onBack: () => void;
  /** An invitation is on its way: no second one can start. */
  addingInvitation?: boolean;
}

/** The foot of both steps of sharing: back, on, and which step this is. */
export const ShareUserBottomPagination = ({
  step,
  buttonTitle,
  handleSubmit,
  onBack,
  addingInvitation = false,
}: ShareUserBottomPaginationProps) => (
  <View style={styles.bar}>
    <View style={styles.buttons}>
      <Button
        label={strings('back')}
        onPress={onBack}
        style={[styles.button, styles.back]}
        textStyle={[styles.text, styles.backText]}
      />
      {addingInvitation ? (
        <SendingButton />
      ) : (
        <Button label={buttonTitle} onPress={handleSubmit} style={styles.button} textStyle={styles.text} />
      )}
    </View>
    <View style={styles.dots} aria-hidden>
      <View style={[styles.dot, step === 'settings' && styles.lit]} />
      <View style={[styles.dot, step === 'access' && styles.lit]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: isTablet ? 80 : 20,
    paddingVertical: 12,
    gap: 12,
    backgroundColor: 'white',
    boxShadow: `0 -2px 6px ${COLORS.lineShade}`,
  },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, height: 50, borderRadius: 25, padding: 0 },
  back: { backgroundColor: 'white', borderWidth: 1, borderColor: COLORS.borderColor, boxShadow: 'none' },
  text: { fontSize: FONTSIZE.titleSize },
  backText: { color: COLORS.slateGray },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: COLORS.paginationColor },
  lit: { backgroundColor: COLORS.greenColor },
});

import { StyleSheet, View } from 'react-native';
import { FONTS } from '../../config/constants';
import { useKeyboard } from '../../platform/keyboard';
import { useCurrentToast } from '../../platform/toast';
import { DefaultText } from '../texts';

/** Draws what `showToast` says. It lies above all layers. */
export function ToastHost() {
  const text = useCurrentToast();
  const { height } = useKeyboard();
  return (
    <View style={[styles.place, { bottom: 96 + height }]} pointerEvents="none" role="status" aria-live="polite">
      {text !== undefined && <DefaultText title={text} style={styles.toast} />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 24, right: 24, alignItems: 'center', zIndex: 100 },
  toast: {
    overflow: 'hidden',
    borderRadius: 22,
    paddingVertical: 12,
    paddingHorizontal: 20,
    backgroundColor: 'rgba(41,51,64,0.94)',
    color: 'white',
    fontSize: 15,
    textAlign: 'center',
    fontFamily: FONTS.SFUITextMedium,
  },
});

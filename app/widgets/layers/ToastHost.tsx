/*
 * Shows the current toast, fades it in and has it announced. The container stays mounted without a
 * toast, so the live region is already there when a text arrives. The text is the key of `Notice`:
 * another text mounts a new one, which starts its fade from 0, while the same text again keeps the
 * one that is shown.
 */
import { useEffect, useRef } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { FONTS } from '../../config/constants';
import { LIVE, useAnnounced } from '../../platform/announce';
import { isWeb } from '../../platform/device';
import { useKeyboard } from '../../platform/keyboard';
import { timing } from '../../platform/motion';
import { hideToast, useCurrentToast } from '../../platform/toast';
import { DefaultText } from '../texts';

/** Draws the messages of `showToast`, above all layers. */
export function ToastHost() {
  const toast = useCurrentToast();
  const { height } = useKeyboard();
  // At the bottom the notice rises with the keyboard: 96 without one, 396 above one that is 300
  // high. In the middle the keyboard is not considered.
  const place = toast?.place === 'middle' ? styles.middle : { bottom: 96 + height };
  return (
    <View style={[styles.place, place]} pointerEvents="box-none" role="status" {...LIVE}>
      {toast && <Notice key={toast.text} text={toast.text} />}
    </View>
  );
}

function Notice({ text }: { text: string }) {
  useAnnounced(text);
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const appear = timing(opacity, { toValue: 1, duration: 200, useNativeDriver: !isWeb });
    appear.start();
    // Ends the fade when the notice goes or is replaced before the 200 milliseconds are over.
    return () => appear.stop();
  }, [opacity]);
  return (
    <Animated.View style={{ opacity }}>
      <Pressable accessible={false} tabIndex={-1} onPress={hideToast}>
        <DefaultText title={text} style={styles.toast} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 24, right: 24, alignItems: 'center', zIndex: 100 },
  middle: { top: 0, bottom: 0, justifyContent: 'center' },
  toast: {
    borderRadius: 22,
    paddingVertical: 12,
    paddingHorizontal: 20,
    backgroundColor: 'rgba(41,51,64,0.94)',
    boxShadow: '0 2px 10px rgba(0,0,0,0.3)',
    color: 'white',
    fontSize: 15,
    textAlign: 'center',
    fontFamily: FONTS.SFUITextMedium,
  },
});

import type { ReactNode } from 'react';
import { Animated, Modal, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePresence } from './usePresence';

export interface PopupProps {
  visible: boolean;
  /** What assistive technology calls the dialog: mostly its heading. */
  label: string;
  /** Back, Escape and a tap beside the content. Without it the popup stays until its own buttons end it. */
  onClose?: () => void;
  /** How dark the screen behind becomes, 0 to 1. */
  dim?: number;
  /** "drop" comes down from above and leaves that way, slowly. */
  entrance?: 'fade' | 'drop';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Drawn over the whole screen, above the content. */
  over?: ReactNode;
}

const ENTRANCES = {
  fade: { duration: 180, smallest: 0.96, above: 0 },
  drop: { duration: 800, smallest: 0, above: -400 },
};

/** Content over a dimmed screen. */
export function Popup({ visible, label, onClose, dim = 0.5, entrance = 'fade', style, children, over }: PopupProps) {
  const { duration, smallest, above } = ENTRANCES[entrance];
  const { present, progress } = usePresence(visible, duration, onClose);
  if (!present) return null;

  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [smallest, 1] });
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [above, 0] });
  return (
    <Modal transparent aria-label={label} onRequestClose={onClose} supportedOrientations={['portrait', 'landscape']}>
      <Backdrop progress={progress} dim={dim} onPress={onClose} />
      <View style={styles.middle} pointerEvents="box-none">
        <Animated.View
          style={[styles.content, style, { opacity: progress, transform: [{ translateY }, { scale }] }]}
          pointerEvents={visible ? 'auto' : 'none'}
        >
          {children}
        </Animated.View>
      </View>
      {over}
    </Modal>
  );
}

// Chromium otherwise dims twice where a scaled dialog lies above.
const OWN_LAYER = { willChange: 'opacity' } as ViewStyle;

interface BackdropProps {
  progress: Animated.Value;
  dim: number;
  colour?: string;
  onPress?: () => void;
}

/** The dimmed screen behind a dialog. Assistive technology closes by the dialog's own button, back or Escape. */
export function Backdrop({ progress, dim, colour = 'black', onPress }: BackdropProps) {
  return (
    <Animated.View style={[StyleSheet.absoluteFill, OWN_LAYER, { opacity: Animated.multiply(progress, dim) }]}>
      {/* Not a button: opening a dialog would put the focus on it. */}
      <View
        style={[styles.backdrop, { backgroundColor: colour }]}
        onStartShouldSetResponder={() => true}
        onResponderRelease={onPress}
        aria-hidden
        testID="backdrop"
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1 },
  middle: { flex: 1, justifyContent: 'center', alignItems: 'center', padding: 20 },
  content: { maxWidth: '100%', maxHeight: '100%' },
});

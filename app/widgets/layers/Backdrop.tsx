import { useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { isWeb } from '../../platform/device';
import { DOUBLE_TAP } from '../useSingleTap';

// Without it Chromium dims twice below a scaled dialog.
const OWN_LAYER = isWeb && ({ willChange: 'opacity' } as ViewStyle);

interface BackdropProps {
  progress: Animated.Value;
  dim: number;
  colour: string;
  onPress?: () => void;
}

/** The dimmed window behind a layer. Screen readers use the buttons of the layer, back or Escape instead. */
export function Backdrop({ progress, dim, colour, onPress }: BackdropProps) {
  const [openedAt] = useState(() => performance.now());
  /** The second of two quick taps on the button that has opened it must not close it. */
  const press = () => performance.now() - openedAt >= DOUBLE_TAP && onPress?.();
  return (
    <View
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => true}
      onResponderRelease={press}
      aria-hidden
      testID="backdrop"
    >
      <Animated.View
        style={[styles.fill, OWN_LAYER, { backgroundColor: colour, opacity: Animated.multiply(progress, dim) }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

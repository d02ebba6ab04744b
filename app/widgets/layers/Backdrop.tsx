import { useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { isWeb } from '../../platform/device';
import { DOUBLE_TAP } from '../useSingleTap';

// Chromium otherwise dims twice where a scaled dialog lies above.
const OWN_LAYER = isWeb && ({ willChange: 'opacity' } as ViewStyle);

interface BackdropProps {
  progress: Animated.Value;
  dim: number;
  colour: string;
  onPress?: () => void;
}

/** The dimmed window behind a layer. Assistive technology closes by the layer's own button, back or Escape. */
export function Backdrop({ progress, dim, colour, onPress }: BackdropProps) {
  const [openedAt] = useState(() => performance.now());
  /** The second tap on what has opened the layer does not close it. */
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

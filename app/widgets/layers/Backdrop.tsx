import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';

// Chromium otherwise dims twice where a scaled dialog lies above.
const OWN_LAYER = { willChange: 'opacity' } as ViewStyle;

interface BackdropProps {
  progress: Animated.Value;
  dim: number;
  colour: string;
  onPress?: () => void;
}

/** The dimmed window behind a layer. Assistive technology closes by the layer's own button, back or Escape. */
export const Backdrop = ({ progress, dim, colour, onPress }: BackdropProps) => (
  <View
    style={StyleSheet.absoluteFill}
    onStartShouldSetResponder={() => true}
    onResponderRelease={onPress}
    aria-hidden
    testID="backdrop"
  >
    <Animated.View
      style={[styles.fill, OWN_LAYER, { backgroundColor: colour, opacity: Animated.multiply(progress, dim) }]}
    />
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });

import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { isWeb } from '../../../platform/device';
import { timing } from '../../../platform/motion';

interface FadeInOutProps {
  visible: boolean;
  duration?: number;
  /** The content also grows with the fade, or turns once. */
  scale?: boolean;
  rotate?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Fades its content in and out; hidden, it keeps its place. */
export function FadeInOut({ visible, duration = 300, scale = false, rotate = false, style, children }: FadeInOutProps) {
  const shown = useRef(new Animated.Value(visible ? 1 : 0)).current;
  useEffect(() => {
    timing(shown, { toValue: visible ? 1 : 0, duration, useNativeDriver: !isWeb }).start();
  }, [visible, duration, shown]);

  const turn = shown.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  const transform = [
    { perspective: 1000 },
    ...(scale ? [{ scale: shown }] : []),
    ...(rotate ? [{ rotate: turn }] : []),
  ];
  return (
    <Animated.View
      style={[style, { opacity: shown, transform }]}
      pointerEvents={visible ? 'auto' : 'none'}
      aria-hidden={!visible}
    >
      {children}
    </Animated.View>
  );
}

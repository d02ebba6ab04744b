/*
 * Slides a white page up from the lower edge by turning the progress that `Layer` hands down into
 * a vertical offset; when it shows and how it closes is left to `Layer`.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { Layer } from './Layer';

interface FullPageProps {
  visible: boolean;
  label: string;
  onClose: () => void;
  children: ReactNode;
}

/** A whole page that rises over its screen, and sinks when it is closed. */
export function FullPage({ children, ...layer }: FullPageProps) {
  const { height } = useWindowDimensions();
  return (
    <Layer {...layer} duration={300}>
      {(progress) => {
        // The offset follows the window: with a height of 800, progress 0 puts the page 800 down,
        // 0.5 puts it 400 down and 1 at its place.
        const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
        return <Animated.View style={[styles.page, { transform: [{ translateY }] }]}>{children}</Animated.View>;
      }}
    </Layer>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });

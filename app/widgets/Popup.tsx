import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Layer, type LayerEnds } from './layers/Layer';
import { Container } from './layout';

interface PopupContent {
  visible: boolean;
  /** What assistive technology calls the dialog: mostly its heading. */
  label: string;
  /** How dark it makes the screen behind it, from 0 to 1. */
  dim?: number;
  /** "drop" falls in from above and leaves the same way, slowly. */
  entrance?: 'fade' | 'drop';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Drawn over the whole screen, above the content. */
  over?: ReactNode;
}

export type PopupProps = PopupContent & LayerEnds;

const ENTRANCES = {
  fade: { duration: 180, smallest: 0.96, above: 0 },
  drop: { duration: 800, smallest: 0, above: -400 },
};

/** Content over a dimmed screen. */
export function Popup({ dim = 0.5, entrance = 'fade', style, children, over, ...layer }: PopupProps) {
  const { duration, smallest, above } = ENTRANCES[entrance];
  return (
    <Layer {...layer} dim={dim} duration={duration}>
      {(progress) => {
        const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [smallest, 1] });
        const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [above, 0] });
        return (
          <>
            <Container style={styles.middle}>
              <Animated.View
                style={[styles.content, style, { opacity: progress, transform: [{ translateY }, { scale }] }]}
              >
                {children}
              </Animated.View>
            </Container>
            {over}
          </>
        );
      }}
    </Layer>
  );
}

const styles = StyleSheet.create({
  middle: { justifyContent: 'center', alignItems: 'center', padding: 16, pointerEvents: 'box-none' },
  content: { maxWidth: '100%', maxHeight: '100%' },
});

import type { ReactNode } from 'react';
import { Animated, ScrollView, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '../config/constants';
import type { Frame } from './layers/anchor';
import { Layer } from './layers/Layer';

interface PopoverProps {
  /** The place of the view below which the popover opens (see `useAnchor`). Undefined while it is closed. */
  anchor?: Frame;
  label: string;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const GAP = 8;

/**
 * A box below the view that has opened it, over a darkened screen. If it does not fit the window, its content scrolls.
 */
export function Popover({ anchor, label, onClose, style, children }: PopoverProps) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  return (
    <Layer
      visible={anchor !== undefined}
      label={label}
      duration={160}
      dim={0.6}
      dimColour={COLORS.popOverColor}
      onClose={onClose}
    >
      {(progress) => {
        const top = anchor ? anchor.y + anchor.height + GAP : 0;
        return (
          <Animated.View
            style={[
              styles.box,
              { marginTop: top, maxHeight: height - top - bottom - 2 * GAP },
              style,
              { opacity: progress },
            ]}
          >
            <ScrollView>{children}</ScrollView>
          </Animated.View>
        );
      }}
    </Layer>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    minWidth: 280,
    maxWidth: '92%',
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: 'white',
    boxShadow: '0 4px 18px rgba(41,51,64,0.3)',
  },
});

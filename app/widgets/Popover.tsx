import type { ReactNode } from 'react';
import { Modal, ScrollView, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { COLORS } from '../config/constants';
import { COLUMN_WIDTH, isWeb } from '../platform/device';
import type { Frame } from './anchor';
import { Backdrop } from './Popup';
import { usePresence } from './usePresence';

interface PopoverProps {
  /** Where the view stands under which the popover opens (see `useAnchor`); nothing while it is closed. */
  anchor?: Frame;
  label: string;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const GAP = 8;

/** A box under the view that opened it, over a darkened screen. What does not fit the window scrolls. */
export function Popover({ anchor, label, onClose, style, children }: PopoverProps) {
  const { height } = useWindowDimensions();
  const { present, progress } = usePresence(anchor !== undefined, 160, onClose);
  if (!present || !anchor) return null;
  const top = anchor.y + anchor.height + GAP;
  return (
    <Modal transparent aria-label={label} onRequestClose={onClose} supportedOrientations={['portrait', 'landscape']}>
      <Backdrop progress={progress} dim={0.6} colour={COLORS.popOverColor} onPress={onClose} />
      <View style={styles.column} pointerEvents="box-none">
        <View style={[styles.box, { marginTop: top, maxHeight: height - top - 2 * GAP }, style]}>
          <ScrollView>{children}</ScrollView>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, width: '100%', maxWidth: isWeb ? COLUMN_WIDTH : undefined, alignSelf: 'center' },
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

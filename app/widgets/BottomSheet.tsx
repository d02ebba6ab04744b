import { type ReactNode, useRef } from 'react';
import {
  Animated,
  Modal,
  PanResponder,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '../config/constants';
import { COLUMN_WIDTH, isWeb } from '../platform/device';
import { Backdrop } from './Popup';
import { usePresence } from './usePresence';

export interface BottomSheetProps {
  visible: boolean;
  /** What assistive technology calls the sheet: mostly its heading. */
  label: string;
  /** Back, Escape, a tap beside the sheet and a swipe down. Without it the sheet stays until its own buttons end it. */
  onClose?: () => void;
  /** Stays in place while the content scrolls; a swipe down on it closes the sheet. */
  header?: ReactNode;
  dim?: number;
  /** Reaches up to the top of the screen instead of being as high as its content. */
  full?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

// A swipe of this length or speed means it.
const FAR = 120;
const FAST = 0.8;

export function BottomSheet(props: BottomSheetProps) {
  const { visible, label, onClose, header, dim = 0.4, full = false, style, children } = props;
  const { height } = useWindowDimensions();
  const { present, progress } = usePresence(visible, 260, onClose);
  const { dragged, handlers } = useSwipeDown(visible, onClose);
  if (!present) return null;

  const away = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Modal transparent aria-label={label} onRequestClose={onClose} supportedOrientations={['portrait', 'landscape']}>
      <Backdrop progress={progress} dim={dim} onPress={onClose} />
      <Animated.View
        pointerEvents={visible ? 'auto' : 'none'}
        style={[
          styles.sheet,
          { maxHeight: height * 0.94 },
          full && { height: height * 0.94 },
          style,
          { transform: [{ translateY: Animated.add(away, dragged) }] },
        ]}
      >
        {onClose && (
          <View {...handlers} style={[styles.grip, NO_SELECTION]}>
            <View style={styles.gripMark} />
            {header}
          </View>
        )}
        {!onClose && header}
        {children}
      </Animated.View>
    </Modal>
  );
}

function useSwipeDown(visible: boolean, onClose?: () => void) {
  const dragged = useRef(new Animated.Value(0)).current;
  const close = useRef(onClose);
  close.current = onClose;
  const wasVisible = useRef(visible);
  if (visible && !wasVisible.current) dragged.setValue(0); // the last swipe left it down
  wasVisible.current = visible;

  const { panHandlers } = useRef(
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 6 && dy > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => dragged.setValue(Math.max(dy, 0)),
      onPanResponderRelease: (_, { dy, vy }) => {
        if (dy > FAR || vy > FAST) close.current?.();
        else Animated.spring(dragged, { toValue: 0, bounciness: 0, useNativeDriver: !isWeb }).start();
      },
      onPanResponderTerminate: () => dragged.setValue(0),
    }),
  ).current;
  return { dragged, handlers: panHandlers };
}

// A mouse would otherwise mark the texts under it, which ends the swipe.
const NO_SELECTION = { userSelect: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  sheet: {
    marginTop: 'auto',
    width: '100%',
    maxWidth: isWeb ? COLUMN_WIDTH : undefined,
    alignSelf: 'center',
    overflow: 'hidden',
    backgroundColor: 'white',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  grip: { paddingTop: 10 },
  gripMark: {
    alignSelf: 'center',
    width: 40,
    height: 5,
    borderRadius: 3,
    marginBottom: 8,
    backgroundColor: COLORS.paginationColor,
  },
});

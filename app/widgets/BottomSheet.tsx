import { type ReactNode, useRef } from 'react';
import {
  Animated,
  PanResponder,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '../config/constants';
import { isWeb } from '../platform/device';
import { spring } from '../platform/motion';
import { Layer, type LayerEnds } from './layers/Layer';
import { EdgesTaken } from './layout';

interface SheetContent {
  visible: boolean;
  /** What assistive technology calls the sheet: mostly its heading. */
  label: string;
  /** Stays in place while the content scrolls; a swipe down on it closes the sheet. */
  header?: ReactNode;
  dim?: number;
  /** Reaches up to the top of the screen, not only as high as its content. */
  full?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Reaches down to the edge of the window. Its own end must keep clear of it (`useClearEnd`). */
  children?: ReactNode;
}

/** If it has `onClose`, a swipe down closes it, unless it is `firm`. */
export type BottomSheetProps = SheetContent & LayerEnds;

// A shorter and slower swipe does not close it.
const FAR = 120;
const FAST = 0.8;

export function BottomSheet({ dim = 0.4, header, full, style, children, ...layer }: BottomSheetProps) {
  return (
    <Layer {...layer} dim={dim} duration={260}>
      {(progress) => (
        <Sheet
          progress={progress}
          onSwipedAway={layer.firm ? undefined : layer.onClose}
          header={header}
          full={full}
          style={style}
        >
          {children}
        </Sheet>
      )}
    </Layer>
  );
}

interface SheetProps extends Omit<SheetContent, 'visible' | 'label' | 'dim'> {
  progress: Animated.Value;
  onSwipedAway?: () => void;
}

function Sheet({ progress, onSwipedAway, header, full = false, style, children }: SheetProps) {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const { dragged, handlers } = useSwipeDown(onSwipedAway);
  const away = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <View style={[styles.place, { paddingTop: top + 8 }]}>
      <Animated.View
        style={[styles.sheet, full && styles.full, style, { transform: [{ translateY: Animated.add(away, dragged) }] }]}
      >
        {onSwipedAway && (
          <View {...handlers} style={[styles.grip, NO_SELECTION]}>
            <View style={styles.gripMark} />
            {header}
          </View>
        )}
        {!onSwipedAway && header}
        <EdgesTaken top>{children}</EdgesTaken>
      </Animated.View>
    </View>
  );
}

function useSwipeDown(onClose?: () => void) {
  const dragged = useRef(new Animated.Value(0)).current;
  const close = useRef(onClose);
  close.current = onClose;

  const { panHandlers } = useRef(
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 6 && dy > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => dragged.setValue(Math.max(dy, 0)),
      onPanResponderRelease: (_, { dy, vy }) => {
        if (dy > FAR || vy > FAST) close.current?.();
        else spring(dragged, { toValue: 0, bounciness: 0, useNativeDriver: !isWeb }).start();
      },
      onPanResponderTerminate: () => dragged.setValue(0),
    }),
  ).current;
  return { dragged, handlers: panHandlers };
}

// Without it a mouse selects the texts under it, which ends the swipe.
const NO_SELECTION = { userSelect: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: {
    flexShrink: 1,
    overflow: 'hidden',
    backgroundColor: 'white',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  full: { flexGrow: 1 },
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

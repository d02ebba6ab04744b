import { type ReactNode, useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View, type ViewStyle } from 'react-native';
import { FONTS } from '../config/constants';
import { isWeb } from '../platform/device';
import { spring } from '../platform/motion';
import { Icon, type IconName } from './icons/Icon';
import { Touchable } from './Touchable';
import { DefaultText } from './texts';
import { useNoClickAfterSwipe } from './useNoClickAfterSwipe';

export interface SwipeAction {
  /** The word that the row uncovers. */
  label: string;
  icon?: IconName;
  color: string;
  onPress: () => void;
}

interface SwipeRowProps {
  /** Whom or what the row shows: assistive technology calls an action "Remove Helper", since it stands by itself there. */
  of: string;
  /** Uncovered from the right end as the row is swiped to the left. */
  actions: readonly SwipeAction[];
  width?: number;
  children: ReactNode;
}

/**
 * A list row that uncovers actions. They follow their row for assistive technology and the keyboard, which reaches them
 * without a swipe: the row then opens by itself.
 */
export function SwipeRow({ of, actions, width = 88, children }: SwipeRowProps) {
  const { noteSwipe, content } = useNoClickAfterSwipe();
  const { offset, isOpen, slide, swipe } = useSwipe(actions.length * width, noteSwipe);
  if (actions.length === 0) return children;
  // Seen at the row's round corners otherwise. Not quite invisible: screen readers pass over what is.
  const opacity = offset.interpolate({ inputRange: [-8, 0], outputRange: [1, 0.02], extrapolate: 'clamp' });
  return (
    <View ref={content} style={IN_BROWSER} {...swipe}>
      <Animated.View style={[styles.row, { transform: [{ translateX: offset }] }]}>
        {children}
        {isOpen && (
          <View
            style={StyleSheet.absoluteFill}
            onStartShouldSetResponder={() => true}
            onResponderRelease={() => slide(false)}
            aria-hidden
          />
        )}
      </Animated.View>
      <Animated.View style={[styles.actions, { opacity }]}>
        {actions.map(({ label, icon, color, onPress }) => (
          <Touchable
            key={label}
            label={`${label} ${of}`}
            onFocus={() => slide(true)}
            onBlur={() => slide(false)}
            onPress={() => {
              slide(false);
              onPress();
            }}
            style={[styles.action, { width, backgroundColor: color }]}
          >
            {icon && <Icon name={icon} color="white" />}
            <DefaultText title={label} numberOfLines={2} style={styles.label} />
          </Touchable>
        ))}
      </Animated.View>
    </View>
  );
}

/** @param room how far the row moves to the left */
function useSwipe(room: number, onSwipe: () => void) {
  const offset = useRef(new Animated.Value(0)).current;
  const [isOpen, setOpen] = useState(false);
  const slide = (open: boolean) => {
    setOpen(open);
    const toValue = open ? -latest.current.room : 0;
    spring(offset, { toValue, bounciness: 0, speed: 20, useNativeDriver: !isWeb }).start();
  };
  const latest = useRef({ room, isOpen, slide, onSwipe });
  latest.current = { room, isOpen, slide, onSwipe };
  const start = () => (latest.current.isOpen ? -latest.current.room : 0);

  const { panHandlers: swipe } = useRef(
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy) * 2,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => latest.current.onSwipe(),
      onPanResponderMove: (_, { dx }) => offset.setValue(Math.min(Math.max(start() + dx, -latest.current.room), 0)),
      onPanResponderRelease: (_, { dx, vx }) =>
        latest.current.slide(start() + dx + vx * 100 < -latest.current.room / 2),
      onPanResponderTerminate: () => latest.current.slide(latest.current.isOpen),
    }),
  ).current;
  return { offset, isOpen, slide, swipe };
}

// Sideways swipes are the row's, the list still scrolls.
const IN_BROWSER = isWeb && ({ touchAction: 'pan-y', overflow: 'clip' } as unknown as ViewStyle);

const styles = StyleSheet.create({
  row: { zIndex: 1 },
  actions: { position: 'absolute', top: 0, bottom: 0, right: 0, flexDirection: 'row' },
  action: { alignItems: 'center', gap: 4, padding: 6, borderRadius: 6 },
  label: { color: 'white', fontSize: 13, textAlign: 'center', fontFamily: FONTS.SFUITextMedium },
});

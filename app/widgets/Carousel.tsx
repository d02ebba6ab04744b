import { type ReactElement, useEffect, useMemo, useRef } from 'react';
import {
  Animated,
  type NativeSyntheticEvent,
  PanResponder,
  type PanResponderGestureState,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '../config/constants';
import { isWeb, useWindowSize } from '../platform/device';
import { spring, timing } from '../platform/motion';
import { nearestTurn, settledCard } from './carouselPlace';
import { steps } from './steps';
import { useNoClickAfterSwipe } from './useNoClickAfterSwipe';
import { useSoon } from './useSoon';

export interface CarouselProps<T> {
  data: readonly T[];
  renderItem: (item: T, index: number) => ReactElement;
  /** The card in the middle. Changing it calls none of the functions below. */
  index: number;
  /** The finger has left the row, which moves on to this card. */
  onLetGo?: (index: number) => void;
  /** The user's own swipe has settled on a card. */
  onSettle: (index: number) => void;
  /** What assistive technology calls the row. */
  label: string;
  /** Without one the row is as wide as the window. */
  width?: number;
  /** Unless `style` gives it. */
  height?: number;
  /** Without one a card fills the row. */
  itemWidth?: number;
  loop?: boolean;
  /** Whether a change of `index` is animated. */
  animated?: boolean;
  /** Size and opacity of the cards beside the middle one. */
  inactiveScale?: number;
  inactiveOpacity?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * A row of cards that always stops with one in the middle. In a looping row each card is there once, on the side that
 * is nearer.
 */
export function Carousel<T>({ data, renderItem, label, height, style, ...props }: CarouselProps<T>) {
  const { width: windowWidth } = useWindowSize();
  const { width = windowWidth, itemWidth = width, loop = false, inactiveScale = 1, inactiveOpacity = 1 } = props;
  const { noteSwipe, content } = useNoClickAfterSwipe();
  // Cards out of view are drawn later: most months are.
  const areAllDue = useSoon();
  const isDue = (at: number) => {
    const near = loop ? nearestTurn(props.index, at, data.length) : at;
    return areAllDue || Math.abs(near - props.index) < width / itemWidth / 2 + 1;
  };
  const { position, swipe, moveTo } = usePosition(data.length, { ...props, itemWidth }, noteSwipe);
  const cards = useMemo(
    () =>
      data.map((_, at) => {
        const away = Animated.subtract(at, position);
        const half = data.length / 2;
        const place = loop ? Animated.subtract(Animated.modulo(Animated.add(away, half), data.length), half) : away;
        const beside = (value: number) =>
          place.interpolate({ inputRange: [-1, 0, 1], outputRange: [value, 1, value], extrapolate: 'clamp' });
        return {
          opacity: beside(inactiveOpacity),
          transform: [{ translateX: Animated.multiply(place, itemWidth) }, { scale: beside(inactiveScale) }],
        };
      }),
    [data, position, loop, itemWidth, inactiveOpacity, inactiveScale],
  );

  return (
    <View
      ref={content}
      role="group"
      aria-label={label}
      style={[styles.row, IN_BROWSER, { width, height }, style]}
      {...swipe}
    >
      {data.map((item, at) => (
        <Animated.View
          key={at}
          // The keyboard also reaches cards out of view.
          onFocus={(event: NativeSyntheticEvent<object>) => isKeyboardFocus(event) && moveTo(at)}
          style={[styles.card, { width: itemWidth, left: (width - itemWidth) / 2 }, cards[at]]}
        >
          {isDue(at) && renderItem(item, at)}
        </Animated.View>
      ))}
    </View>
  );
}

type PositionOptions = Pick<CarouselProps<unknown>, 'index' | 'onLetGo' | 'onSettle' | 'loop' | 'animated'> & {
  itemWidth: number;
};

/**
 * The position of the row as a number that grows and falls with the swipe. In a looping row it can go past the last
 * card.
 */
function usePosition(count: number, options: PositionOptions, onSwipe: () => void) {
  const { index, animated = true } = options;
  const position = useRef(new Animated.Value(index)).current;
  const at = useRef(index); // where it is, or will be
  const latest = useRef({ ...options, count });
  latest.current = { ...options, count };

  const glide = (target: number, onArrival?: () => void) => {
    at.current = target;
    spring(position, { toValue: target, bounciness: 0, speed: 14, useNativeDriver: !isWeb }).start(
      ({ finished }) => finished && onArrival?.(),
    );
  };
  const moveTo = (card: number) =>
    glide(latest.current.loop ? nearestTurn(at.current, card, latest.current.count) : card);

  const counted = useRef(count);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another card moves the row
  useEffect(() => {
    const areSame = counted.current === count;
    counted.current = count;
    if ((options.loop ? settledCard(at.current, count) : at.current) === index) return;
    if (animated && areSame) return moveTo(index);
    at.current = index;
    // without an animation phones would not know where the cards are, and taps would miss them
    timing(position, { toValue: index, duration: 0, useNativeDriver: !isWeb }).start();
  }, [index, count]);

  const letGo = (_: unknown, { dx, vx }: PanResponderGestureState) => {
    const { itemWidth, loop, count: cards, onSettle } = latest.current;
    const flung = Math.round(at.current - (dx + vx * 160) / itemWidth);
    const target = loop ? flung : Math.min(Math.max(flung, 0), cards - 1);
    latest.current.onLetGo?.(settledCard(target, cards));
    glide(target, () => onSettle(settledCard(target, cards)));
  };
  const { panHandlers } = useRef(
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        onSwipe();
        position.stopAnimation();
      },
      onPanResponderMove: (_, { dx }) => position.setValue(at.current - dx / latest.current.itemWidth),
      onPanResponderRelease: letGo,
      onPanResponderTerminate: letGo, // a list around it has begun to scroll with the same finger
    }),
  ).current;

  return { position, swipe: panHandlers, moveTo };
}

const isKeyboardFocus = ({ target }: NativeSyntheticEvent<object>) =>
  isWeb && (target as unknown as Element).matches(':focus-visible');

// Sideways swipes are the row's, the page still scrolls; focus must not scroll the clipped row.
const IN_BROWSER = isWeb && ({ touchAction: 'pan-y', userSelect: 'none', overflow: 'clip' } as unknown as ViewStyle);

interface DotsProps {
  /** What assistive technology calls the pages. */
  label: string;
  count: number;
  index: number;
  /** Buttons for those who cannot swipe. */
  onMove: (index: number) => void;
  color?: string;
}

/** Which of several pages is shown. */
export const Dots = ({ color = COLORS.primary, ...pages }: DotsProps) => (
  <View {...steps(pages)} style={styles.dots}>
    {Array.from({ length: pages.count }, (_, at) => (
      <View key={at} style={[styles.dot, { backgroundColor: at === pages.index ? color : COLORS.paginationColor }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  card: { position: 'absolute', top: 0, bottom: 0 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, padding: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});

/*
 * Draws a white box of text with an arrow on one edge that points at a neighbour. The direction
 * picks an entry of `LAYOUTS`, which settles the order of arrow and box, the turn of the arrow and
 * the small shifts that join the two.
 */
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS, FONTSIZE } from '../config/constants';
import { useAnnounced } from '../platform/announce';
import { Path, Svg } from '../platform/svg';
import { DefaultText } from './texts';

type Direction = 'up' | 'down' | 'right' | 'left';

interface HintCalloutProps {
  calloutText: string;
  arrowDirection?: Direction;
  width?: number;
  visibility?: number | Animated.Value | Animated.AnimatedInterpolation<number>;
}

/** A speech bubble above its neighbours. */
export default function HintCallout({ calloutText, arrowDirection = 'left', width, visibility = 1 }: HintCalloutProps) {
  useAnnounced(calloutText);
  const layout = LAYOUTS[arrowDirection] ?? LAYOUTS.left;
  const arrow = <Arrow turn={layout.turn} style={layout.arrow} />;
  // Touches pass through to what lies below. `visibility` becomes the opacity, so an animated
  // value can fade the callout without a new render.
  return (
    <Animated.View style={[styles.callout, layout.callout, { width, opacity: visibility }]} pointerEvents="none">
      {layout.arrowFirst && arrow}
      <View style={[styles.box, layout.box]}>
        <DefaultText title={calloutText} style={styles.text} />
      </View>
      {!layout.arrowFirst && arrow}
    </Animated.View>
  );
}

interface Layout {
  arrowFirst: boolean;
  /** Clockwise, from an arrow that points to the right. */
  turn: number;
  callout: ViewStyle;
  box: ViewStyle;
  arrow: ViewStyle;
}

/**
 * These three must stand above `LAYOUTS`, which reads them while the module loads.
 */
const column: ViewStyle = { flexDirection: 'column', marginTop: -18 };
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' };
const tall: ViewStyle = { height: 80, justifyContent: 'center' };

/**
 * `up` and `down` name where the arrow points, but `right` turns it by 180 degrees and puts it
 * before the box, so it points left; `left` is the mirror of that. With `right` the arrow spans -5
 * to 15 and the box begins at 20 - 6 = 14, so they overlap by 1.
 */
const LAYOUTS: Record<Direction, Layout> = {
  up: { arrowFirst: true, turn: 270, callout: column, box: { top: -2.5 }, arrow: { alignSelf: 'flex-end', right: 20 } },
  down: { arrowFirst: false, turn: 90, callout: column, box: tall, arrow: { alignSelf: 'flex-start', top: -2.5 } },
  right: { arrowFirst: true, turn: 180, callout: row, box: { ...tall, flex: 1 }, arrow: { left: -5, marginRight: -6 } },
  left: { arrowFirst: false, turn: 0, callout: row, box: { flexShrink: 1, left: 2.5 }, arrow: {} },
};

/**
 * The path is open at its base, so no stroke parts the arrow from the box.
 */
const Arrow = ({ turn, style }: { turn: number; style: StyleProp<ViewStyle> }) => (
  <View style={[styles.arrow, { transform: [{ rotate: `${turn}deg` }] }, style]}>
    <Svg width={20} height={20} viewBox="0 0 20 20">
      <Path d="M0 2 L11 10 L0 18" fill="white" stroke={COLORS.shadowColor} />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  callout: { zIndex: 999 },
  box: {
    backgroundColor: 'white',
    borderWidth: 1,
    borderColor: COLORS.shadowColor,
    boxShadow: '2px 2px 6px rgba(153,160,172,0.45)',
  },
  text: { margin: 15, color: COLORS.categoryColor, fontSize: FONTSIZE.fontSize10, textAlign: 'center' },
  arrow: { width: 20, height: 20, zIndex: 1 },
});

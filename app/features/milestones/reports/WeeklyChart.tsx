import { area, line } from 'd3-shape';
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Line, Path, Text } from 'react-native-svg';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { isTablet, useWindowSize } from '../../../platform/device';
import { timing } from '../../../platform/motion';

interface WeeklyChartProps {
  /** Per cent, week by week. */
  points: { label: string; value: number }[];
}

const HEIGHT = isTablet ? 290 : 210;
const LEFT = 52;
const TOP = 12;
const BOTTOM = HEIGHT - 26;
const DRAWING = 2000;

const y = (value: number) => BOTTOM - ((BOTTOM - TOP) * value) / 100;

/** How the last weeks went, drawn in from the left. */
export function WeeklyChart({ points }: WeeklyChartProps) {
  const width = useWindowSize().width - 50;
  const right = width - 22;
  const drawn = useRef(new Animated.Value(0)).current; // the share of it
  useEffect(() => {
    timing(drawn, { toValue: 1, duration: DRAWING, useNativeDriver: false }).start();
  }, [drawn]);

  const x = (at: number) => LEFT + ((right - LEFT) * at) / Math.max(points.length - 1, 1);
  const marks = points.map(({ label, value }, at) => ({ label, x: x(at), y: y(value) }));
  const weekSize = Math.min(LABEL.fontSize, (x(1) - x(0)) / 4.4); // "Nov 22" keeps clear of "Nov 29"
  const curve = line<(typeof marks)[0]>(
    (mark) => mark.x,
    (mark) => mark.y,
  )(marks);
  const filled = area<(typeof marks)[0]>(
    (mark) => mark.x,
    BOTTOM,
    (mark) => mark.y,
  )(marks);
  return (
    <View
      accessible
      style={styles.chart}
      role="img"
      aria-label={points.map(({ label, value }) => `${label}: ${value}%`).join(', ')}
    >
      <Svg width={width} height={HEIGHT}>
        {[0, 25, 50, 75, 100].map((value) => (
          <Text key={value} {...LABEL} x={LEFT - 14} y={y(value) + 4} textAnchor="end">
            {`${value}%`}
          </Text>
        ))}
        {[0, 25, 50, 75, 100].map((value) => (
          <Line
            key={value}
            x1={LEFT}
            x2={right}
            y1={y(value)}
            y2={y(value)}
            stroke={COLORS.separator}
            strokeWidth={0.7}
          />
        ))}
        {marks.map((mark) => (
          <Text key={mark.label} {...LABEL} fontSize={weekSize} x={mark.x} y={HEIGHT - 6} textAnchor="middle">
            {mark.label}
          </Text>
        ))}
      </Svg>
      <Animated.View style={[styles.drawing, { width: Animated.multiply(drawn, width) }]}>
        <Svg width={width} height={HEIGHT}>
          <Path d={filled ?? ''} fill={COLORS.primary} fillOpacity={45 / 255} />
          <Path d={curve ?? ''} stroke={COLORS.primary} strokeWidth={2} fill="none" />
          {marks.map((mark) => (
            <Circle key={mark.label} cx={mark.x} cy={mark.y} r={6} fill={COLORS.primary} />
          ))}
        </Svg>
      </Animated.View>
    </View>
  );
}

const LABEL = { fontSize: FONTSIZE.categorySubText, fontFamily: FONTS.SFUITextRegular, fill: COLORS.dullText };

const styles = StyleSheet.create({
  chart: { height: HEIGHT, alignSelf: 'center' },
  drawing: { position: 'absolute', top: 0, bottom: 0, left: 0, overflow: 'hidden' },
});

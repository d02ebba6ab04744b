import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { isTablet } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { useScrollTo } from '../../../widgets/lists/useScrollTo';
import { useSoon } from '../../../widgets/useSoon';

interface HistoricalProgressGraphProps {
  /** Per cent, month by month. */
  bars: { label: string; value: number }[];
  /** The child's age in months; the chart begins with that month in view. */
  month: number;
  /** Bars above it are green. */
  cutOff: number;
}

const GRID = ['100%', '75%', '50%', '25%', '0'];
const TRACK = 160;
const TALLEST = 150;
const GUIDE = 72;
const COLUMN = 40;
/** From this age on the last months are in view together with the child's. */
const NEAR_THE_END = 22;
const LABEL = 15;
const ABOVE_LABEL = 6;

/** A bar for each month against a grid of percentages that stays in place. Its page begins with other things. */
export const HistoricalProgressGraph = (props: HistoricalProgressGraphProps) => (
  <View style={styles.graph}>{useSoon() && <Graph {...props} />}</View>
);

function Graph({ bars, month, cutOff }: HistoricalProgressGraphProps) {
  const { goTo, scroller } = useScrollTo('x');
  // Whole columns only, or the first label in view loses its first digit.
  const [room, setRoom] = useState(0);
  const width = Math.floor(room / COLUMN) * COLUMN || undefined;
  const lived = bars.filter(({ label }) => Number.parseInt(label, 10) <= month).length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the way to scroll stays
  useEffect(() => {
    if (width) goTo(month >= NEAR_THE_END ? 'end' : lived * COLUMN - width);
  }, [month, lived, width]);

  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width - AXIS)}>
      <View style={styles.grid} aria-hidden>
        {GRID.map((label, at) => (
          <View key={label} style={[styles.gridRow, { top: TRACK - TALLEST + (TALLEST / 4) * at }]}>
            <DefaultText title={label} fontScaling={false} style={styles.gridLabel} />
            <View style={styles.gridLine} />
          </View>
        ))}
        <Svg style={styles.guide} width="100%" height={1}>
          <Line x1={0} x2="100%" y1={0.5} y2={0.5} stroke={COLORS.subtext} strokeDasharray={[5, 2]} />
        </Svg>
      </View>
      <ScrollView
        {...scroller}
        tabIndex={0}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={[styles.bars, { width }]}
      >
        {bars.map(({ label, value }) => (
          <View key={label} accessible style={styles.column} role="img" aria-label={`${label}: ${value}%`}>
            <View style={styles.track}>
              <View
                style={[
                  styles.bar,
                  { height: (TALLEST * value) / 100 },
                  { backgroundColor: value > cutOff ? COLORS.greenColor : COLORS.primary },
                ]}
              />
            </View>
            <DefaultText title={label} fontScaling={false} numberOfLines={1} style={styles.label} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/** Of a percentage above its line. */
const ABOVE = 10;
const AXIS = isTablet ? 50 : 38;
const BAR = isTablet ? 16 : 8;

const styles = StyleSheet.create({
  graph: { minHeight: TRACK + ABOVE_LABEL + LABEL },
  grid: { position: 'absolute', top: 0, left: 0, right: 0, height: 190, overflow: 'hidden' },
  gridRow: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 2 * ABOVE, // phones cut texts to the height of their row
    marginTop: -ABOVE,
    flexDirection: 'row',
    alignItems: 'center',
  },
  gridLabel: { width: AXIS - 4, fontSize: FONTSIZE.categorySubText, color: COLORS.subtext },
  gridLine: { flex: 1, height: 0.7, backgroundColor: 'rgba(179,184,191,0.6)' },
  guide: { position: 'absolute', left: AXIS, top: GUIDE },
  bars: { flexGrow: 0, marginLeft: AXIS },
  column: { width: COLUMN, alignItems: 'center' },
  track: { height: TRACK, justifyContent: 'flex-end' },
  bar: { width: BAR, borderRadius: BAR / 2 },
  label: { marginTop: ABOVE_LABEL, lineHeight: LABEL, fontSize: FONTSIZE.categorySubText, color: COLORS.subtext },
});

import { area, curveNatural, line, stack } from 'd3-shape';
import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Line as Stroke, Text as SvgText } from 'react-native-svg';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { plural, strings } from '../../../config/strings';
import { isTablet, windowSize } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { useScrollTo } from '../../../widgets/lists/useScrollTo';
import {
  type BandRow,
  bandRows,
  chartWidth,
  type GrowthPoint,
  getMultiplyVal,
  getRange,
  graphColors,
  graphKeys,
  valueBounds,
} from './chart';
import type { GrowthUnits, MeasureLook } from './measures';
import type { GrowthReferenceTable } from './reference';

interface GraphComponentProps {
  measure: MeasureLook;
  units: GrowthUnits;
  table: GrowthReferenceTable;
  /** Half-year range, by its months. */
  range: number;
  /** The child's entries, in kilograms or centimetres. */
  points: readonly GrowthPoint[];
}

const HEIGHT = isTablet ? 290 : 210;
const AXIS = 20;
const INSET = 10;
/** Until the page is measured. */
const page0 = () => windowSize().width - 83;
const LABELS = 8;

/** A child's measures over the percentile bands of its sex. The newest months are in view first. */
export function GraphComponent({ measure, units, table, range, points }: GraphComponentProps) {
  const [page, setPage] = useState(page0);
  const width = chartWidth(range, page, INSET);
  const chart = useMemo(() => {
    const factor = getMultiplyVal(measure.name, units);
    const shown = points.map(({ day, value }) => ({ day, value: value * factor })).sort((a, b) => a.day - b.day);
    const [lowest, highest] = valueBounds(table, range, shown, factor);
    const x = (day: number) => INSET + ((width - 2 * INSET) * day) / getRange(range).end;
    const y = (value: number) => HEIGHT - INSET - ((HEIGHT - 2 * INSET) * (value - lowest)) / (highest - lowest);
    const step = Math.ceil((highest - lowest) / LABELS);
    const ticks = Array.from({ length: Math.floor((highest - lowest) / step) + 1 }, (_, at) => lowest + at * step);
    const rows = bandRows(table, range, measure.name, units);
    return { shown, x, y, ticks, rows, bands: bandPaths(rows, x, y) };
  }, [measure, units, table, range, points, width]);

  const { goTo, scroller } = useScrollTo('x', { onLayout: ({ nativeEvent }) => setPage(nativeEvent.layout.width) });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever something else is drawn
  useEffect(() => goTo('end'), [chart]);

  const { shown, x, y, ticks, rows, bands } = chart;
  const curve = line<GrowthPoint>(
    ({ day }) => x(day),
    ({ value }) => y(value),
  )(shown);
  return (
    <View>
      <View accessible style={styles.chart} role="img" aria-label={strings(measure.chartTitle)}>
        <Svg width={AXIS + INSET} height={HEIGHT + AXIS} style={styles.axis}>
          {ticks.map((tick) => (
            <SvgText key={tick} {...LABEL} x={AXIS + 4} y={y(tick) + 4} textAnchor="end">
              {Math.round(tick)}
            </SvgText>
          ))}
        </Svg>
        <ScrollView {...scroller} horizontal style={styles.months}>
          <Svg width={width} height={HEIGHT + AXIS}>
            {bands.map((band, at) => (
              <Path key={graphKeys[at]} d={band} fill={graphColors[at]} />
            ))}
            {ticks.map((tick) => (
              <Stroke
                key={tick}
                x1={0}
                x2={width}
                y1={y(tick)}
                y2={y(tick)}
                stroke={COLORS.separator}
                strokeWidth={0.7}
              />
            ))}
            {rows.slice(0, -1).map(({ day }, month) => (
              <SvgText key={day} {...LABEL} x={x(day)} y={HEIGHT + AXIS / 2 + 4} textAnchor="middle">
                {month}
              </SvgText>
            ))}
            {curve && <Path d={curve} stroke={measure.color} strokeWidth={2} fill="none" />}
            <G>
              {shown.map(({ day, value }) => (
                <Circle key={day} cx={x(day)} cy={y(value)} r={4} fill="white" stroke={measure.color} strokeWidth={2} />
              ))}
            </G>
          </Svg>
        </ScrollView>
      </View>
      <DefaultText title={plural('months')} style={styles.caption} />
    </View>
  );
}

function bandPaths(rows: BandRow[], x: (day: number) => number, y: (value: number) => number): string[] {
  const shape = area<{ data: BandRow; 0: number; 1: number }>()
    .x(({ data }) => x(data.day))
    .y0((band) => y(band[0]))
    .y1((band) => y(band[1]))
    .curve(curveNatural);
  return stack<BandRow>()
    .keys(graphKeys)(rows)
    .map((band) => shape(band) ?? '');
}

const LABEL = { fontSize: FONTSIZE.categorySubText, fontFamily: FONTS.SFUITextRegular, fill: COLORS.subtext };

const styles = StyleSheet.create({
  chart: { flexDirection: 'row' },
  axis: { flexShrink: 0 },
  months: { flex: 1 },
  caption: { marginTop: 4, textAlign: 'center', fontSize: FONTSIZE.bodyText, color: COLORS.subtext },
});

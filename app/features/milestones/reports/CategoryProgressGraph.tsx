import { StyleSheet, View } from 'react-native';
import { getMilestoneColor } from '../../../config/catalogue/categoryLooks';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { isTablet } from '../../../platform/device';
import { CategoryImage, DefaultText } from '../../../widgets';
import type { ReportCategory } from './categories';

interface CategoryProgressGraphProps {
  /** Per cent, by category. */
  data: (ReportCategory & { value: number })[];
  /** Marks where a good week stands. */
  enableDashedLine?: boolean;
}

const GRID = [0, 25, 50, 75, 100];
const NAMES = isTablet ? 22 : 37;
const ROW = (isTablet ? 270 : 170) / 7;
const MARKER = 60;

/** A bar for each category against a grid of percentages. */
export const CategoryProgressGraph = ({ data, enableDashedLine = false }: CategoryProgressGraphProps) => (
  <View style={styles.graph}>
    <View style={styles.grid} aria-hidden>
      {GRID.map((value) => (
        <View key={value} style={[styles.gridLine, { left: `${value}%` }]} />
      ))}
      {enableDashedLine && <View style={styles.marker} />}
    </View>
    {data.map(({ id, name, label, value }) => (
      <View key={id} accessible style={styles.row} role="img" aria-label={`${label}: ${value}%`}>
        <View style={styles.name}>
          <View style={styles.icon}>
            <CategoryImage category={name} size={isTablet ? 18 : 12} />
          </View>
          <DefaultText title={label} fontScaling={false} numberOfLines={1} style={styles.label} />
        </View>
        <View style={styles.track}>
          {value > 0 && <View style={[styles.bar, { width: `${value}%`, backgroundColor: getMilestoneColor(name) }]} />}
        </View>
      </View>
    ))}
    <View style={styles.axis} aria-hidden>
      {GRID.map((value) => (
        <DefaultText key={value} title={`${value}%`} fontScaling={false} style={styles.axisLabel} />
      ))}
    </View>
  </View>
);

const GRID_HEIGHT = 7 * ROW + 10;
const AXIS_LABEL = 40;

const styles = StyleSheet.create({
  graph: { height: isTablet ? 310 : 210, paddingTop: 5, marginRight: AXIS_LABEL / 2 - 4 },
  grid: { position: 'absolute', top: 0, right: 0, left: `${NAMES}%`, height: GRID_HEIGHT },
  gridLine: { position: 'absolute', width: 0.7, height: GRID_HEIGHT, backgroundColor: 'rgba(179,184,191,0.6)' },
  marker: {
    position: 'absolute',
    left: `${MARKER}%`,
    height: GRID_HEIGHT,
    borderWidth: 0.5,
    borderStyle: 'dashed',
    borderColor: COLORS.subtext,
  },
  axis: {
    position: 'absolute',
    top: GRID_HEIGHT + 6,
    right: -AXIS_LABEL / 2,
    left: `${NAMES}%`,
    marginLeft: -AXIS_LABEL / 2,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  axisLabel: {
    width: AXIS_LABEL,
    textAlign: 'center',
    fontSize: FONTSIZE.categorySubText,
    color: COLORS.subtext,
  },
  row: { flexDirection: 'row', alignItems: 'center', height: ROW },
  name: { width: `${NAMES}%`, flexDirection: 'row', alignItems: 'center' },
  icon: { width: isTablet ? 28 : 20 },
  label: { flexShrink: 1, fontSize: FONTSIZE.bodyText, color: COLORS.headerBlur },
  track: { flex: 1 },
  bar: { height: isTablet ? 15 : 12, borderRadius: 8, opacity: 0.7 },
});

import { COLORS } from '../../../config/constants';
import { dayjs } from '../../../core/helpers/dates';
import type { VitalRecord } from '../vitals';
import { type GrowthUnits, isMetric, type MeasureName } from './measures';
import { type GrowthReferenceTable, valueAt } from './reference';

/** An entry's measure by the child's age in days. */
export interface GrowthPoint {
  day: number;
  value: number;
}

/** The bands of the chart from the bottom up: between two percentiles each, the median as a thin one of its own. */
export const graphKeys = [
  'diffP01',
  'diffP10',
  'diffP25',
  'diffP49',
  'diffP50',
  'diffP75',
  'diffP90',
  'diffP999',
] as const;

export const graphColors = [
  COLORS.graphWhite,
  COLORS.graphLightBlue,
  COLORS.graphMediumBlue,
  COLORS.graphDarkBlue,
  COLORS.graphDarkLine,
  COLORS.graphDarkBlue,
  COLORS.graphMediumBlue,
  COLORS.graphLightBlue,
];

/** How high each band is on a day. */
export type BandRow = { day: number } & Record<(typeof graphKeys)[number], number>;

/** The last day of each half-year range, by its months. */
const RANGE_ENDS: Record<number, number> = {
  0: 183,
  6: 365,
  12: 547,
  18: 730,
  24: 913,
  30: 1095,
  36: 1278,
  42: 1460,
};
const RANGES = Object.keys(RANGE_ENDS).map(Number);
const LAST_RANGE = 42;

/** The days that a range of the chart spans. */
export const getRange = (range: number): { start: number; end: number } => ({
  start: 0,
  end: RANGE_ENDS[range] ?? 183,
});

/**
 * The width of a range: half a year fills the page. When it is scrolled to its end, the edge of the page is between two
 * month labels, so that none is cut.
 */
export function chartWidth(range: number, page: number, inset: number): number {
  const pages = range / 6;
  if (pages <= 1) return page;
  const { end } = getRange(range);
  const edge = (Math.round((end * (1 - 1 / pages)) / MONTH - 0.5) + 0.5) * MONTH;
  return (page + inset * (1 - (2 * edge) / end)) / (1 - edge / end);
}

/** The range for an age in months. */
export const getCurrentRange = (age: number): number =>
  age >= LAST_RANGE
    ? LAST_RANGE
    : RANGES.reduce((found, range) => (range < LAST_RANGE && age > range ? range : found), 0);

/** The range for an age in months that also holds today, counted in days since the birth. */
export function rangeOfKid(months: number, days: number): number {
  const first = getCurrentRange(months);
  return RANGES.find((range) => range >= first && getRange(range).end >= days) ?? LAST_RANGE;
}

// Standard deviations from the median.
const Z = { P01: -3.0902, P10: -1.28155, P25: -0.67449, P75: 0.67449, P90: 1.28155, P999: 3.0902 };
const MONTH = 30;

/** The median's thickness, in kilograms or centimetres. */
const getSubtractionVal = (measure: MeasureName) => (measure === 'height' ? 0.1 : 0.04);

/** The factor between a stored measure and the unit that is shown. */
export function getMultiplyVal(measure: MeasureName, units: GrowthUnits): number {
  if (isMetric(measure, units)) return 1;
  return measure === 'weight' ? 2.2046 : 0.3937;
}

/** The bands of a range, month by month and on its last day, in the shown unit. */
export function bandRows(
  table: GrowthReferenceTable,
  range: number,
  measure: MeasureName,
  units: GrowthUnits,
): BandRow[] {
  const { end } = getRange(range);
  const factor = getMultiplyVal(measure, units);
  const line = getSubtractionVal(measure);
  const days = [...Array.from({ length: Math.ceil(end / MONTH) }, (_, month) => month * MONTH), end];
  return days.flatMap((day) => {
    const row = table[day];
    if (!row) return [];
    const { P01, P10, P25, P75, P90, P999 } = Object.fromEntries(
      Object.entries(Z).map(([name, z]) => [name, valueAt(row, z)]),
    ) as Record<keyof typeof Z, number>;
    return {
      day,
      diffP01: P01 * factor,
      diffP10: (P10 - P01) * factor,
      diffP25: (P25 - P10) * factor,
      diffP49: (row.M - line - P25) * factor,
      diffP50: line * factor,
      diffP75: (P75 - row.M) * factor,
      diffP90: (P90 - P75) * factor,
      diffP999: (P999 - P90) * factor,
    };
  });
}

/** A child's entries of a measure, in kilograms or centimetres. Without a date of birth they have no day. */
export function pointsOf(entries: readonly VitalRecord[], measure: MeasureName, dob: string): GrowthPoint[] {
  if (!dob) return [];
  return entries.flatMap((entry) => {
    const value = entry[measure];
    return !value ? [] : { day: Math.abs(dayjs.utc(entry.date).diff(dayjs.utc(dob), 'day')), value };
  });
}

/** The lowest and the highest value of the chart: the reference with some air, and whatever lies outside of it. */
export function valueBounds(
  table: GrowthReferenceTable,
  range: number,
  points: readonly GrowthPoint[],
  factor: number,
): [lowest: number, highest: number] {
  const { start, end } = getRange(range);
  const edge = (day: number, z: number) => Math.trunc((table[day] ? valueAt(table[day], z) : 0) * factor);
  let lowest = edge(start, Z.P01) - 2;
  let highest = edge(end, Z.P999) + 2;
  for (const { day, value } of points) {
    if (day < start || day > end) continue;
    if (value < lowest) lowest = value - 2;
    if (value > highest) highest = value + 2;
  }
  return [lowest, highest];
}

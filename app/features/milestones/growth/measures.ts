import type { TextKey } from '../../../config/strings';
import { cmToInch, kgToLbs } from '../../../core/helpers/units';
import type { Measure, VitalRecord, VitalsState } from '../vitals';

export type MeasureName = 'weight' | 'height' | 'head';

export interface MeasureLook {
  name: MeasureName;
  color: string;
  chartTitle: TextKey;
}

/** What the growth tracker follows, in the order of its tabs. */
export const MEASURES: readonly MeasureLook[] = [
  { name: 'weight', color: '#FF507C', chartTitle: 'weight_chart' },
  { name: 'height', color: '#F5A623', chartTitle: 'height_chart' },
  { name: 'head', color: '#7B54CC', chartTitle: 'head_circumference_chart' },
];

/** The units to show: true for kilograms and for centimetres. */
export type GrowthUnits = Pick<VitalsState, 'weightSetting' | 'lengthSetting'>;

export const isMetric = (measure: MeasureName, { weightSetting, lengthSetting }: GrowthUnits): boolean =>
  measure === 'weight' ? weightSetting : lengthSetting;

/** A length in the shown unit, with two decimals. */
export const lengthText = (cm: number, { lengthSetting }: GrowthUnits): string =>
  (lengthSetting ? cm : cmToInch(cm)).toFixed(2);

/** A measure in the shown units, as in "7" "lbs", "8" "oz"; nothing when it was not taken. */
export function valueParts(measure: MeasureName, value: Measure | undefined, units: GrowthUnits): [string, string][] {
  if (!value) return [];
  if (measure !== 'weight') return [[lengthText(value, units), units.lengthSetting ? 'cm' : 'in']];
  if (units.weightSetting) return [[value.toFixed(2), 'kg']];
  const { pounds, ounces } = kgToLbs(value);
  return [
    [String(pounds), 'lbs'],
    [String(ounces), 'oz'],
  ];
}

export const newestFirst = (entries: readonly VitalRecord[]): VitalRecord[] =>
  [...entries].sort((a, b) => (a.date < b.date ? 1 : a.date > b.date ? -1 : 0));

/** A measure as it was last taken. */
export const latestMeasure = (entries: readonly VitalRecord[], measure: MeasureName): Measure | undefined =>
  newestFirst(entries).find((entry) => entry[measure])?.[measure];

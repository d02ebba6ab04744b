import { dayjs } from '../../../core/helpers/dates';
import { kgToLbs } from '../../../core/helpers/units';
import type { VitalRecord } from '../vitals';
import { type GrowthUnits, lengthText } from './measures';

/** The columns of the table of entries: its headings and the fields shown. */
export const COLUMNS = ['date', 'week', 'weight', 'height', 'head'] as const;
export type Column = (typeof COLUMNS)[number];

/** The text of a column for an entry. */
export function cellText(column: Column, entry: VitalRecord, units: GrowthUnits, kidBirth: string): string {
  if (column === 'date') return entry.date;
  if (column === 'week') return kidBirth ? String(dayjs(entry.date).diff(dayjs(kidBirth), 'week')) : '';
  const value = entry[column];
  if (!value) return '-';
  if (column !== 'weight') return lengthText(value, units);
  if (units.weightSetting) return value.toFixed(2);
  const { pounds, ounces } = kgToLbs(value);
  return `${pounds}lbs ${ounces.toFixed(1)}oz`;
}

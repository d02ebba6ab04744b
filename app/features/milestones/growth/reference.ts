import type { MeasureName } from './measures';
import tables from './whoTables.json';

/** The distribution of a measure on one day of age: power, median and coefficient of variation. */
export interface ReferenceRow {
  L: number;
  M: number;
  S: number;
}

/** By day of age, from the day of birth on, in kilograms or centimetres. */
export type GrowthReferenceTable = readonly ReferenceRow[];

const DECIMALS = { L: 10_000, M: 10_000, S: 100_000 };

/**
 * The file contains how much the step of each day differs from the one before: mostly 0 and 1. A single number is for
 * all days.
 */
function column(text: string, decimals: number): (day: number) => number {
  const changes = text.split(',');
  if (changes.length === 1) return () => Number(text) / decimals;
  let value = 0;
  let step = 0;
  const values = changes.map((change) => {
    step += Number(change);
    value += step;
    return value / decimals;
  });
  return (day) => values[day] ?? Number.NaN;
}

const read = new Map<string, GrowthReferenceTable>();

/** The Child Growth Standards of the World Health Organization. Without a gender, those for girls are used. */
export function growthReference(measure: MeasureName, gender: string): GrowthReferenceTable {
  const sex = gender === 'male' ? 'male' : 'female';
  const key = `${measure} ${sex}`;
  let table = read.get(key);
  if (!table) {
    const text = tables[measure][sex];
    const [L, M, S] = [column(text.L, DECIMALS.L), column(text.M, DECIMALS.M), column(text.S, DECIMALS.S)];
    table = text.M.split(',').map((_, day) => ({ L: L(day), M: M(day), S: S(day) }));
    read.set(key, table);
  }
  return table;
}

/** The measure that stands `z` standard deviations from the median. */
export const valueAt = ({ L, M, S }: ReferenceRow, z: number): number =>
  L === 0 ? M * Math.exp(S * z) : M * (1 + L * S * z) ** (1 / L);

import type { GrowthPoint } from './chart';
import type { GrowthReferenceTable, ReferenceRow } from './reference';

/** Beyond it the percentile is 0 or 100. */
const FARTHEST = 6.5;
const SMALLEST_TERM = Math.exp(-23);
const ONE_BY_ROOT_OF_2_PI = 0.3989422804;

/** The share of children below `z` standard deviations: the standard normal distribution as its Taylor series. */
function shareBelow(z: number): number {
  if (z < -FARTHEST) return 0;
  if (z > FARTHEST) return 1;
  let sum = 0;
  let factorial = 1;
  for (let k = 0, term = Number.POSITIVE_INFINITY; Math.abs(term) > SMALLEST_TERM; k += 1) {
    factorial *= k || 1;
    term = (((ONE_BY_ROOT_OF_2_PI * (-1) ** k * z ** k) / (2 * k + 1) / 2 ** k) * z ** (k + 1)) / factorial;
    sum += term;
  }
  return 0.5 + sum;
}

/** The percentile of a measure, rounded up to a whole number from 0 to 100. */
export function calculatePercentile(value: number, { L, M, S }: ReferenceRow): number {
  const z = L === 0 ? Math.log(value / M) / S : ((value / M) ** L - 1) / (L * S);
  return Math.min(Math.max(Math.ceil(100 * shareBelow(z)), 0), 100);
}

/** The percentile of the latest entry; undefined without one, or when it lies beyond the reference. */
export function latestPercentile(points: readonly GrowthPoint[], table: GrowthReferenceTable): number | undefined {
  const latest = points.reduce<GrowthPoint | undefined>(
    (found, point) => (found && found.day > point.day ? found : point),
    undefined,
  );
  const row = latest && table[latest.day];
  return row && calculatePercentile(latest.value, row);
}

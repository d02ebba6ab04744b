import { bandRows, getCurrentRange, getRange, pointsOf, rangeOfKid, valueBounds } from './chart';
import { calculatePercentile, latestPercentile } from './percentile';
import { growthReference, valueAt } from './reference';

const METRIC = { weightSetting: true, lengthSetting: true };

// As printed in the standards' simplified tables: the 3rd, the 50th and the 97th percentile.
it.each([
  ['weight', 'male', 0, [2.5, 3.3, 4.3]],
  ['weight', 'male', 365, [7.8, 9.6, 11.8]],
  ['weight', 'female', 0, [2.4, 3.2, 4.2]],
  ['weight', 'female', 365, [7.1, 8.9, 11.3]],
  ['height', 'male', 365, [71.3, 75.7, 80.2]],
  ['height', 'female', 0, [45.6, 49.1, 52.7]],
  ['head', 'male', 0, [32.1, 34.5, 36.9]],
  ['head', 'female', 365, [42.3, 44.9, 47.5]],
] as const)('holds the %s of %s children at %i days', (measure, gender, day, printed) => {
  const row = growthReference(measure, gender)[day]!;
  const values = [-1.881, 0, 1.881].map((z) => valueAt(row, z));
  for (const [at, value] of values.entries()) expect(Math.abs(value - printed[at]!)).toBeLessThan(0.1);
});

it('covers every day of the chart, for girls without a gender', () => {
  for (const measure of ['weight', 'height', 'head'] as const) {
    for (const gender of ['male', 'female']) {
      const rows = growthReference(measure, gender).slice(0, 1461);
      expect(rows.filter(({ L, M, S }) => Number.isFinite(L) && M > 0 && S > 0)).toHaveLength(1461);
    }
    expect(growthReference(measure, '')).toBe(growthReference(measure, 'female'));
  }
});

it.each([
  [0, 50],
  [1, 85],
  [-1, 16],
  [2, 98],
  [-2, 3],
  [3, 100],
  [6.3, 100],
  [20, 100],
  [-9, 0],
])('gives %d standard deviations the percentile %i', (z, percentile) => {
  const row = { L: 1, M: 50, S: 0.05 };
  expect(calculatePercentile(valueAt(row, z), row)).toBe(percentile);
});

it('computes a percentile where the power passes through zero', () => {
  const row = { L: 0, M: 10, S: 0.1 };
  expect(calculatePercentile(10 * Math.exp(0.1), row)).toBe(85);
});

it('takes the percentile of the latest entry, the later one of two on a day', () => {
  const table = [0, 1, 2].map(() => ({ L: 1, M: 10, S: 0.1 }));
  const entries = [
    { date: '2026-01-03', weight: 20 },
    { date: '2026-01-03', weight: 10 },
    { date: '2026-01-02', weight: 1 },
    { date: '2026-01-09', weight: 0, height: 50 },
  ];
  const points = pointsOf(entries, 'weight', '2026-01-01');
  expect(latestPercentile(points, table)).toBe(50);
  expect(latestPercentile([...points, { day: 3, value: 10 }], table)).toBeUndefined();
  expect(latestPercentile(pointsOf(entries, 'head', '2026-01-01'), table)).toBeUndefined();
  expect(pointsOf(entries, 'weight', '')).toEqual([]);
});

it.each([
  // months, days since the birth, range
  [0, 2, 0],
  [6, 183, 0],
  [6, 190, 6],
  [7, 215, 6],
  [12, 366, 12],
  [37, 1130, 36],
  [41, 1280, 42],
  [45, 1370, 42],
  [60, 1830, 42],
  // born two months early
  [5, 215, 6],
])('at %i months and %i days draws range %i', (months, days, range) => {
  expect(rangeOfKid(months, days)).toBe(range);
  if (days <= 1460) expect(getRange(range).end).toBeGreaterThanOrEqual(days);
});

it.each([
  [6, 0],
  [7, 6],
  [41, 36],
  [42, 42],
  [-3, 0],
])('an age of %i months alone gives range %i', (age, range) => {
  expect(getCurrentRange(age)).toBe(range);
});

it('stacks the bands up to the highest percentile in the shown unit, and makes room for what lies outside', () => {
  const table = growthReference('weight', 'female');
  const height = (units: typeof METRIC) => {
    const { day, ...bands } = bandRows(table, 6, 'weight', units).at(-1)!;
    return [day, Object.values(bands).reduce((sum, band) => sum + band, 0)];
  };
  const [day, top = 0] = height(METRIC);
  expect([day, top]).toEqual([365, expect.closeTo(valueAt(table[365]!, 3.0902), 6)]);
  expect(height({ weightSetting: false, lengthSetting: true })[1]).toBeCloseTo(top * 2.2046, 6);

  const [lowest, highest] = valueBounds(table, 6, [], 1);
  expect([lowest, highest]).toEqual([Math.trunc(valueAt(table[0]!, -3.0902)) - 2, Math.trunc(top) + 2]);
  const outside = [
    { day: 100, value: 25.5 },
    { day: 400, value: 99 },
  ];
  expect(valueBounds(table, 6, outside, 1)).toEqual([lowest, 27.5]);
});

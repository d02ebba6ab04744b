import { convertPercentageString, countPercentage, numFormatter, numFormatterActivity } from './numbers';

it.each([
  [999, 999],
  [1000, '1K'],
  [1050, '1.1K'],
  [1999, '2K'],
  [999_999, '1000K'],
  [1_000_000, '1M'],
  [1_250_000, '1.3M'],
  [Number.NaN, undefined],
])('shortens the count %d to %s', (count, expected) => {
  expect(numFormatter(count)).toBe(expected);
});

it.each([
  [undefined, '0'],
  [999, '999'],
  [1500, '1.5K'],
  [9999, '10K'],
  [15_999, '15K'],
  [2_000_000, '2M'],
  [12_600_000, '13M'],
  [-5, '-5'],
])('shortens the activity counter %s to %s', (count, expected) => {
  expect(numFormatterActivity(count)).toBe(expected);
});

it('gives the share of votes, also before the first one', () => {
  expect(convertPercentageString(countPercentage(17, 40))).toBe(' 43%');
  expect(countPercentage(3, 0)).toBe(0);
});

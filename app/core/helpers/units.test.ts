import { secondsToHHMMSS, secondsToMMSS, totalSeconds } from './durations';
import { cmToInch, kgToLbs, lbsAndOzToKg } from './units';

it.each([
  [3.629, { pounds: 8, ounces: 0 }], // 15.9 ounces make a full pound
  [3.5, { pounds: 7, ounces: 11 }],
  [0.454, { pounds: 1, ounces: 0 }],
])('%s kg are %j', (kg, expected) => {
  expect(kgToLbs(kg)).toEqual(expected);
});

it('converts growth entries with the factors of the stored ones', () => {
  expect(lbsAndOzToKg(8, 0)).toBeCloseTo(3.632, 10);
  expect(cmToInch(10)).toBeCloseTo(3.937, 10);
});

it('writes and reads durations', () => {
  expect(secondsToHHMMSS('3725.9')).toBe('01:02:05');
  expect(secondsToMMSS(3725)).toBe('02:05');
  expect(totalSeconds('01:02:05')).toBe(3725);
  expect(totalSeconds('02:05')).toBeNaN();
});

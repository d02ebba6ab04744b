/** @jest-environment ./test/zonedEnvironment.js */
import {
  _wl_calculateAge,
  _wl_calculateAgeDays,
  _wl_calculateAgeForFeed,
  _wl_calculateAgeForStats,
  _wl_calculateBirthYear,
  _wl_calculateMonths,
  ageText,
  calculatePregnancyWeek,
  calculateWeeks,
  getBirthData,
  getKidCreatedDate,
  getKidMonths,
  isPrematureBaby,
  isValidDueDate,
} from './ages';

declare const setTimeZone: (zone: string) => void;

const LOS_ANGELES = 'America/Los_Angeles';
const NEW_YORK = 'America/New_York';
const MADRID = 'Europe/Madrid';
const AUCKLAND = 'Pacific/Auckland';

/** Sets the device's zone and what its clock shows there. */
function at(wallTime: string, zone = NEW_YORK) {
  setTimeZone(zone);
  jest.useFakeTimers({ now: new Date(wallTime), doNotFake: ['setTimeout', 'setImmediate', 'nextTick'] });
}

afterEach(() => jest.useRealTimers());

/** The eight counts of one date: months, years, calendar months, days, feed days, stats days, and the age window. */
const counts = (date: string) => ({
  age: _wl_calculateAge(date),
  years: _wl_calculateBirthYear(date),
  months: _wl_calculateMonths(date),
  days: _wl_calculateAgeDays(date),
  feed: (_wl_calculateAgeForFeed(date) as { totalDays: number }).totalDays,
  stats: _wl_calculateAgeForStats(date),
});

describe('the ways of counting an age', () => {
  it.each([
    // clock, zone, date, expected
    ['2025-02-28T10:00', NEW_YORK, '2025-01-31', { age: 0, years: 0, months: 1, days: 27, feed: 28, stats: 28 }],
    ['2025-03-01T10:00', NEW_YORK, '2025-01-31', { age: 1, years: 0, months: 1, days: 31, feed: 29, stats: 29 }],
    ['2025-03-31T10:00', NEW_YORK, '2025-03-30', { age: 0, years: 0, months: 0, days: -1, feed: 1, stats: 1 }],
    ['2025-02-28T10:00', MADRID, '2024-02-29', { age: 11, years: 0, months: 12, days: 364, feed: 365, stats: 365 }],
    [
      '2025-01-10T10:00',
      NEW_YORK,
      '2022-01-10',
      { age: 36, years: 3, months: 36, days: 1095, feed: 1096, stats: 1096 },
    ],
    [
      '2025-01-11T10:00',
      NEW_YORK,
      '2022-01-10',
      { age: 36, years: 3, months: 37, days: 1096, feed: 1097, stats: 1097 },
    ],
    [
      '2025-01-09T10:00',
      NEW_YORK,
      '2021-12-10',
      { age: 36, years: 3, months: 36, days: 1124, feed: 1126, stats: 1126 },
    ],
    [
      '2024-12-11T10:00',
      NEW_YORK,
      '2021-12-10',
      { age: 36, years: 3, months: 37, days: 1096, feed: 1097, stats: 1097 },
    ],
    // yesterday, late in the evening: in Los Angeles and Auckland it is the same wall clock
    ['2025-08-15T23:30', LOS_ANGELES, '2025-08-14', { age: 0, years: 0, months: 0, days: 0, feed: 1, stats: 1 }],
    ['2025-08-15T23:30', AUCKLAND, '2025-08-14', { age: 0, years: 0, months: 0, days: 0, feed: 1, stats: 1 }],
    // ahead: due in two months and three days
    ['2025-08-15T10:00', MADRID, '2025-10-18', { age: -3, years: -1, months: -2, days: -65, feed: -64, stats: -64 }],
    // across the spring change of the clocks a span of 24 hours is missing
    ['2025-03-10T10:00', NEW_YORK, '2025-03-08', { age: 0, years: 0, months: 0, days: 1, feed: 2, stats: 1 }],
  ])('on %s in %s for %s', (clock, zone, date, expected) => {
    at(clock, zone);
    expect(counts(date)).toEqual(expected);
  });

  it('counts nothing without a date', () => {
    expect(_wl_calculateAge('')).toBe(0);
    expect(_wl_calculateMonths(null)).toBe(-1);
    expect(_wl_calculateAgeDays(undefined)).toBe(-1);
    expect(_wl_calculateAgeForFeed('')).toBe(-1);
    expect(_wl_calculateAgeForStats('')).toBe(-1);
  });

  it('counts from the due date of a known child alone', () => {
    at('2025-08-15T10:00');
    const kid = { id: 5, dob: '2025-01-15', duedate: '2025-03-10' };
    expect(_wl_calculateAge(kid.dob, kid.id, kid)).toBe(5);
    expect(_wl_calculateAge(kid.dob, 0, kid)).toBe(7);
    expect(_wl_calculateAgeForFeed(kid.dob, kid)).toEqual({ totalDays: 158 });
  });
});

it('chooses the activities by age', () => {
  at('2025-08-15T10:00');
  const windowAt = (months: number) => {
    const dob = new Date(Date.UTC(2025, 7 - months, 15)).toISOString().slice(0, 10);
    const { startMonth, endMonth } = getKidMonths({ id: 1, dob }) ?? {};
    return [startMonth, endMonth];
  };
  expect([-2, 1, 2, 21, 22, 24, 25, 30, 31, 50].map(windowAt)).toEqual([
    [0, 1],
    [0, 1],
    [1, 2],
    [20, 21],
    [20, 22],
    [22, 24],
    [22, 25],
    [27, 30],
    [27, 31],
    [46, 50],
  ]);
  expect(getKidMonths({ id: 1, dob: 'soon' })).toBeUndefined();
  expect(getKidMonths({})).toBeUndefined();
});

it('writes the age under the name', () => {
  at('2025-08-15T10:00');
  const text = (dob: string, duedate = '') => ageText({ id: 1, dob, duedate });
  expect(text('2025-08-01')).toBe('Newborn');
  expect(text('2025-07-10')).toBe('1 Month');
  expect(text('2022-08-15')).toBe('36 months');
  expect(text('2022-07-15')).toBe('3 years');
  expect(text('2025-07-01', '2025-09-01')).toBe('Newborn (Adjusted Age)');
  expect(text('', '2025-11-08')).toBe('28 Weeks Pregnant');
  expect(calculatePregnancyWeek('2025-08-15')).toBe('40 Weeks Pregnant');
  expect(calculateWeeks(-83)).toBe('29 Weeks Pregnant');
});

it('counts a child born eight weeks early as premature for four of them', () => {
  const kid = { id: 1, dob: '2025-07-10', duedate: '2025-09-04' };
  const on = (day: string) => {
    at(`${day}T10:00`);
    return isPrematureBaby(kid).isPremature;
  };
  expect(['2025-07-10', '2025-08-06', '2025-08-07'].map(on)).toEqual([true, true, false]);
  at('2025-07-10T10:00');
  expect(isPrematureBaby({ ...kid, dob: '' }).isPremature).toBe(false);
});

it('takes due dates from today to 280 days ahead', () => {
  at('2025-08-15T23:00', LOS_ANGELES);
  expect(['2025-08-14', '2025-08-15', '2026-05-22', '2026-05-23'].map(isValidDueDate)).toEqual([
    false,
    true,
    true,
    false,
  ]);
});

it('counts a day that begins at one o’clock like any other', () => {
  at('2025-09-08T12:00', 'America/Santiago'); // its clocks went on at midnight of September 7th
  expect(_wl_calculateAgeForFeed('2025-09-07')).toEqual({ totalDays: 1 });
});

it("gives the day of a child's creation on this device", () => {
  setTimeZone(NEW_YORK);
  expect(getKidCreatedDate('2025-01-10 22:30:00')).toBe('2025-01-11');
  setTimeZone(LOS_ANGELES);
  expect(getKidCreatedDate('2025-01-10 22:30:00')).toBe('2025-01-10');
});

it.each([NEW_YORK, MADRID, AUCKLAND])('finds the growth entry of the first week in %s', (zone) => {
  setTimeZone(zone);
  const kid = { id: 1, dob: '2025-01-01' };
  const first = (...dates: string[]) => getBirthData({ 1: dates.map((date) => ({ date })) }, kid)?.date;
  expect(first('2025-02-01', '2025-01-08')).toBe('2025-01-08');
  expect(first('2025-01-09')).toBeUndefined();
  expect(first('2024-12-31', '2025-01-02')).toBe('2025-01-02'); // the other was estimated before the birth
  expect(first('2024-12-31')).toBeUndefined();
});

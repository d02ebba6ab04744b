/*
 * Checks which years, months and days a date picker offers, and how a changed or chosen date is
 * kept valid.
 */
import { dayChoices, monthChoices, withDatePart, withinRange, yearChoices } from './dateChoices';

/**
 * Noon in local time: a date text without a time is read as midnight UTC, which is still the day
 * before in western time zones.
 */
const day = (text: string) => new Date(`${text}T12:00:00`);

// Months count from 0, so month 1 is February: the 31st is cut to the 29th in 2024, and the 29th
// to the 28th in 2023.
it.each([
  ['2024-01-31', { month: 1 }, '2024-02-29'],
  ['2024-02-29', { year: 2023 }, '2023-02-28'],
  ['2024-02-29', { day: 3 }, '2024-02-03'],
])('changes %s by %o to %s', (from, part, to) => {
  expect(withDatePart(day(from), part)).toEqual(day(to));
});

it('offers the years of the range, the latest first, and always the chosen one', () => {
  expect(yearChoices({ minimumDate: day('2022-05-01'), maximumDate: day('2024-02-01') }, day('2023-01-01'))).toEqual([
    2024, 2023, 2022,
  ]);
  // Without a minimum the list goes 30 years back, or further to reach the chosen year. The latest
  // comes first, so 1950 is the last entry.
  expect(yearChoices({}, day('1950-01-01')).at(-1)).toBe(1950);
});

it('offers only the months and days of the range', () => {
  const range = { minimumDate: day('2024-01-30'), maximumDate: day('2024-03-02') };
  expect(monthChoices(range, day('2024-02-10'))).toEqual([0, 1, 2]);
  // January begins at the minimum, the 30th, and March ends at the maximum, the 2nd.
  expect([day('2024-01-30'), day('2024-03-01')].map((chosen) => dayChoices(range, chosen))).toEqual([
    [30, 31],
    [1, 2],
  ]);
  expect(dayChoices({}, day('2024-02-10'))).toHaveLength(29);
});

it('keeps a choice within its limits', () => {
  const range = { minimumDate: day('2022-05-01'), maximumDate: day('2024-02-01') };
  expect(withinRange(day('2022-04-30'), range)).toEqual(range.minimumDate);
  expect(withinRange(day('2024-02-02'), range)).toEqual(range.maximumDate);
  expect(withinRange(day('2023-01-01'), range)).toEqual(day('2023-01-01'));
});

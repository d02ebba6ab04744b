import { withDatePart, withinRange, yearChoices } from './dateChoices';

const day = (text: string) => new Date(`${text}T12:00:00`);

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
  expect(yearChoices({}, day('1950-01-01')).at(-1)).toBe(1950);
});

it('keeps a choice within its limits', () => {
  const range = { minimumDate: day('2022-05-01'), maximumDate: day('2024-02-01') };
  expect(withinRange(day('2022-04-30'), range)).toEqual(range.minimumDate);
  expect(withinRange(day('2024-02-02'), range)).toEqual(range.maximumDate);
  expect(withinRange(day('2023-01-01'), range)).toEqual(day('2023-01-01'));
});

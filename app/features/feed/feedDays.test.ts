import { dayLabel } from './feedDays';

const born = (dob: string, duedate = '') => ({ id: 1, dob, duedate });

it.each([
  ['the first month', born('2024-01-01'), 31, '1 Month Old', 'Feb 01 2024', true],
  ['the day of birth', born('2024-01-01'), 0, '0 Months Old', 'Jan 01 2024', false],
  ['a day in between', born('2024-01-01'), 45, '1 Month Old', 'Feb 15 2024', false],
  ['a short month', born('2024-01-31'), 29, '1 Month Old', 'Feb 29 2024', false],
  ['a long month', born('2024-01-31'), 60, '2 Months Old', 'Mar 31 2024', true],
  ['the due date', born('', '2024-05-01'), 0, '40 Weeks Pregnant', 'May 01 2024', false],
  ['ten weeks before it', born('', '2024-05-01'), -70, '30 Weeks Pregnant', 'Feb 21 2024', false],
  ['early, before the due date', born('2024-03-01', '2024-05-01'), -30, '1 Month Old', 'Apr 01 2024', true],
  ['early, before the birth', born('2024-03-01', '2024-05-01'), -70, '30 Weeks Pregnant', 'Feb 21 2024', false],
])('names %s', (_, kid, day, age, date, isAnniversary) => {
  expect(dayLabel(day, kid, 'en')).toEqual({ age, date, isAnniversary });
});

it('writes Spanish months without their full stop', () => {
  expect(dayLabel(0, born('2024-03-05'), 'es').date).toBe('Mar 05 2024');
});

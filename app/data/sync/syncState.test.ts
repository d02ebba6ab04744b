import { addTime, isDue } from './syncState';

it('adds a time to a date', () => {
  expect(addTime('2024-01-31 20:00:00', '12:00:00')).toBe('2024-02-01 08:00:00');
});

it.each([
  ['never synced', '', true],
  ['11 hours 59 minutes ago', '2026-03-10 00:01:00', false],
  ['12 hours ago', '2026-03-10 00:00:00', true],
  ['in the future, by a clock put right since', '2030-01-01 00:00:00', true],
])('%s', (_, last, due) => {
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 12) });
  expect(isDue(last)).toBe(due);
  jest.useRealTimers();
});

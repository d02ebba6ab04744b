/** @jest-environment ./test/zonedEnvironment.js */
import { reminderTimeOf, timeParts, timeToday, utcTime } from './reminderTime';

/**
 * Only a type declaration: the function itself has to be a global of the test environment named at
 * the top, or the first case throws.
 */
declare const setTimeZone: (zone: string) => void;

afterEach(() => jest.useRealTimers());

it.each([
  ['09:41 AM', 'Europe/Paris', '2026-07-10T12:00:00Z', '07:41:00'],
  ['09:41 AM', 'Europe/Paris', '2026-01-10T12:00:00Z', '08:41:00'], // the same reminder in winter
  ['11:30 PM', 'America/New_York', '2026-01-10T12:00:00Z', '04:30:00'],
  ['12:15 AM', 'Europe/Paris', '2026-01-10T12:00:00Z', '23:15:00'],
  ['12:00 PM', 'Asia/Kolkata', '2026-01-10T12:00:00Z', '06:30:00'],
])('%s in %s, as of %s, is %s in UTC', (time, zone, now, utc) => {
  // Zone and clock have to be set before the call, because utcTime applies the offset of the
  // current day: 09:41 in Paris is 07:41 UTC in July (+2) but 08:41 in January (+1).
  setTimeZone(zone);
  jest.useFakeTimers({ now: new Date(now) });
  expect(utcTime(time)).toBe(utc);
});

it.each([
  [0, 5, '12:05 AM'],
  [9, 41, '09:41 AM'],
  [12, 0, '12:00 PM'],
  [13, 0, '01:00 PM'],
])('a picked %i:%i becomes %s, on which the picker opens again', (hours, minutes, time) => {
  // No zone is set here, since both directions use the same local clock.
  expect(reminderTimeOf(new Date(2026, 0, 10, hours, minutes))).toBe(time);
  expect([timeToday(time).getHours(), timeToday(time).getMinutes()]).toEqual([hours, minutes]);
  expect(timeParts(time).join('')).toBe(time.replace(/[: ]/g, ''));
});

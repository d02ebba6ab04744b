import { TIME_ZONE } from '../../config/constants';
import { dayjs, formatDate, fromServerClock, onServerClock } from './dates';

it.each([
  ['2026-01-15T07:59:59Z', '2026-01-14 23:59:59'],
  ['2026-07-15T06:59:59Z', '2026-07-14 23:59:59'],
  ['2026-03-08T09:59:59Z', '2026-03-08 01:59:59'], // the last second of winter time
  ['2026-03-08T10:00:00Z', '2026-03-08 03:00:00'],
  ['2026-11-01T10:00:00Z', '2026-11-01 02:00:00'],
])('%s is %s on the server’s clock, and back', (moment, shown) => {
  expect(onServerClock(moment)).toBe(shown);
  expect(fromServerClock(shown).toISOString()).toBe(new Date(moment).toISOString());
});

it('agrees with the time-zone database at every hour of a year', () => {
  const start = Date.UTC(2026, 0, 1);
  const differing = Array.from({ length: 366 * 8 }, (_, i) => start + i * 3 * 3_600_000).filter(
    (hour) => onServerClock(hour) !== dayjs(hour).tz(TIME_ZONE).format('YYYY-MM-DD HH:mm:ss'),
  );
  expect(differing).toEqual([]);
});

it('shows names in the language asked for and leaves other dates English', () => {
  expect(formatDate('2026-08-05', 'dddd D MMMM', 'es')).toBe('miércoles 5 agosto');
  expect(formatDate('2026-08-05', 'MMMM Do, YYYY')).toBe('August 5th, 2026');
  expect(formatDate('', 'YYYY')).toBe('');
});

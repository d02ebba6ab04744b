import { byStart, type ClassGroup } from '../classGroups';
import { profileRows, someOf } from './expert';

const group = (id: number, type: string, start: string | null) => ({ id, type, utc_date_time: start }) as ClassGroup;

it('sorts the classes of an instructor into rows', () => {
  const live = Array.from({ length: 12 }, (_, day) => group(1, 'live', `2026-03-${day + 10} 10:00:00`));
  const groups = [
    group(61, 'private', '2026-03-30 10:00:00'),
    group(31, 'on-demand', null),
    ...live,
    group(61, 'private', '2026-03-14 10:00:00'),
    group(62, 'private', '2026-03-20 10:00:00'),
  ].sort(byStart);
  const rows = profileRows(groups);
  expect(rows.upcoming).toEqual(live.slice(0, 10)); // one for each date
  expect(rows.onDemand.map(({ id }) => id)).toEqual([31]);
  expect(rows.privateCoaching.map((row) => [row.id, row.utc_date_time?.slice(8, 10)])).toEqual([
    [61, '14'],
    [62, '20'],
  ]);
  expect(groups.at(-1)?.id).toBe(31);
});

it('chooses some of many, none of them twice', () => {
  const chosen = someOf([1, 2, 3, 4, 5, 6, 7], 5);
  expect(new Set(chosen).size).toBe(5);
  expect(someOf([1, 2, 3, 4, 5], 5)).toEqual([1, 2, 3, 4, 5]);
});

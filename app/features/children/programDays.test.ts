import { noMarks } from './marks';
import { activitiesOf, readProgram, withServerPrograms } from './programDays';
import type { HistoryEntry } from './records';

it.each([
  ['[3,17]', [3, 17]],
  ["['3', 17 ]", [3, 17]],
  ['[]', []],
  ['', []],
  [undefined, []],
])('reads the program %s', (text, day) => {
  expect(readProgram(text)).toEqual(day);
});

it("lays the server's programs over the stored days", () => {
  const programs = { past: { 1: { '2026-01-01': [1, 2], '2026-01-02': [], '2026-01-03': [5] }, 2: {} } };
  const server = [
    { tdate: '2026-01-01', today: '[3,17]' },
    { tdate: '2026-01-02', today: '[4]' },
    { tdate: '2026-01-03', today: '[]' },
    { tdate: '2026-01-04', today: '[9]' },
  ];
  const merged = withServerPrograms(programs, 1, server);
  expect(merged.past?.[1]).toEqual({ '2026-01-01': [3, 17], '2026-01-02': [4], '2026-01-03': [5] });
  expect(withServerPrograms(merged, 1, server)).toBe(merged);
});

it('keeps what was played of a program that the server replaces', () => {
  const programs = { past: { 1: { '2026-01-01': [1, 2, 3, 4] } } };
  const server = [{ tdate: '2026-01-01', today: '[3,17]' }];
  const entry = (content_id: number, days: Partial<HistoryEntry>) => ({ ...noMarks(1, content_id), ...days });
  const history = {
    1: entry(1, { d: '2025-12-31,2026-01-01' }),
    2: entry(2, { d: '2025-12-31' }),
    4: entry(4, { hd: '2026-01-01' }),
  };
  const merged = withServerPrograms(programs, 1, server, history);
  expect(merged.past?.[1]).toEqual({ '2026-01-01': [3, 17, 1, 4] });
  expect(withServerPrograms(merged, 1, server)).toBe(merged); // also when a mark is taken back
});

it('finds the activities of a day, once the catalogue holds them', () => {
  const catalogue = [{ id: 3 }, { id: 17 }];
  expect(activitiesOf([17, 99, 3], catalogue)).toEqual([{ id: 17 }, { id: 3 }]);
  expect(activitiesOf([17], [])).toEqual([]);
});

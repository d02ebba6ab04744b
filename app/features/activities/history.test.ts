import type { HistoryEntry } from '../children/records';
import type { ExerciseRecord } from '../program/exercises';
import { completedByDay, completions, getHistory, type KidHistory } from './history';

const NOW = new Date('2025-08-22T09:00');

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const entry = (content_id: number, marks: Partial<HistoryEntry>): [number, HistoryEntry] => [
  content_id,
  { kid_id: 1, content_id, f: 0, d: '', c: 0, a: 0, h: 0, n: '', ...marks },
];
const catalogue = [5, 3, 9, 1, 7].map((id) => ({ id }) as ExerciseRecord);
const ids = (activities: ExerciseRecord[]) => activities.map(({ id }) => id);

describe('what was done', () => {
  const history: KidHistory = Object.fromEntries([
    entry(9, { d: '2025-08-20' }),
    entry(3, { d: '2025-08-20,2025-07-30' }), // an earlier day was ticked later
    entry(1, { d: '2025-08-21' }),
    entry(4, { d: '2025-08-21' }), // left the catalogue
    entry(8, { d: '2025-08-01' }), // so did this, alone on its day
    entry(5, { f: 1 }),
  ]);

  it('counts by its last day, the newest first', () => {
    expect(completions(history).map(({ activityId }) => activityId)).toEqual([1, 4, 3, 9, 8]);
    expect(completions(undefined)).toEqual([]);
  });

  it('stands in a section for each day', () => {
    const sections = completedByDay(catalogue, history).map(({ title, data }) => [title, ids(data)]);
    expect(sections).toEqual([
      ['2025-08-21', [1]],
      ['2025-08-20', [3, 9]],
    ]);
  });
});

it('lists the marked activities', () => {
  const history: KidHistory = Object.fromEntries([
    entry(5, { f: 1, fd: null }),
    entry(3, { f: 1, fd: '2025-08-02', h: 1, hd: '2025-08-22' }),
    entry(9, { f: 1, fd: '2025-08-10', a: 1 }),
    entry(1, { f: 1, fd: '2025-08-02', a: -1, h: 1, hd: '2025-08-01' }),
    entry(7, { f: -1, h: 1, hd: '' }),
  ]);
  const { favorites, archived, advanced } = getHistory(catalogue, history);
  expect(ids(favorites)).toEqual([3, 1, 5]);
  expect(ids(archived)).toEqual([9]);
  expect(ids(advanced)).toEqual([3]);
});

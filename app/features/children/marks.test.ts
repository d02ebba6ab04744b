import { asOfToday, type HistoryKind, type Mark, marked, restingDays, withMark } from './marks';

const entry = { kid_id: 1, content_id: 7, f: 0, d: '', c: 0, a: 0, h: 0, n: '' };

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-06-10T12:00') }));
afterEach(() => jest.useRealTimers());

it.each<[string, Partial<typeof entry>, HistoryKind, Mark, object]>([
  ['done for the first time', {}, 'completed', 1, { c: 1, d: '2024-06-08' }],
  ['done again on another day', { c: 1, d: '2024-06-01' }, 'completed', 1, { c: 2, d: '2024-06-01,2024-06-08' }],
  ['done twice on one day', { c: 1, d: '2024-06-08' }, 'completed', 1, { c: 2, d: '2024-06-08' }],
  ['done after it was too difficult', { h: 1 }, 'completed', 1, { c: 1, d: '2024-06-08', h: 0 }],
  ['not done after all', { c: 2, d: '2024-06-01,2024-06-08' }, 'completed', -1, { c: 1, d: '2024-06-01' }],
  ['never done, withdrawn', {}, 'completed', -1, { c: 0, d: '' }],
  ['too easy', { c: 1, d: '2024-06-08' }, 'archived', 1, { c: 0, d: '', a: 1, ad: '2024-06-08' }],
  ['too difficult, never done', {}, 'advanced', 1, { c: 0, h: 1, hd: '2024-06-08' }],
  ['not too difficult after all', { h: 1 }, 'advanced', -1, { h: -1, hd: '' }],
  ['bookmarked today, whatever the day', {}, 'favorites', 1, { f: 1, fd: '2024-06-10' }],
  ['bookmark removed', { f: 1 }, 'favorites', -1, { f: -1, fd: null }],
])('%s', (_, before, kind, mark, after) => {
  const known = { ...entry, ...before };
  expect(marked(known, kind, mark, '2024-06-08')).toEqual({ ...known, ...after });
});

it.each([
  ['2024-06-10', 21],
  ['2024-06-09', 20],
  ['2024-05-21', 1],
  ['2024-05-20', 0],
  ['2020-01-01', 0],
  ['', 0],
  [undefined, 0],
  ['soon', 0],
])('lets an activity that was too difficult on %p rest for %p more days', (day, days) => {
  expect(restingDays(day)).toBe(days);
});

describe('three weeks after it was too difficult', () => {
  const rested = { ...entry, h: 1, hd: '2024-05-20' };

  it('is offered again', () => {
    expect(asOfToday(rested).h).toBe(0);
    expect(asOfToday({ ...rested, hd: '2024-05-21' }).h).toBe(1);
    expect(asOfToday({ ...rested, hd: '' }).h).toBe(1); // older releases sent no day
  });

  it('can be too difficult once more', () => {
    const again = { d: '2024-06-10', content_id: 7, type: 'advanced', status: 1 } as const;
    expect(withMark([rested], 1, again)).toMatchObject([{ h: 1, hd: '2024-06-10' }]);
  });
});

it('lays "just right" over a verdict that came later, also where the day is known already', () => {
  const known = { ...entry, c: 0, d: '2024-06-01', h: 1, hd: '2024-06-10' };
  const change = { d: '2024-06-01', content_id: 7, type: 'completed', status: 1 } as const;
  expect(withMark([known], 1, change)).toMatchObject([{ c: 1, d: '2024-06-01', h: 0 }]);
});

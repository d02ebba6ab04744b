import type { HistoryKind, Mark } from '../children/marks';
import type { HistoryByKid, HistoryEntry } from '../children/records';
import { lastSavedActivity } from './lastSavedActivity';
import { outcomeText } from './outcomes';

it.each<[HistoryKind, Mark, string]>([
  ['completed', 1, 'Just Right'],
  ['archived', 1, 'Too Easy \nArchive This Activity'],
  ['advanced', 1, 'Too Difficult \nTry Again in 3 Weeks'],
  ['favorites', 1, 'Saved to Bookmarks'],
  ['completed', -1, 'Activity Reactivated'],
  ['advanced', -1, 'Activity Reactivated'],
  ['favorites', -1, 'Removed from Bookmarks'],
])('answers "%s" %i with "%s"', (kind, mark, text) => {
  expect(outcomeText(kind, mark)).toBe(text);
});

describe('what is on record today', () => {
  const entry = { kid_id: 1, content_id: 7, f: 0, d: '', c: 0, a: 0, h: 0, n: '' };
  beforeEach(() => jest.useFakeTimers({ now: new Date('2024-06-10T23:30') }));
  afterEach(() => jest.useRealTimers());

  it.each<[string, Partial<HistoryEntry> | undefined, string | undefined, number]>([
    ['nothing was ever said', undefined, undefined, -1],
    ['done on another day', { d: '2024-06-01,2024-06-09' }, undefined, -1],
    ['done today', { d: '2024-06-09,2024-06-10' }, undefined, 0],
    ['too difficult some day', { d: '2024-06-01', h: 1 }, undefined, 0],
    ['too easy withdrawn yesterday', { a: -1 }, '2024-06-09', -1],
    ['the question declined today', undefined, '2024-06-10', 0],
    ['done today, too easy and declined', { d: '2024-06-10', a: 1 }, '2024-06-10', 2],
  ])('%s', (_, known, declined, facts) => {
    const history: HistoryByKid = known ? { 1: { 7: { ...entry, ...known } } } : {};
    const withdrawals: Record<number, Record<number, { n: string }>> = declined ? { 1: { 7: { n: declined } } } : {};
    expect(lastSavedActivity(1, 7, history, withdrawals)).toBe(facts);
    expect(lastSavedActivity(undefined, 7, history, withdrawals)).toBe(-1);
  });
});

import { dayjs } from '../../core/helpers/dates';
import type { PollRecord } from '../accounts/userRecords';
import { likesText, sharesText, viewsText } from './counts';
import { currentHealth, getLength, getWeight, healthState } from './healthStats';
import { pngProportions } from './pngPicture';
import { pollView } from './pollView';
import { linkTarget } from './tipLinks';

it.each([
  [sharesText, 10, undefined],
  [sharesText, 11, '11 shares'],
  [viewsText, 100, undefined],
  [viewsText, 101, '101 views'],
  [viewsText, 1500, '1.5K views'],
  [likesText, undefined, undefined],
  [likesText, 1, '1 like'],
  [likesText, 2, '2 likes'],
])('%p of %s', (text, count, expected) => {
  expect(text(count)).toBe(expected);
});

it.each([
  ['', undefined],
  ['/', undefined],
  ['/articles/', undefined],
  ['/articles/15', { kind: 'article', id: '15' }],
  ['/activities/42abc', { kind: 'activity', id: 42 }],
  ['/classes/77', { kind: 'class', id: 77 }],
  ['/ai_chat', { kind: 'assistant' }],
  ['https://example.test/articles/1', { kind: 'web', address: 'https://example.test/articles/1' }],
  ['HTTP://example.test', undefined],
  ['javascript:alert(1)', undefined],
])('leads from "%s"', (link, target) => {
  expect(linkTarget(link)).toEqual(target);
});

it.each([
  ['', 0, 1],
  ['', '2026-01-01', 3],
  [7, 0, 3],
  [7, '2026-01-01', 2],
])('chooses the health card for entry "%s" of %s', (id, mdate, state) => {
  expect(healthState({ id, mdate })).toBe(state);
});

const ENTERED_SINCE = [
  { id: 7, date: '2026-03-01', weight: 6 },
  { id: 8, date: '2026-03-04', weight: 8 },
];

it.each([
  ['none, as the server says', { id: '', mdate: 0 }, [], 1, undefined],
  ['the first one, entered offline', { id: '', mdate: 0 }, [{ date: '2026-03-01', weight: 4 }], 2, 4],
  ['one that the server has got since', { id: '', mdate: 0 }, [{ id: 9, date: '2026-03-01', weight: 4 }], 2, 4],
  ['a new one after a long while', { id: '', mdate: '2026' }, [{ date: '2026-03-01', weight: 5 }], 2, 5],
  ['old ones alone', { id: '', mdate: '2026' }, [{ id: 9, date: '2025-03-01', weight: 5 }], 3, undefined],
  ['what the other parent has entered since', { id: 7, mdate: '2026-03-01 00:00:00' }, ENTERED_SINCE, 2, 8],
  ['a new one of the other parent after a long while', { id: '', mdate: '2026-01-01' }, ENTERED_SINCE, 2, 8],
  ['the last one left', { id: 5, mdate: '2026-03-09' }, ENTERED_SINCE, 2, 8],
  ['none, once the only one is deleted', { id: 5, mdate: '2026-03-09' }, [], 1, undefined],
  ['the one that the server names', { id: 7, mdate: '2026' }, [{ id: 7, date: '2026-03-01', weight: 6 }], 2, 6],
])('shows of the growth entries: %s', (_, item, entries, state, weight) => {
  const shown = currentHealth(item, entries, entries.at(-1));
  expect([shown.state, shown.entry?.weight]).toEqual([state, weight]);
});

it.each([
  [getWeight(true, { date: '', weight: 3.5 }), '3.50 kg'],
  [getWeight(false, { date: '', weight: 3.5 }), '7 lbs 11 oz'],
  [getWeight(false, undefined), '-- lbs -- oz'],
  [getLength(false, 60), '23.62 in'],
  [getLength(true, 0), '-- cm'],
])('shows %j', (shown, expected) => {
  expect(shown.flat().join(' ')).toBe(expected);
});

describe('a poll', () => {
  const END = '2026-03-01 12:00:00';
  const poll = (votes: number[], own?: number): PollRecord => ({
    ...{ id: 1, category_name: 'Speech', voting_end_date: END },
    poll: {
      question: { en: 'Which?', es: '¿Cuál?' },
      options: votes.map((number_of_users, id) => ({
        ...{ id, en: `${id}`, es: `${id}`, number_of_users, voted: own === id ? 1 : 0 },
      })),
    },
  });
  const at = (time: string) => dayjs.utc(time);

  it.each([
    ['keeps its shares back until one has voted', poll([1, 3]), END, [undefined, undefined]],
    ['shows them after the own vote', poll([1, 3], 0), END, [' 25%', ' 75%']],
    ['shows them from the second after the end', poll([5, 3]), '2026-03-01 12:00:01', [' 63%', ' 38%']],
    ['has none to show when nobody voted', poll([0, 0]), '2026-03-02 00:00:00', [' 0%', ' 0%']],
  ])('%s', (_, record, now, shares) => {
    expect(pollView(record, 'en', at(now)).choices.map(({ share }) => share)).toEqual(shares);
  });
});

it('reads the proportions of a picture from its first bytes', () => {
  const png = Buffer.from('89504e470d0a1a0a0000000d494844520000012c000000c80806000000', 'hex').toString('base64');
  expect(pngProportions(png)).toBe(1.5);
  expect(pngProportions('no picture')).toBeUndefined();
  expect(pngProportions('')).toBeUndefined();
});

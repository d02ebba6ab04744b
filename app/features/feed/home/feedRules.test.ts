import { dayjs } from '../../../core/helpers/dates';
import { timeLeft } from '../timeLeft';
import type { FeedEntry } from './feedRecords';
import { feedRows } from './feedRows';
import { type FeedInputs, resetFor } from './resetFor';

const INPUTS: FeedInputs = {
  kidId: 1,
  language: 'en',
  currentDate: '2026-03-10',
  articles: 12,
  childDate: 'a',
  articlesDate: 1,
  tipsDate: 1,
  videosDate: 'a',
  classesDate: 'a',
  enrolmentsDate: 'a',
  pollsDate: 'a',
  countsDate: 'a',
  isSyncing: false,
  hasClasses: true,
};

it.each<[string, Partial<FeedInputs>, Partial<FeedInputs>, string | undefined]>([
  ['nothing', {}, {}, undefined],
  ['another child', {}, { kidId: 2, childDate: 'b' }, 'anew'],
  ['a child after none', { kidId: undefined }, {}, 'anew'],
  ['another language', {}, { language: 'es', articles: 0 }, 'end'],
  ['another day', {}, { currentDate: '2026-03-11' }, 'next day'],
  ['a withdrawn article', {}, { articles: 11 }, 'reload'],
  ['new tips and new classes', {}, { tipsDate: 2, classesDate: 'b' }, 'reload'],
  ['new tips of a first sync', { isSyncing: true }, { isSyncing: true, tipsDate: 2, articles: 11 }, undefined],
  ['the end of a first sync', { isSyncing: true }, { tipsDate: 2 }, 'complete'],
  ['a late list of classes', { hasClasses: false }, {}, 'complete'],
  ['the first tips', { tipsDate: '' }, {}, undefined],
  ['an own vote, which takes the date away', {}, { pollsDate: '' }, undefined],
])('after %s', (_, before, now, reset) => {
  expect(resetFor({ ...INPUTS, ...before }, { ...INPUTS, ...now })).toBe(reset);
});

it('lists the days from the newest on, each thing once a day, and the classes today', () => {
  const entry = (day: number, type: string, id: number) => ({ day, type, id }) as FeedEntry;
  const entries = [
    entry(-3, 'tips', 1),
    entry(-3, 'tips', 1),
    entry(-12, 'tips', 1),
    entry(-3, 'articles', 1),
    entry(-12, 'LMS', 5),
  ];
  expect(feedRows([entry(0, 'ads', 0), entry(0, 'featured', 7)], entries, -2).map(({ key }) => key)).toEqual([
    ...['ads 0', 'featured 7', '-2', '-2 LMS 5', '-3', '-3 tips 1', '-3 articles 1', '-12', '-12 tips 1'],
  ]);
});

it.each([
  ['2026-03-10 12:30:59', '30:59'],
  ['2026-03-10 12:31:00', undefined],
  ['2026-03-10 12:00:05', '00:05'],
  ['2026-03-10 11:59:01', '00:00'],
  ['2026-03-10 11:59:00', undefined],
])('at noon counts down to a lesson at %s with %s', (start, expected) => {
  const now = dayjs.utc('2026-03-10 12:00:00');
  expect(timeLeft([{ utc_date_time: '2026-03-10 09:00:00' }, { utc_date_time: start }], now)).toBe(expected);
});

import { getMilestoneData, getMilestoneId } from './checklist';
import type { MilestoneMonth, MilestoneRecord } from './milestones';
import { entryOfKid, MONTH_ENTRIES } from './months';

const milestone = (id: number, month: number, is_public: 0 | 1 = 1): MilestoneRecord => ({
  id,
  title: `${id} of month ${month}`,
  month,
  category: '',
  group_category: 1,
  is_public,
});

const month = (key: number, sections: Record<string, [id: number, is_public?: 0 | 1][]>): MilestoneMonth => ({
  key,
  data: Object.entries(sections).map(([title, items]) => ({
    title,
    data: items.map(([id, is_public]) => milestone(id, key, is_public)),
  })),
});

const CATALOGUE = [
  month(5, { 'Other Development Highlights': [[1]], Speech: [[2, 0]], 'Gross Motor': [[3], [4, 0]], Cognitive: [] }),
  month(25, { 'Gross Motor': [[10], [11]], 'Self Care': [[12]] }),
  month(26, { 'Gross Motor': [[13]] }),
  month(27, { 'Gross Motor': [[14], [10]], Speech: [[15]] }),
];

const shown = (index: number) =>
  getMilestoneData(CATALOGUE, index).map(({ title, data }) => [title, data.map((item) => item.title)]);

it('lists the public milestones of a month by category', () => {
  expect(shown(5)).toEqual([
    ['Gross Motor', ['3 of month 5']],
    ['Speech', []],
    ['Other Development Highlights', ['1 of month 5']],
  ]);
  expect(shown(6)).toEqual([]);
});

it('lists three months as one: the latest first, each milestone once as the earliest has it', () => {
  expect(shown(25)).toEqual([
    ['Gross Motor', ['14 of month 27', '10 of month 25', '13 of month 26', '11 of month 25']],
    ['Speech', ['15 of month 27']],
    ['Self Care', ['12 of month 25']],
  ]);
});

it.each([
  ['Social', 7],
  ['Socio-Afectivo', 7],
  ['Otros aspectos destacados del desarrollo', 11],
  ['gross motor', 12],
  ['All Categories', 12],
  ['', 12],
])('sorts "%s" to place %i', (name, id) => {
  expect(getMilestoneId(name)).toBe(id);
});

describe('opens on the months of a child', () => {
  beforeAll(() => jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00') }));
  afterAll(() => jest.useRealTimers());

  it.each([
    ['of 5 months', { dob: '2025-10-10' }, '5'],
    ['of 24 months', { dob: '2024-03-10' }, '24'],
    ['of 26 months', { dob: '2024-01-05' }, '25-27'],
    ['of 36 months', { dob: '2023-03-10' }, '34-36'],
    ['of 37 months', { dob: '2023-02-10' }, '0'],
    ['of 45 months', { dob: '2022-06-10' }, '0'],
    ['born two months early, half a year ago', { id: 1, dob: '2025-09-10', duedate: '2025-11-10' }, '4'],
    ['not yet born', { id: 1, dob: '', duedate: '2026-06-10' }, '0'],
  ])('%s', (_, kid, label) => {
    expect(MONTH_ENTRIES[entryOfKid(kid)]?.label).toBe(label);
  });

  it('without a child', () => expect(entryOfKid(undefined)).toBe(0));
});

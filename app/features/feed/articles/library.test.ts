import type { ArticleOutline } from '../../../data/database/articles';
import { ALL_AGES, articleAgeGroups, BOOKMARKED, PRENATAL, positionOf } from './ageGroups';
import { findKeyword, getFilteredArticles } from './filter';

const NOW = new Date('2026-06-15T12:00:00');
const months = (count: number) => {
  const date = new Date(NOW);
  date.setMonth(date.getMonth() - count);
  return date.toISOString().slice(0, 10);
};

beforeAll(() => jest.useFakeTimers({ now: NOW }));
afterAll(() => jest.useRealTimers());

it.each([
  ['no child', undefined, 'all_ages'],
  ['a newborn', { dob: months(0) }, '0-3'],
  ['3 months', { dob: months(3) }, '0-3'],
  ['4 months', { dob: months(4) }, '4-6'],
  ['36 months', { dob: months(36) }, '34-36'],
  ['38 months, beyond the groups', { dob: months(38) }, 'all_ages'],
  ['41 months', { dob: months(41) }, 'all_ages'],
  ['a month before birth', { dob: '', duedate: months(-1) }, 'prenatal'],
  ['six months before birth', { dob: '', duedate: months(-6) }, 'prenatal'],
  ['born early, and not yet due', { dob: months(1), duedate: months(-1) }, '0-3'],
  ['born early: the due date counts', { dob: months(5), duedate: months(3) }, '0-3'],
])('begins for %s', (_, dates, expected) => {
  expect(articleAgeGroups[positionOf(dates && { id: 1, ...dates })]?.id).toBe(expected);
});

const article = (id: number, age_start: number, age_end: number, category: string, tags_ids = ''): ArticleOutline => ({
  id,
  age_start,
  age_end,
  category,
  tags_ids,
});
const LIBRARY = [
  article(1, 2, 5, 'Speech', '1,12'),
  article(2, -3, -1, 'Parenting', '2'),
  article(3, 4, 6, 'Lenguaje', '1'),
  article(4, 0, 40, 'Parenting'),
];
const groupOf = (id: string) => articleAgeGroups.findIndex((group) => group.id === id);

it.each([
  ['0-3', 'All Categories', undefined, 'en', [1, 4]],
  ['4-6', 'All Categories', undefined, 'en', [1, 3, 4]],
  ['prenatal', '', undefined, 'en', [2]],
  ['all_ages', 'Todas las categorías', undefined, 'en', [1, 2, 3, 4]],
  ['bookmarked', 'Parenting', undefined, 'en', [2, 4]],
  ['all_ages', 'Speech', undefined, 'es', [3]],
  ['all_ages', 'All Categories', 2, 'en', [2]],
  ['all_ages', 'All Categories', -1, 'en', [1, 2, 3, 4]],
] as const)('lists for %s, %s, tag %s in %s', (group, category, tagId, language, expected) => {
  const tag = tagId && { id: tagId, name: '' };
  const found = getFilteredArticles(LIBRARY, { position: groupOf(group), category, tag: tag || undefined, language });
  expect(found.map(({ id }) => id)).toEqual(expected);
});

it('keeps the positions that screens name', () => {
  expect([BOOKMARKED, ALL_AGES, PRENATAL].map((at) => articleAgeGroups[at]?.id)).toEqual([
    ...['bookmarked', 'all_ages', 'prenatal'],
  ]);
});

it.each([
  ['SLE', ['Sleep']],
  ['e ', ['Sleep', 'Health', 'Sueño']],
  [' sleep', []],
  ['sueño', ['Sueño']],
  ['Sueno', ['Sueño']],
  ['', []],
])('suggests for "%s"', (query, expected) => {
  const tags = ['Sleep', 'Play', 'Health', 'Sueño'].map((name, id) => ({ id, name }));
  expect(findKeyword(query, tags).map(({ name }) => name)).toEqual(expected);
});

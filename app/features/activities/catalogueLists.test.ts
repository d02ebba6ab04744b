import type { RootState } from '../../core/store/types';
import type { AffiliateRecord } from '../program/affiliates';
import type { ExerciseRecord } from '../program/exercises';
import { byCategory, byTitle, withoutRepeats } from './catalogueLists';
import { productsOfMonth } from './products';
import { listedFor } from './useActivities';

const activities = (...records: Partial<ExerciseRecord>[]) =>
  records.map((record, id) => ({ id, ...record }) as ExerciseRecord);
const ids = (records: { id: number }[]) => records.map(({ id }) => id);

it('shows a title once', () => {
  expect(ids(withoutRepeats(activities({ title: 'A' }, { title: 'B' }, { title: 'A' })))).toEqual([0, 1]);
});

it('groups by area of development in either language and leaves other categories out', () => {
  const sections = byCategory(
    activities(
      { category: 'Speech' },
      { category: 'Motricidad Gruesa' },
      { category: 'Parenting' },
      { category: 'Speech' },
    ),
  );
  expect(sections.map(({ title, data }) => [title, ids(data)])).toEqual([
    ['Motricidad Gruesa', [1]],
    ['Speech', [0, 3]],
  ]);
});

it('sorts by the title of the language, activities without one last', () => {
  const list = activities(
    { title: 'Clap', title_es: '' },
    { title: 'Ball', title_es: 'Pelota' },
    { title: 'a', title_es: 'Abeja' },
  );
  expect(ids(byTitle(list, 'en'))).toEqual([1, 0, 2]);
  expect(ids(byTitle(list, 'es'))).toEqual([2, 1, 0]);
});

describe('whose age the lists follow', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2025-08-15T10:00') }));
  afterEach(() => jest.useRealTimers());

  const state = (kid: object, isFullCatalog = false) =>
    ({ kids: { kid, isFullCatalog, _wl_kids: {} } }) as unknown as RootState;
  const born = { id: 1, dob: '2025-01-15', duedate: '' };
  const early = { id: 1, dob: '2025-01-15', duedate: '2025-03-10' };

  it.each([
    ['a child', state(born), { id: 1, age: 7 }],
    ['a child born early', state(early), { id: 1, age: 5 }],
    ['no child', state({}), {}],
    ['the full catalogue', state(born, true), undefined],
    ['a child due in more than four weeks', state({ id: 1, dob: '', duedate: '2025-09-20' }), undefined],
    ['a child due soon', state({ id: 1, dob: '', duedate: '2025-09-01' }), { id: 1, age: -1 }],
  ])('%s', (_, given, expected) => {
    expect(listedFor(given)).toEqual(expected);
  });

  it('can count an early child from its birth', () => {
    expect(listedFor(state(early), 'dob')).toEqual({ id: 1, age: 7 });
  });
});

it('recommends the public products of the month: toys, basics and one more category', () => {
  const product = (id: number, category: string, months: string | undefined, is_public = 1) =>
    ({ id, category, months, is_public }) as AffiliateRecord;
  const products = [
    product(1, 'Basics', '3,4'),
    product(2, 'Other', '4'),
    product(3, 'Toys', '4'),
    product(4, 'Books', '4'),
    product(5, 'Toys', '34'),
    product(6, 'Toys', '4', 0),
    product(7, 'Toys', undefined),
    product(8, 'Other', '3, 4'),
    product(9, 'Other', '4,5'),
  ];
  expect(ids(productsOfMonth(4, products))).toEqual([3, 1, 2, 9]);
  expect(ids(productsOfMonth(3, products))).toEqual([1, 8]);
});

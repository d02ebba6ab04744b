import { _wl_categories, type CategoryEntry } from '../../config/catalogue/categories';
import { drawProgram, randomFrom } from './drawProgram';
import type { ExerciseRecord } from './exercises';

const NAMES = _wl_categories.map(({ category }) => category);
const of = (...ids: number[]) => _wl_categories.filter(({ id }) => ids.includes(id));

let lastId = 0;
const activities = (category: number, count: number, titles?: string) =>
  Array.from({ length: count }, () => {
    lastId += 1;
    return {
      id: lastId,
      title: titles ?? `Activity ${lastId}`,
      category: NAMES[category],
      month: 10,
      order: lastId,
      public: 1,
    } as ExerciseRecord;
  });

interface Drawing {
  categories: readonly CategoryEntry[];
  catalogue: ExerciseRecord[];
  startMonth?: number;
  excluded?: number[];
}

const draw = ({ categories, catalogue, startMonth = 9, excluded = [] }: Drawing, seed: string) => [
  ...drawProgram({ kidId: 1, age: 10, startMonth, categories, catalogue, history: {}, excluded }, randomFrom(seed)),
];

const seeds = Array.from({ length: 300 }, (_, at) => `${at}`);

const countOf = (program: ExerciseRecord[], category: number) =>
  program.filter((activity) => activity.category === NAMES[category]).length;

describe('a day drawn from', () => {
  const even = [1, 2, 3, 4, 5, 6, 7].flatMap((category) => activities(category, 10));
  const uneven = [...activities(1, 40), ...activities(2, 8), ...activities(3, 8), ...activities(4, 24)];

  it.each<[string, Drawing, { lengths: number[]; shares: Record<number, [least: number, most: number]> }]>([
    [
      'an even catalogue',
      { categories: of(1, 2, 3, 4, 5, 6, 7), catalogue: even },
      // the last four keep their rounded share of 8/7
      { lengths: [8], shares: { 4: [1, 2], 5: [1, 2], 6: [1, 2], 7: [1, 2] } },
    ],
    [
      'an even catalogue for a newborn',
      { categories: of(1, 2, 3, 4, 5, 6, 7), catalogue: even, startMonth: 0 },
      { lengths: [7], shares: { 4: [1, 1], 5: [1, 1], 6: [1, 1], 7: [1, 1] } },
    ],
    [
      'an uneven catalogue',
      { categories: of(1, 2, 3, 4), catalogue: uneven },
      // a share of as many activities as there are categories never changes
      { lengths: [6, 7, 8, 9], shares: { 1: [4, 4], 4: [2, 3] } },
    ],
    [
      'categories that can neither give nor take',
      { categories: of(4, 5, 6), catalogue: [...activities(4, 5), ...activities(5, 5), ...activities(6, 5)] },
      { lengths: [6, 7, 8, 9], shares: { 4: [2, 3], 5: [2, 3], 6: [2, 3] } },
    ],
    [
      'one rich category and five poor ones',
      {
        categories: of(1, 2, 3, 4, 5, 6),
        catalogue: [...activities(4, 60), ...[1, 2, 3, 5, 6].flatMap((category) => activities(category, 2))],
      },
      { lengths: [5, 6, 7, 8, 9, 10, 11, 12], shares: {} },
    ],
    [
      'a catalogue poorer than a day',
      { categories: of(1, 2), catalogue: [...activities(1, 2), ...activities(2, 1)] },
      { lengths: [3], shares: { 1: [2, 2], 2: [1, 1] } },
    ],
    [
      'one title for everything',
      { categories: of(1, 3), catalogue: [...activities(1, 6, 'Peekaboo'), ...activities(3, 6, 'Peekaboo')] },
      { lengths: [1], shares: { 1: [1, 1] } },
    ],
    ['an empty catalogue', { categories: of(1, 2, 3), catalogue: [] }, { lengths: [0], shares: {} }],
  ])('%s ends, and keeps the shares', (_, drawing, expected) => {
    for (const seed of seeds) {
      const program = draw(drawing, seed);
      expect(expected.lengths).toContain(program.length);
      expect(new Set(program.map(({ title }) => title)).size).toBe(program.length);
      for (const [category, [least, most]] of Object.entries(expected.shares)) {
        const count = countOf(program, Number(category));
        expect([category, count >= least && count <= most]).toEqual([category, true]);
      }
    }
  });

  it('never brings an excluded activity', () => {
    const catalogue = [...activities(1, 12), ...activities(2, 12), ...activities(3, 12)];
    const excluded = catalogue.filter((_, at) => at % 2 === 0).map(({ id }) => id);
    for (const seed of seeds) {
      const ids = draw({ categories: of(1, 2, 3), catalogue, excluded }, seed).map(({ id }) => id);
      expect(ids.filter((id) => excluded.includes(id))).toEqual([]);
      expect(ids.length).toBeGreaterThanOrEqual(8);
    }
  });
});

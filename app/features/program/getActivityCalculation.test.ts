import { _wl_categories } from '../../config/catalogue/categories';
import { _wl_milestones } from '../../config/catalogue/milestoneGroups';
import type { HistoryEntry } from '../children/records';
import type { ExerciseRecord } from './exercises';
import { ageWindow, type CatalogueItem, getActivityCalculation } from './getActivityCalculation';

const KID = 5;
const [, grossMotor] = _wl_categories;
const crawling = _wl_milestones.find(({ milestone }) => milestone === 'Crawling');
if (!grossMotor || !crawling) throw new Error('the tables have changed');
const category: CatalogueItem = { kind: 'category', item: grossMotor };

/** An activity whose id tells its month and order: 1003 is the third of month 10. */
const activity = (id: number, fields: Partial<ExerciseRecord> = {}) =>
  ({
    id,
    month: Math.floor(id / 100),
    order: id % 100,
    category: 'Gross Motor',
    public: 1,
    ...fields,
  }) as ExerciseRecord;

type Marks = Record<number, Partial<HistoryEntry>>;

function idsFor(catalogue: ExerciseRecord[], age: number, marks: Marks = {}, of = category) {
  const entries = Object.entries(marks).map(([id, mark]) => [id, { content_id: Number(id), a: 0, h: 0, ...mark }]);
  const history = { [KID]: Object.fromEntries(entries) };
  return getActivityCalculation(of, catalogue, history, { id: KID, age }).map(({ id }) => id);
}

describe('the months of age that suit a child', () => {
  it.each([
    // age, by category or place, by milestone
    [-3, [0, 1], [0, 1]],
    [1, [0, 1], [0, 1]],
    [2, [1, 2], [0, 2]],
    [4, [3, 4], [0, 4]],
    [5, [4, 5], [1, 5]],
    [22, [21, 22], [18, 22]],
    [23, [21, 23], [19, 23]],
    [25, [22, 25], [20, 25]],
    [31, [27, 31], [26, 31]],
    [36, [32, 36], [31, 36]],
    [40, [36, 40], [31, 36]],
  ])('at %i months', (age, byCategory, byMilestone) => {
    expect(ageWindow('category', age)).toEqual(byCategory);
    expect(ageWindow('places', age)).toEqual(byCategory);
    expect(ageWindow('milestone', age)).toEqual(byMilestone);
  });
});

describe('the activities of a category', () => {
  const own = [activity(901), activity(1002), activity(1003), activity(1004)];

  it('come in their order, whichever language the catalogue is in', () => {
    const spanish = own.map((one) => ({ ...one, category: 'Motricidad Gruesa' }));
    expect(idsFor([...spanish].reverse(), 10)).toEqual([901, 1002, 1003, 1004]);
  });

  it.each<[string, ExerciseRecord[], Marks, number[]]>([
    [
      'too difficult ones give way to the last of the easier months',
      [...own, activity(830), activity(740), activity(735), activity(650)],
      { 1002: { h: 1 }, 1003: { h: 1 } },
      // month 8 has one, month 7 completes them: 740 goes in first, 735 stays out
      [901, 1004, 735, 740],
    ],
    [
      'too easy ones give way to the first of the harder months',
      [...own, activity(1110), activity(1105), activity(1201)],
      { 1002: { a: 1 } },
      [901, 1003, 1004, 1105],
    ],
    [
      'without enough harder ones, too easy ones only leave',
      [...own, activity(1110)],
      { 1002: { a: 1 }, 1003: { a: 1 } },
      [901, 1004],
    ],
    [
      'marks stay when nothing else would be left',
      own,
      { 901: { h: 1 }, 1002: { h: 1 }, 1003: { h: 1 }, 1004: { h: 1 } },
      [901, 1002, 1003, 1004],
    ],
    [
      'an easier one that was too easy before gives way in its turn',
      [...own, activity(850), activity(1110)],
      { 1002: { h: 1 }, 850: { a: 1 }, 1003: { a: 1 } },
      [901, 1004, 1110, 1110],
    ],
    [
      'an easier one that was too easy before stays where nothing of this age was',
      [...own, activity(850), activity(1110)],
      { 1002: { h: 1 }, 850: { a: 1 } },
      [901, 1003, 1004, 850],
    ],
    [
      'what was too difficult does not come back for what is too easy',
      [...own, activity(1105), activity(1110)],
      { 1002: { a: 1 }, 1105: { h: 1 } },
      [901, 1003, 1004, 1110],
    ],
    ['marks of another month change nothing', [...own, activity(1210)], { 1210: { a: 2 } }, [901, 1002, 1003, 1004]],
  ])('%s', (_, catalogue, marks, expected) => {
    expect(idsFor(catalogue, 10, marks)).toEqual(expected);
  });
});

it('finds easier activities of a milestone group by the same flag', () => {
  const crawls = { category: 'Sensory', milestone_crawling: 1 };
  const catalogue = [activity(3201, crawls), activity(3202, crawls), activity(3050), activity(2905, crawls)];
  const milestone: CatalogueItem = { kind: 'milestone', item: crawling };
  expect(idsFor(catalogue, 40, { 3201: { h: 1 } }, milestone)).toEqual([3202, 2905]);
});

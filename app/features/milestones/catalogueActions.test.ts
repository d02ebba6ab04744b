import { mergeMilestones } from './catalogueActions';
import type { MilestoneMonth, MilestoneRecord } from './milestones';

const item = (id: number, month: number, title = '') =>
  ({ id, month, title, group_category: 1, category: 'Speech', is_public: 1 }) as MilestoneRecord;
const month = (key: number, ...sections: [string, MilestoneRecord[]][]): MilestoneMonth => ({
  key,
  data: sections.map(([title, data]) => ({ title, data })),
});

const stored = [month(3, ['Speech', [item(1, 3), item(57, 3)]]), month(4, ['Speech', [item(2, 4)]])];

it.each([
  ['nothing', [], stored],
  [
    'a changed milestone, in its place',
    [month(3, ['Speech', [item(1, 3, 'New')]])],
    [month(3, ['Speech', [item(1, 3, 'New'), item(57, 3)]]), stored[1]],
  ],
  [
    'a milestone that has moved to another month',
    [month(4, ['Speech', [item(57, 4)]])],
    [month(3, ['Speech', [item(1, 3)]]), month(4, ['Speech', [item(2, 4), item(57, 4)]])],
  ],
  [
    'a new section and a new month',
    [month(4, ['Sensory', [item(8, 4)]]), month(9, ['Speech', [item(9, 9)]])],
    [stored[0], month(4, ['Speech', [item(2, 4)]], ['Sensory', [item(8, 4)]]), month(9, ['Speech', [item(9, 9)]])],
  ],
])('takes over %s', (_, changed, expected) => {
  expect(mergeMilestones(stored, changed as MilestoneMonth[])).toEqual(expected);
});

import { extentOf } from './delta';

it.each([
  ['a first answer', 0, 120, 120, 'whole'],
  ['half a first answer', 0, 60, 120, 'half'],
  ['records that were changed or added', 120, 3, 125, 'changes'],
  ['everything, because records were withdrawn', 120, 118, 118, 'whole'],
  ['a few records, although some were withdrawn', 120, 3, 118, 'half'],
  ['nothing of a list that is empty now', 120, 0, 0, 'changes'],
])('tells what an answer holds: %s', (_, sentCount, size, count, extent) => {
  expect(extentOf({ sentCount, size, count })).toBe(extent);
});

it('takes a lower count for no more than it says when the answer names what was withdrawn', () => {
  expect(extentOf({ sentCount: 120, size: 3, count: 118, listsWithdrawn: true })).toBe('changes');
});

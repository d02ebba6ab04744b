import { isShowAccess } from './selectors';

it.each([
  [1, {}, true],
  [2, { 7: {} }, true],
  [2, { 8: {} }, false],
  [2, {}, false],
  [0, { 7: {} }, false],
] as const)('access %d with the children %j: %s', (access_content_milestones, kids, expected) => {
  expect(isShowAccess(kids, { id: 7, access_content_milestones })).toBe(expected);
});

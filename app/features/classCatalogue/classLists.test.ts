import { listRequest } from './classLists';

it.each([
  [{ parent: 'upcoming' }, 'upcoming', {}, true],
  [{ parent: 'upcoming', teacherId: 3 }, 'upcoming', { teacher_id: 3 }, true],
  [{ parent: 'upcoming', teacherId: 3, subparent: 'expert_on_demand' }, 'ondemand', { teacher_id: 3 }, false],
  [{ parent: 'upcoming', teacherId: 3, subparent: 'expert_private_coaching' }, 'private', { teacher_id: 3 }, true],
  [{ parent: 'private_coaching' }, 'private', {}, false],
  [{ parent: 'watchAgain' }, 'watchagain', { age: 14 }, false],
] as const)('asks for the list of %j', (params, section, query, byGroup) => {
  expect(listRequest(params, 14)).toEqual({ path: `classes/browse/${section}`, query, byGroup });
});

it.each(['recent', 'bookmark', 'watching', ''] as const)('asks nothing for the list %s', (parent) => {
  expect(listRequest({ parent }, 14)).toBeUndefined();
});

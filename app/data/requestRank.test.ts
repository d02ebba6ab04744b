import type { Rank } from './order';
import { requestRank, showsNow } from './requestRank';

const open = (...routes: string[]) =>
  showsNow(
    routes.reduceRight<{ routes: [{ name: string }] } | undefined>(
      (state, name) => ({ routes: [{ name, ...(state && { state }) }] }),
      undefined,
    ) as Parameters<typeof showsNow>[0],
  );

const HOME = ['DrawerStack', 'TabNavigator', 'My Feed'];
const LEARN = ['DrawerStack', 'TabNavigator', 'Learn', 'ExploreClasses'];

it.each<[string, string[], string, string, Record<string, string>, Rank]>([
  ['a sign-in', ['Login'], 'POST', 'login', {}, 'now'],
  ['activities, while the parent signs in', ['Login'], 'GET', 'exercises', {}, 'next'],
  ["activities, once the day's program waits for them", HOME, 'GET', 'exercises', {}, 'now'],
  ['the classes of the home feed', HOME, 'GET', '/classes/browse', {}, 'now'],
  ['enrolments, behind the home feed', HOME, 'GET', 'classes/myclasses', {}, 'next'],
  ['enrolments, after a press on their tab', LEARN, 'GET', 'classes/myclasses', {}, 'now'],
  ['activities, while classes are looked at', LEARN, 'GET', 'exercises', {}, 'next'],
  ['classes that the assistant suggests', ['ChatGPTScreen'], 'GET', 'classes', { ids: '31,92' }, 'now'],
  ['the two articles that a page of the feed lacks', HOME, 'GET', 'articles', { ids: '801,802' }, 'now'],
  ['the same, once another tab is open', LEARN, 'GET', 'articles', { ids: '801,802' }, 'next'],
  ['all articles', HOME, 'GET', 'articles', { syncCount: '0' }, 'last'],
  ['a logout', HOME, 'PUT', 'logout', {}, 'now'],
  ['a tick of the parent', HOME, 'PUT', 'kids/1/milestones', {}, 'now'],
  ['views and likes', HOME, 'GET', 'exercises/analytics', {}, 'last'],
  ['the registration of the device', HOME, 'POST', 'users/devices', {}, 'last'],
])('gives %s its place', (_, screen, method, path, query, rank) => {
  open(...screen);
  expect(requestRank(method, path, query)).toBe(rank);
});

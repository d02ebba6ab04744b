import type { Rank } from './order';
import { rankOf, requestRank, showsNow } from './requestRank';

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
  ['the classes of the home feed', HOME, 'GET', '/classes/browse', {}, 'now'],
  ['enrolments, behind the home feed', HOME, 'GET', 'classes/myclasses', {}, 'next'],
  ['enrolments, after a press on their tab', LEARN, 'GET', 'classes/myclasses', {}, 'now'],
  ['classes that the assistant suggests', ['ChatGPTScreen'], 'GET', 'classes', { ids: '31,92' }, 'now'],
  ['the two articles that a page of the feed lacks', HOME, 'GET', 'articles', { ids: '801,802' }, 'now'],
  ['the same, once another tab is open', LEARN, 'GET', 'articles', { ids: '801,802' }, 'next'],
  ['a logout', HOME, 'PUT', 'logout', {}, 'now'],
  ['a tick of the parent', HOME, 'PUT', 'kids/1/milestones', {}, 'now'],
  ['an invitation that is about to be changed', HOME, 'GET', 'users/14/invitations', {}, 'now'],
  ['views and likes', HOME, 'GET', 'exercises/analytics', {}, 'last'],
  ['the registration of the device', HOME, 'POST', 'users/devices', {}, 'last'],
])('gives %s its place', (_, screen, method, path, query, rank) => {
  open(...screen);
  expect(requestRank(method, path, query)).toBe(rank);
});

it('lets a list go first while a screen that shows it is open', () => {
  const rankOn = (...screen: string[]) => {
    open(...screen);
    return rankOf({ routes: ['My Feed', 'AllActivities'], otherwise: 'next' });
  };
  expect([rankOn('Login'), rankOn(...HOME), rankOn(...LEARN)]).toEqual(['next', 'now', 'next']);
});

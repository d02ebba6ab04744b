import type { NavigationState, PartialState } from '@react-navigation/native';
import type { RouteName } from '../core/navigation/service';
import type { Query } from './http';
import { type Rank, reorder } from './order';

/** The names of the open routes, from the outermost to the innermost. */
let shown: string[] = [];

/** Called by the shell, which knows what is on screen. */
export function showsNow(state: NavigationState | PartialState<NavigationState> | undefined) {
  shown = [];
  for (let inner = state; inner; ) {
    const route: { name: string; state?: typeof inner } | undefined = inner.routes[inner.index ?? 0];
    if (route) shown.push(route.name);
    inner = route?.state;
  }
  reorder();
}

/** Whether a route's own navigator is drawn: its code has come. */
export const isInside = (route: RouteName) => shown.slice(0, -1).includes(route);

const isShown = (...routes: RouteName[]) => routes.some((route) => shown.includes(route));

/** Which screens need a list. Its request is sent at once while one of these routes is on screen. */
export interface ShownBy {
  routes: RouteName[];
  /** "next": the next screens need it; "last": nobody looks at it yet. */
  otherwise: 'next' | 'last';
}

export const rankOf = ({ routes, otherwise }: ShownBy): Rank => (isShown(...routes) ? 'now' : otherwise);

/** The user's lists. Content kinds say it themselves. */
const SHOWN_BY: (ShownBy & { paths: RegExp })[] = [
  // small, and the home feed shows classes, too
  { paths: /^(classes\/browse|wl_custom_slider\.json)$/, routes: ['My Feed', 'Learn'], otherwise: 'next' },
  { paths: /^classes\/(browse\/topics|myclasses|positions|bookmark)$/, routes: ['Learn'], otherwise: 'next' },
];

/** The home feed goes on loading while another tab is open, but what that tab needs goes first. */
const isFeedBehind = () => isShown('Learn', 'Activities_Tab', 'MilestonesTab', 'My Child');

/** The rank of a picture that somebody waits for. */
export const pictureRank = (url: string): Rank =>
  /\/images\/(articles|tips)\//.test(url) && isFeedBehind() ? 'next' : 'shown';

/** No screen waits for these. */
const SILENT = /^(survey|userfeedback|userpoll)$|\/(analytics|bookmark|typeofusers)$/;
const SILENT_REPORTS = /^(users\/devices|marketing\/attributionios|classes\/classesusersattributes)$/;

/** Which requests go first. Changes that a parent has made never wait. */
export function requestRank(method: string, path: string, query: Query): Rank {
  const name = path.replace(/^\/+/, '');
  if (method !== 'GET') return SILENT_REPORTS.test(name) ? 'last' : 'now';
  if (query.ids !== undefined) return /^(articles|tips)$/.test(name) && isFeedBehind() ? 'next' : 'now';
  const list = SHOWN_BY.find(({ paths }) => paths.test(name));
  if (list) return rankOf(list);
  return SILENT.test(name) ? 'last' : 'now';
}

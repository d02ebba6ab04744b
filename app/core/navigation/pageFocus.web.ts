/**
 * A browser takes each page of the app for the same one. Whoever does not see it, or uses the keyboard, is told here: a
 * new page begins at its heading, and on the way back what has opened it has the focus again.
 */
import { findFocusedRoute, type NavigationState, type PartialState } from '@react-navigation/native';

type SomeState = NavigationState | PartialState<NavigationState>;

const APP = document.title;
const HEADING = 'h1, h2, h3, h4, h5, h6, [role=heading]';
const SELECTED_TAB = '[role=tab][aria-selected=true]';
const LAYER = '[role=dialog]';
const FIELD = 'input, textarea'; // a phone's keyboard would come up

const EVERY = 100;
/** So often a page is looked at whose content is still on its way. */
const TRIES = 50;

const isInReach = (element: Element) =>
  !element.closest('[inert]') && element.checkVisibility({ visibilityProperty: true });
const inReach = (kind: string) => [...document.querySelectorAll<HTMLElement>(kind)].filter(isInReach);

/** The routes in front; an open menu is a place of its own. */
function placeOf(state: SomeState | undefined): string {
  const route = state?.routes[state.index ?? 0];
  if (!route) return '';
  const isMenuOpen = state?.history?.some((entry) => (entry as { type: string }).type === 'drawer');
  return `${route.key}${isMenuOpen ? ' menu' : ''}/${placeOf(route.state)}`;
}

const hasTabs = (state: SomeState | undefined): boolean =>
  state !== undefined && (state.type === 'tab' || hasTabs(state.routes[state.index ?? 0]?.state));

/** What was used last on the page in front, not counting what lay over it. */
let used: HTMLElement | undefined;
document.addEventListener('focusin', ({ target }) => {
  if (!(target as Element).closest(LAYER)) used = target as HTMLElement;
});

let page = '';
let params: object | undefined;
let isTabbed = false;
let place = ''; // the page, or a step within it
const openers = new Map<string, HTMLElement>();
const seen = new WeakSet<HTMLElement>();
let timer: ReturnType<typeof setTimeout>;

export function followPages(state: NavigationState | undefined) {
  const next = placeOf(state);
  const given = state && findFocusedRoute(state)?.params;
  if (next === page && given === params) return; // the page of one class can go on to another one
  page = next;
  params = given;
  isTabbed = hasTabs(state);
  goOn(page);
}

/** Within a page the next step has come; the first one has no name. */
export const followStep = (step: string) => goOn(`${page}${step}`);

function goOn(next: string) {
  if (used) openers.set(place, used);
  for (const [key, opener] of openers) if (!opener.isConnected) openers.delete(key);
  const isFirst = place === '';
  const opener = openers.get(next);
  place = next;
  document.title = APP;
  const arrive = (tries: number) => {
    const headings = inReach(HEADING);
    const isKnown = [nameWindow(headings), isFirst || leadFocus(opener, headings)];
    for (const heading of headings) seen.add(heading);
    if (isKnown.includes(false) && tries > 0) timer = setTimeout(arrive, EVERY, tries - 1);
  };
  clearTimeout(timer);
  timer = setTimeout(arrive, EVERY, TRIES);
}

/** @returns whether the page has a name yet */
function nameWindow(headings: HTMLElement[]): boolean {
  const name = (isTabbed && inReach(SELECTED_TAB).at(-1)) || titleAmong(headings);
  if (name) document.title = `${name.textContent} – ${APP}`;
  return name !== undefined;
}

/** @returns whether something has the focus */
function leadFocus(opener: HTMLElement | undefined, headings: HTMLElement[]): boolean {
  const focused = document.activeElement ?? document.body;
  if (focused !== document.body && isInReach(focused)) return true;
  const isNew = (heading: HTMLElement) => !seen.has(heading);
  const start = [opener, inReach(LAYER)[0], titleAmong(headings.filter(isNew)), titleAmong(headings)].find(
    (element) => element && isInReach(element) && !element.matches(FIELD),
  );
  if (start && start.tabIndex < 0) start.tabIndex = -1; // a text takes the focus only when it is told so
  start?.focus({ preventScroll: true });
  return start !== undefined;
}

const titleAmong = (headings: HTMLElement[]) => headings.find(({ tagName }) => tagName === 'H1') ?? headings[0];

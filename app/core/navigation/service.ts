import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';

/** Each route with what it is opened with. They stand in the shell's `routes.ts`. */
export type Routes = Pick<ReactNavigation.RootParamList, keyof ReactNavigation.RootParamList>;
export type RouteName = keyof Routes;

/** They can be left out where a route needs none. */
export type ParamsFor<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]];

/**
 * The navigation container, for code that is not a screen. Until it has mounted, a reset decides what it begins with, and
 * nothing else does anything.
 */
export const navigationRef = createNavigationContainerRef<Routes>();

export type OpenPage = { name: string; params?: object };
type Opened = { index?: number; routes: OpenPage[] };

let beginning: Opened | undefined;

/** What the container opens with. */
export const firstState = () => beginning;

function reset(opened: Opened) {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.reset({ index: 0, ...opened }));
  else beginning = opened;
}

/** Runs at once, or as soon as there is a screen. */
export function withScreen(run: () => void) {
  if (navigationRef.isReady()) return run();
  const stop = navigationRef.addListener('ready', () => {
    stop();
    run();
  });
}

/** A navigator follows the same object of params only once, also inside others. */
function anew<Params extends object>(params: Params): Params {
  const inner = 'screen' in params && 'params' in params ? params.params : undefined;
  return inner ? { ...params, params: anew(inner) } : { ...params };
}

/** Navigates to a route by its name, as the focused screen would: back to it when it is open, else forward. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsFor<Name>) {
  if (!navigationRef.isReady()) return;
  const root = navigationRef.getRootState();
  // inside a root route there may be another one of its name
  const target = root?.routeNames.includes(name) ? root.key : undefined;
  navigationRef.dispatch({ ...CommonActions.navigate(name, params && anew(params), { pop: true }), target });
}

/** Leads back to a route that keeps what it was opened with, but for the params given here. */
export function navigateBack<Name extends RouteName>(name: Name, params?: Partial<Routes[Name]>) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true, merge: true }));
}

/** Opens a screen anew on top of the others, even when one of its route is open already. */
export function pushScreen<Name extends RouteName>(name: Name, ...[params]: ParamsFor<Name>) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(StackActions.push(name, params));
}

/** Leads back to a route that is open below, else opens it in place of the screen in front. */
export function replaceBy<Name extends RouteName>(name: Name, ...[params]: ParamsFor<Name>) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(StackActions.popTo(name, params));
}

type SomeState = NavigationState | PartialState<NavigationState>;

/** The keys of the routes in front, from the outside in. */
function pathInFront(state: SomeState | undefined): string[] {
  const route = state?.routes[state.index ?? 0];
  return route?.key ? [route.key, ...pathInFront(route.state)] : [];
}

/**
 * Notes which screen is in front. What leads on after a while asks whether it still is: who has gone elsewhere stays
 * there. A screen that draws tabs of its own meanwhile is still the same.
 */
export function notePlace(): () => boolean {
  const path = () => pathInFront(navigationRef.isReady() ? navigationRef.getRootState() : undefined);
  const place = path().at(-1) ?? '';
  return () => place === '' || path().includes(place);
}

/** The name of the innermost route in front; of the one around it while that has not drawn anything yet. */
export const routeInFront = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);

/** Replaces all that is open by one root route. */
export const resetAndNavigate = <Name extends RouteName>(name: Name, ...[params]: ParamsFor<Name>) =>
  reset(nested([name], params));

/** The root routes that lie on top of each other, the lowest first. What is open inside them is not told. */
export const openPages = (): OpenPage[] =>
  navigationRef.getRootState()?.routes.map(({ name, params }) => ({ name, params })) ?? [];

/** Replaces all that is open by these root routes. */
export const showPages = (routes: OpenPage[]) => reset({ index: routes.length - 1, routes });

/** A route inside others, from the outside in, as the state of a navigator. */
function nested([name, ...inner]: RouteName[], params?: object): Opened {
  if (inner.length === 0) return { routes: [{ name: name as string, ...(params ? { params } : {}) }] };
  return { routes: [{ name: name as string, ...{ state: nested(inner, params) } }] };
}

const HOME_FEED: RouteName[] = ['DrawerStack', 'DrawerStackNavigation', 'HomeStack', 'TabNavigator', 'My Feed'];

/** Replaces all that is open by the home feed. */
export const resetNavigation = (params?: Routes['My Feed']) => reset(nested(HOME_FEED, params));

/** One step back, as by a phone's back button. @returns false when there is none */
export function goBack(): boolean {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/** How many steps back there are, in the navigator in front and in those around it. */
export function stepsBack(state: SomeState | undefined): number {
  if (!state) return 0;
  const { index = 0, routes, history } = state;
  return (history ? history.length - 1 : index) + stepsBack(routes[index]?.state);
}

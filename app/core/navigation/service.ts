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
 * The navigation container, for code that is not a screen. Before it has mounted, a reset chooses the first screen, and
 * all else does nothing.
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

/** Runs something now, or as soon as there is a screen. */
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

/** Goes back to an open route. Its parameters stay, except for those given here. */
export function navigateBack<Name extends RouteName>(name: Name, params?: Partial<Routes[Name]>) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true, merge: true }));
}

/** Opens a screen on top of the others, even when one of the same route is open. */
export function pushScreen<Name extends RouteName>(name: Name, ...[params]: ParamsFor<Name>) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(StackActions.push(name, params));
}

/** Goes back to a route if it is open; else opens it in place of the screen in front. */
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
 * Notes which screen is in front. Who opens another one after a while asks first whether the user is still there.
 *
 * @returns whether it is still in front, also when it has drawn tabs of its own since
 */
export function notePlace(): () => boolean {
  const path = () => pathInFront(navigationRef.isReady() ? navigationRef.getRootState() : undefined);
  const place = path().at(-1) ?? '';
  return () => place === '' || path().includes(place);
}

/** The name of the innermost route in front. The one around it, as long as that has drawn nothing yet. */
export const routeInFront = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);

/** Closes everything and opens one root route. */
export const resetAndNavigate = <Name extends RouteName>(name: Name, ...[params]: ParamsFor<Name>) =>
  reset(nested([name], params));

/** The open root routes, the lowest first, without what is open inside them. */
export const openPages = (): OpenPage[] =>
  navigationRef.getRootState()?.routes.map(({ name, params }) => ({ name, params })) ?? [];

/** Closes everything and opens these root routes. */
export const showPages = (routes: OpenPage[]) => reset({ index: routes.length - 1, routes });

/** A route inside others, from the outside in, as the state of a navigator. */
function nested([name, ...inner]: RouteName[], params?: object): Opened {
  if (inner.length === 0) return { routes: [{ name: name as string, ...(params ? { params } : {}) }] };
  return { routes: [{ name: name as string, ...{ state: nested(inner, params) } }] };
}

const HOME_FEED: RouteName[] = ['DrawerStack', 'DrawerStackNavigation', 'HomeStack', 'TabNavigator', 'My Feed'];

/** Closes everything and opens the home feed. */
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

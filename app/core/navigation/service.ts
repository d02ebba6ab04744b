import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';

export type Params = Record<string, unknown>;

/** The navigation container, for code that is not a screen. Until it has mounted, every operation does nothing. */
export const navigationRef = createNavigationContainerRef<Record<string, Params | undefined>>();

/** Navigates to a route by its name, as the focused screen would: back to it when it is open, else forward. */
export function navigate(name: string, params?: Params) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
}

/** Leads back to a route that keeps what it was opened with, but for the params given here. */
export function navigateBack(name: string, params?: Params) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true, merge: true }));
}

/** Opens a screen anew on top of the others, even when one of its route is open already. */
export function pushScreen(name: string, params?: Params) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(StackActions.push(name, params));
}

/** Replaces all that is open by one root route. */
export function resetAndNavigate(name: string, params?: Params) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
}

/** A route inside others, from the outside in, as the state of a navigator. */
function nested([name, ...inner]: string[], params?: Params): { routes: { name: string }[] } {
  if (inner.length === 0) return { routes: [{ name: name as string, ...(params ? { params } : {}) }] };
  return { routes: [{ name: name as string, ...{ state: nested(inner, params) } }] };
}

const HOME_FEED = ['DrawerStack', 'DrawerStackNavigation', 'HomeStack', 'TabNavigator', 'My Feed'];

/** Replaces all that is open by the home feed. */
export function resetNavigation(params?: Params) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.reset({ index: 0, ...nested(HOME_FEED, params) }));
}

/** One step back, as by a phone's back button. @returns false when there is none */
export function goBack(): boolean {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/** How many steps back there are, in the navigator in front and in those around it. */
export function stepsBack(state: NavigationState | PartialState<NavigationState> | undefined): number {
  if (!state) return 0;
  const { index = 0, routes, history } = state;
  return (history ? history.length - 1 : index) + stepsBack(routes[index]?.state);
}

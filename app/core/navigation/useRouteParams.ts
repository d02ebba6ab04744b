import { useRoute } from '@react-navigation/native';
import type { RouteName, Routes } from './service';

/** What a route's screen is opened with. */
export type RouteParams<Name extends RouteName> = undefined extends Routes[Name]
  ? Partial<NonNullable<Routes[Name]>>
  : Routes[Name];

/** @typeParam Name the route that shows the screen, or all of them */
export const useRouteParams = <Name extends RouteName>() => (useRoute().params ?? {}) as RouteParams<Name>;

import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { createStackNavigator } from '@react-navigation/stack';

/** What every navigator of our own is given. */
export type NavigatorProps<State extends NavigationState> = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  object,
  Record<string, { data?: unknown }>,
  NavigationProp<ParamListBase>
>;

type SinglePageProps = NavigatorProps<StackNavigationState<ParamListBase>>;

function SinglePage(props: SinglePageProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  return render(descriptors[state.routes[state.index]?.key ?? '']?.render());
}

/** A stack for one page that is never covered. It gives the page a route, without the cost of animations. */
export const createSinglePage = createNavigatorFactory(SinglePage) as unknown as <
  Routes extends ParamListBase,
>() => ReturnType<typeof createStackNavigator<Routes>>;

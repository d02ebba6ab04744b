import type { ComponentType } from 'react';

/** A function, so that the screen's code runs when it is first shown. */
export type Screen = () => ComponentType;

// biome-ignore lint/suspicious/noExplicitAny: each kind of navigator has options of its own
type Navigator = { Screen: (props: any) => null };
type NameIn<N extends Navigator> = Parameters<N['Screen']>[0]['name'];
type OptionsIn<N extends Navigator> = Parameters<N['Screen']>[0]['options'];

/**
 * What stands in a navigator: each of its routes with its screen, in their order.
 *
 * @param navigator made for a list of routes, as in `createStackNavigator<RootRoutes>()`
 */
export function screensOf<N extends Navigator>(
  { Screen }: string extends NameIn<N> ? never : N,
  screens: Record<NameIn<N>, Screen>,
  options: { [Name in NameIn<N>]?: OptionsIn<N> } = {},
) {
  return (Object.keys(screens) as NameIn<N>[]).map((name) => (
    <Screen key={name} name={name} getComponent={screens[name]} options={options[name]} />
  ));
}

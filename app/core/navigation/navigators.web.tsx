/**
 * Navigators for browsers, without animations and swipes. Those of React Navigation would take a good part of the time
 * of a start and of the first press on a tab.
 */
import type * as BottomTabs from '@react-navigation/bottom-tabs';
import type * as Drawers from '@react-navigation/drawer';
import type * as TopTabs from '@react-navigation/material-top-tabs';
import {
  createNavigatorFactory,
  type ParamListBase,
  StackRouter,
  type TabNavigationState,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type * as Stacks from '@react-navigation/stack';
import { type ComponentProps, type ReactNode, useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import * as BrowserDrawer from './browserDrawer';
import { AWAY } from './pages';
import type { NavigatorProps } from './singlePage';

/**
 * Hides a page that another one covers. It keeps its layout, as on phones: with `display: none` everything in it would
 * measure 0, and lists would lose the reader's place.
 */
const COVERED = { contentVisibility: 'hidden', visibility: 'hidden' } as object;

type StackProps = ComponentProps<ReturnType<typeof Stacks.createStackNavigator>['Navigator']>;

function Stack(props: StackProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  const isModal = ({ key }: { key: string }) => {
    const options: Stacks.StackNavigationOptions = descriptors[key]?.options ?? {};
    return options.presentation === 'transparentModal';
  };
  const lowestSeen = state.routes.findLastIndex((route) => !isModal(route));
  return render(
    <View style={styles.fill}>
      {state.routes.map((route, at) => (
        <View
          key={route.key}
          style={[styles.page, isModal(route) ? styles.dimmed : styles.ground, at < lowestSeen && COVERED]}
          {...(at !== state.index && AWAY)}
        >
          {descriptors[route.key]?.render()}
        </View>
      ))}
    </View>,
  );
}

type TabsProps = NavigatorProps<TabNavigationState<ParamListBase>> & {
  /** Without it there is no bar: React Navigation's own is made for phones. */
  tabBar?: (props: object) => ReactNode;
  barAbove?: boolean;
};

/** A page is drawn when it is first opened, or bit by bit before that when it is preloaded. Then it stays. */
function Tabs({ tabBar, barAbove, ...props }: TabsProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, props);
  const current = state.routes[state.index]?.key ?? '';
  const [opened, setOpened] = useState([current]);
  const ahead = useDeferredValue(state.preloadedRouteKeys.join()); // as a text it stays the same
  const due = [current, ...ahead.split(',')].filter((key) => key && !opened.includes(key));
  if (due.length > 0) setOpened([...opened, ...due]);
  const bar = tabBar?.({ state, descriptors, navigation });
  return render(
    <View style={styles.fill}>
      {barAbove && bar}
      <View style={styles.fill}>
        {state.routes.map(
          ({ key }) =>
            opened.includes(key) && (
              <View key={key} style={[styles.page, key !== current && COVERED]}>
                {descriptors[key]?.render()}
              </View>
            ),
        )}
      </View>
      {!barAbove && bar}
    </View>,
  );
}

const TabsBelowBar = (props: TabsProps) => <Tabs {...props} barAbove />;

export const createStackNavigator = createNavigatorFactory(Stack) as unknown as typeof Stacks.createStackNavigator;
export const createBottomTabNavigator = createNavigatorFactory(
  Tabs,
) as unknown as typeof BottomTabs.createBottomTabNavigator;
export const createDrawerNavigator =
  BrowserDrawer.createDrawerNavigator as unknown as typeof Drawers.createDrawerNavigator;
export const { useDrawerStatus } = BrowserDrawer;
export const createMaterialTopTabNavigator = createNavigatorFactory(
  TabsBelowBar,
) as unknown as typeof TopTabs.createMaterialTopTabNavigator;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  ground: { backgroundColor: '#fff' },
  dimmed: { backgroundColor: '#00000080' },
});

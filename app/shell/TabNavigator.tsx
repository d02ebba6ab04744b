import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  createBottomTabNavigator,
  createMaterialTopTabNavigator,
  createStackNavigator,
} from '../core/navigation/navigators';
import { PAGES } from '../core/navigation/pages';
import { screensOf } from '../core/navigation/screensOf';
import { createSinglePage } from '../core/navigation/singlePage';
import { CustomTopTabFilter } from '../features/program/widgets/CustomTopTabFilter';
import { hideLaunchImage } from '../platform/launchImage';
import { EdgesTaken } from '../widgets/layout';
import type {
  ActivitiesRoutes,
  CatalogueRoutes,
  HistoryRoutes,
  LearnRoutes,
  MilestoneRoutes,
  MyChildRoutes,
  TabRoutes,
} from './routes';
import { screens, tabBars } from './screens';
import { CustomBottomTabComponent } from './tabs/CustomBottomTabComponent';

const Tabs = createBottomTabNavigator<TabRoutes>();
const Activities = createSinglePage<ActivitiesRoutes>();
const Catalogue = createMaterialTopTabNavigator<CatalogueRoutes>();
const Milestones = createStackNavigator<MilestoneRoutes>();
const History = createStackNavigator<HistoryRoutes>();
const Learn = createMaterialTopTabNavigator<LearnRoutes>();
const MyChild = createMaterialTopTabNavigator<MyChildRoutes>();

/** The tab bar finds routes by their place: "My Child" must stay the fifth. */
export function TabNavigator() {
  useEffect(hideLaunchImage, []);
  return (
    <Tabs.Navigator
      initialRouteName="My Feed"
      tabBar={(props) => <CustomBottomTabComponent {...props} />}
      screenOptions={{ headerShown: false, sceneStyle: PAGES.style }}
      screenLayout={({ children }) => <EdgesTaken bottom>{PAGES.screenLayout({ children })}</EdgesTaken>}
    >
      {screensOf(Tabs, {
        'My Feed': screens.MyFeed,
        Activities_Tab: () => ActivitiesTopBarTab,
        MilestonesTab: screens.Milestones,
        Learn: () => LearnTabs,
        'My Child': () => MyChildTabs,
        Articles_Tab: screens.Articles,
      })}
    </Tabs.Navigator>
  );
}

function ActivitiesTopBarTab() {
  return (
    <Activities.Navigator
      screenLayout={({ children }) => (
        <View style={styles.page}>
          <CustomTopTabFilter />
          {children}
        </View>
      )}
    >
      <Activities.Screen name="Categories" component={ActivitiesTab} />
    </Activities.Navigator>
  );
}

const TOP_TABS = { ...PAGES, screenOptions: { swipeEnabled: false, lazy: true } };

function ActivitiesTab() {
  return (
    <Catalogue.Navigator {...TOP_TABS} tabBar={tabBars.CustomTopBarComponent}>
      {screensOf(Catalogue, {
        'By Category': screens.Categories,
        'By Milestone': () => MilestonesActivityStack,
        'By Place': screens.Places,
        HistoryAndAge_Tab: () => CompletedListStack,
      })}
    </Catalogue.Navigator>
  );
}

function MilestonesActivityStack() {
  return (
    <Milestones.Navigator screenOptions={{ headerShown: false }}>
      {screensOf(Milestones, {
        Milestones: screens.MilestoneGroups,
        MilestonesActivity: screens.MilestonesActivity,
      })}
    </Milestones.Navigator>
  );
}

function CompletedListStack() {
  return (
    <History.Navigator screenOptions={{ headerShown: false }}>
      {screensOf(History, {
        HistoryAndAgeTab: screens.HistoryAndAgeTab,
        History: screens.History,
        CompletedActivityList: screens.CompletedActivityList,
      })}
    </History.Navigator>
  );
}

function LearnTabs() {
  return (
    <Learn.Navigator {...TOP_TABS} tabBar={tabBars.LearnTabBarComponent}>
      {screensOf(Learn, {
        ExploreClasses: screens.ExploreClasses,
        MyClasses: screens.MyClasses,
        Articles: screens.Articles,
      })}
    </Learn.Navigator>
  );
}

function MyChildTabs() {
  return (
    <MyChild.Navigator {...TOP_TABS} tabBar={tabBars.MyChildTabBarComponent}>
      {screensOf(MyChild, {
        MilestonesChildTab: screens.MyChildMilestones,
        ActivitiesChildTab: screens.MyChildActivities,
        Vitals: screens.MyChildVitals,
      })}
    </MyChild.Navigator>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  createBottomTabNavigator,
  createMaterialTopTabNavigator,
  createStackNavigator,
} from '../core/navigation/navigators';
import { PAGES } from '../core/navigation/pages';
import { createSinglePage } from '../core/navigation/singlePage';
import { CustomTopTabFilter } from '../features/program/widgets/CustomTopTabFilter';
import { hideLaunchImage } from '../platform/launchImage';
import { EdgesTaken } from '../widgets/layout';
import { screens, tabBars } from './screens';
import { CustomBottomTabComponent } from './tabs/CustomBottomTabComponent';

const Bottom = createBottomTabNavigator();
const Top = createMaterialTopTabNavigator();
const Stack = createStackNavigator();
const Page = createSinglePage();

/** The bar reads the routes by position: "My Child" stays the fifth. */
export function TabNavigator() {
  useEffect(hideLaunchImage, []);
  return (
    <Bottom.Navigator
      initialRouteName="My Feed"
      tabBar={(props) => <CustomBottomTabComponent {...props} />}
      screenOptions={{ headerShown: false, sceneStyle: PAGES.style }}
      screenLayout={({ children }) => <EdgesTaken bottom>{PAGES.screenLayout({ children })}</EdgesTaken>}
    >
      <Bottom.Screen name="My Feed" getComponent={screens.MyFeed} />
      <Bottom.Screen name="Activities_Tab" component={ActivitiesTopBarTab} />
      <Bottom.Screen name="MilestonesTab" getComponent={screens.Milestones} />
      <Bottom.Screen name="Learn" component={LearnTabs} />
      <Bottom.Screen name="My Child" component={MyChildTabs} />
      <Bottom.Screen name="Articles_Tab" getComponent={screens.Articles} />
    </Bottom.Navigator>
  );
}

function ActivitiesTopBarTab() {
  return (
    <Page.Navigator
      screenLayout={({ children }) => (
        <View style={styles.page}>
          <CustomTopTabFilter />
          {children}
        </View>
      )}
    >
      <Page.Screen name="Categories" component={ActivitiesTab} />
    </Page.Navigator>
  );
}

function ActivitiesTab() {
  return (
    <Top.Navigator
      {...PAGES}
      tabBar={tabBars.CustomTopBarComponent}
      screenOptions={{ swipeEnabled: false, lazy: true }}
    >
      <Top.Screen name="By Category" getComponent={screens.Categories} />
      <Top.Screen name="By Milestone" component={MilestonesActivityStack} />
      <Top.Screen name="By Place" getComponent={screens.Places} />
      <Top.Screen name="HistoryAndAge_Tab" component={CompletedListStack} />
    </Top.Navigator>
  );
}

function MilestonesActivityStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Milestones" getComponent={screens.MilestoneGroups} />
      <Stack.Screen name="MilestonesActivity" getComponent={screens.MilestonesActivity} />
    </Stack.Navigator>
  );
}

function CompletedListStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="HistoryAndAgeTab" getComponent={screens.HistoryAndAgeTab} />
      <Stack.Screen name="History" getComponent={screens.History} />
      <Stack.Screen name="CompletedActivityList" getComponent={screens.CompletedActivityList} />
    </Stack.Navigator>
  );
}

function LearnTabs() {
  return (
    <Top.Navigator {...PAGES} tabBar={tabBars.LearnTabBarComponent} screenOptions={{ swipeEnabled: false, lazy: true }}>
      <Top.Screen name="ExploreClasses" getComponent={screens.ExploreClasses} />
      <Top.Screen name="MyClasses" getComponent={screens.MyClasses} />
      <Top.Screen name="Articles" getComponent={screens.Articles} />
    </Top.Navigator>
  );
}

function MyChildTabs() {
  return (
    <Top.Navigator
      {...PAGES}
      tabBar={tabBars.MyChildTabBarComponent}
      screenOptions={{ swipeEnabled: false, lazy: true }}
    >
      <Top.Screen name="MilestonesChildTab" getComponent={screens.MyChildMilestones} />
      <Top.Screen name="ActivitiesChildTab" getComponent={screens.MyChildActivities} />
      <Top.Screen name="Vitals" getComponent={screens.MyChildVitals} />
    </Top.Navigator>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

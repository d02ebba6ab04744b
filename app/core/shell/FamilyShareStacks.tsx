import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { createStackNavigator } from '@react-navigation/stack';
import { BOUNDED } from '../navigation/browserLayout';
import { PAGES } from '../navigation/pages';
import { screens, tabBars } from './screens';

const Stack = createStackNavigator();
const Tabs = createMaterialTopTabNavigator();

/** The child settings. The system's back action leaves them instead of switching between their tabs. */
function FamilyShareTabs() {
  return (
    <Tabs.Navigator
      {...PAGES}
      backBehavior="none"
      tabBar={tabBars.FamilyShareTabBarComponent}
      screenOptions={{ swipeEnabled: false }}
    >
      <Tabs.Screen name="Profile" getComponent={screens.EditChild} />
      <Tabs.Screen name="Share Child" getComponent={screens.ShareChild} />
      <Tabs.Screen name="Reminders" getComponent={screens.Reminders} />
    </Tabs.Navigator>
  );
}

function FamilyShareAddChildTabs() {
  return (
    <Tabs.Navigator
      {...PAGES}
      backBehavior="none"
      tabBar={tabBars.FamilyShareTabBarComponent}
      screenOptions={{ swipeEnabled: false }}
    >
      <Tabs.Screen name="Profile" getComponent={screens.AddChild} />
      <Tabs.Screen name="Share Child" getComponent={screens.ShareChild} />
      <Tabs.Screen name="Reminders" getComponent={screens.Reminders} />
    </Tabs.Navigator>
  );
}

export function FamilyShareStack() {
  return (
    <Stack.Navigator screenOptions={{ ...BOUNDED, headerShown: false }}>
      <Stack.Screen name="FamilyShare" component={FamilyShareTabs} />
    </Stack.Navigator>
  );
}

export function FamilyShareStackAddChild() {
  return (
    <Stack.Navigator screenOptions={{ ...BOUNDED, headerShown: false }}>
      <Stack.Screen name="FamilyShare" component={FamilyShareAddChildTabs} />
    </Stack.Navigator>
  );
}

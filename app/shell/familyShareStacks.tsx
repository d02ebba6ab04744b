import type { ComponentType } from 'react';
import { createMaterialTopTabNavigator } from '../core/navigation/navigators';
import { PAGES } from '../core/navigation/pages';
import { createSinglePage } from '../core/navigation/singlePage';
import { EdgesTaken } from '../widgets/layout';
import { screens, tabBars } from './screens';

const Page = createSinglePage();
const Tabs = createMaterialTopTabNavigator();

interface ChildSettingsProps {
  /** The first page, which makes a child or changes one. */
  profile: () => ComponentType;
}

export const FamilyShareStack = () => <ChildSettings profile={screens.EditChild} />;
export const FamilyShareStackAddChild = () => <ChildSettings profile={screens.AddChild} />;

function ChildSettings({ profile }: ChildSettingsProps) {
  return (
    <Page.Navigator>
      <Page.Screen name="FamilyShare">{() => <FamilyShareTabs profile={profile} />}</Page.Screen>
    </Page.Navigator>
  );
}

/** The system's back action leaves the settings instead of switching between their tabs. */
function FamilyShareTabs({ profile }: ChildSettingsProps) {
  return (
    <Tabs.Navigator
      {...PAGES}
      screenLayout={(page) => <EdgesTaken top>{PAGES.screenLayout(page)}</EdgesTaken>}
      backBehavior="none"
      tabBar={tabBars.FamilyShareTabBarComponent}
      screenOptions={{ swipeEnabled: false }}
    >
      <Tabs.Screen name="Profile" getComponent={profile} />
      <Tabs.Screen name="Share Child" getComponent={screens.ShareChild} />
      <Tabs.Screen name="Reminders" getComponent={screens.Reminders} />
    </Tabs.Navigator>
  );
}

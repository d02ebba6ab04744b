import type { ComponentType } from 'react';
import { createMaterialTopTabNavigator } from '../core/navigation/navigators';
import { PAGES } from '../core/navigation/pages';
import { screensOf } from '../core/navigation/screensOf';
import { createSinglePage } from '../core/navigation/singlePage';
import { EdgesTaken } from '../widgets/layout';
import type { FamilyShareRoutes, FamilyShareTabs } from './routes';
import { screens, tabBars } from './screens';

const Page = createSinglePage<FamilyShareRoutes>();
const Tabs = createMaterialTopTabNavigator<FamilyShareTabs>();

interface ChildSettingsProps {
  /** The first page, which adds a child or changes one. */
  profile: () => ComponentType;
}

export const FamilyShareStack = () => <ChildSettings profile={screens.EditChild} />;
export const FamilyShareStackAddChild = () => <ChildSettings profile={screens.AddChild} />;

function ChildSettings({ profile }: ChildSettingsProps) {
  return (
    <Page.Navigator>
      <Page.Screen name="FamilyShare">{() => <SettingsTabs profile={profile} />}</Page.Screen>
    </Page.Navigator>
  );
}

/** The system's back action leaves the settings instead of switching between their tabs. */
function SettingsTabs({ profile }: ChildSettingsProps) {
  return (
    <Tabs.Navigator
      {...PAGES}
      screenLayout={(page) => <EdgesTaken top>{PAGES.screenLayout(page)}</EdgesTaken>}
      backBehavior="none"
      tabBar={tabBars.FamilyShareTabBarComponent}
      screenOptions={{ swipeEnabled: false }}
    >
      {screensOf(Tabs, { Profile: profile, 'Share Child': screens.ShareChild, Reminders: screens.Reminders })}
    </Tabs.Navigator>
  );
}

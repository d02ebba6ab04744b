import { createMaterialTopTabNavigator } from '../../../core/navigation/navigators';
import { PAGES } from '../../../core/navigation/pages';
import { screensOf } from '../../../core/navigation/screensOf';
import type { Routes } from '../../../core/navigation/service';
import { screenNamed } from '../../../core/navigation/sharedScreens';
import { LearnTabBarComponent } from './LearnTabBarComponent';

const TopTabs = createMaterialTopTabNavigator<Pick<Routes, 'ExploreClasses' | 'MyClasses'>>();

/** The classes, which replace the home feed when a child is too old for the program. */
export const OlderkidComponent = () => (
  <TopTabs.Navigator
    {...PAGES}
    tabBar={(props) => <LearnTabBarComponent {...props} />}
    screenOptions={{ swipeEnabled: false, lazy: true }}
  >
    {screensOf(TopTabs, { ExploreClasses: screenNamed('ExploreClasses'), MyClasses: screenNamed('MyClasses') })}
  </TopTabs.Navigator>
);

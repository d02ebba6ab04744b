import { createMaterialTopTabNavigator } from '../../../core/navigation/navigators';
import { PAGES } from '../../../core/navigation/pages';
import { screenNamed } from '../../../core/navigation/sharedScreens';
import { LearnTabBarComponent } from './LearnTabBarComponent';

const TopTabs = createMaterialTopTabNavigator();

/** The classes, for a child who has outgrown the program: they take the place of the home feed. */
export const OlderkidComponent = () => (
  <TopTabs.Navigator
    {...PAGES}
    tabBar={(props) => <LearnTabBarComponent {...props} />}
    screenOptions={{ swipeEnabled: false, lazy: true }}
  >
    <TopTabs.Screen name="ExploreClasses" getComponent={screenNamed('ExploreClasses')} />
    <TopTabs.Screen name="MyClasses" getComponent={screenNamed('MyClasses')} />
  </TopTabs.Navigator>
);

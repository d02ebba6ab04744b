import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useEffect } from 'react';
import { ImageBackground, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '../config/colours';
import { FONTSIZE } from '../config/fontSizes';
import { FONTS } from '../config/fonts';
import { strings, type TextKey } from '../config/strings';
import { createStackNavigator } from '../core/navigation/navigators';
import { PAGES } from '../core/navigation/pages';
import { screensOf } from '../core/navigation/screensOf';
import { createSinglePage } from '../core/navigation/singlePage';
import { useAppDispatch } from '../core/store/hooks';
import { isTablet } from '../platform/device';
import { DefaultText } from '../widgets';
import { Icon } from '../widgets/icons/Icon';
import { Container, EdgesTaken } from '../widgets/layout';
import { restoreChildCatalogue } from './childCatalogue';
import type { AllActivitiesRoutes, DrawerCatalogueRoutes, DrawerMilestoneRoutes } from './routes';
import { screens } from './screens';

const Page = createSinglePage<AllActivitiesRoutes>();
const Milestones = createStackNavigator<DrawerMilestoneRoutes>();
// the original one in browsers, too, because its bar is used
const Tabs = createMaterialTopTabNavigator<DrawerCatalogueRoutes>();

/**
 * The whole catalogue, opened from the drawer. When it is closed in whatever way, the lists for the child come back.
 */
export function NoKidStack() {
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      dispatch(restoreChildCatalogue());
    },
    [dispatch],
  );
  return (
    <Page.Navigator
      screenLayout={({ navigation, children }) => (
        <View style={styles.page}>
          <CatalogueHeader onClose={navigation.goBack} />
          <EdgesTaken top>
            <Container scrolls>{children}</Container>
          </EdgesTaken>
        </View>
      )}
    >
      <Page.Screen name="AllActivies" component={AllActivitiesTab} />
    </Page.Navigator>
  );
}

/** Below the clock. */
const HEIGHT = 56;

function CatalogueHeader({ onClose }: { onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <ImageBackground
      source={require('../../src/assets/images/bot-bg.png')}
      resizeMode="stretch"
      style={[styles.header, { height: top + HEIGHT, paddingTop: top }]}
    >
      <Pressable role="button" aria-label={strings('close')} style={styles.close} onPress={onClose}>
        <Icon name="close" color={COLORS.whiteText} size={24} />
      </Pressable>
    </ImageBackground>
  );
}

const LABELS: Record<keyof DrawerCatalogueRoutes, TextKey> = {
  Drawer_By_Category: 'by_category',
  Drawer_By_Milestone: 'by_milestones',
  Drawer_By_Place: 'by_places',
  Drawer_By_Age: 'by_age',
};

function AllActivitiesTab() {
  return (
    <Tabs.Navigator
      {...PAGES}
      screenOptions={({ route }) => ({
        swipeEnabled: false, // a swipe moves the rows of pictures
        lazy: true,
        tabBarActiveTintColor: COLORS.grossMotorTint,
        tabBarInactiveTintColor: COLORS.inactiveIcons,
        tabBarIndicatorStyle: { backgroundColor: COLORS.grossMotorTint },
        tabBarItemStyle: styles.tab,
        tabBarStyle: { backgroundColor: COLORS.whiteText },
        tabBarAccessibilityLabel: strings(LABELS[route.name]),
        tabBarLabel: ({ color }) => (
          <DefaultText
            fontScaling={false}
            numberOfLines={1}
            style={[styles.label, { color }]}
            title={strings(LABELS[route.name])}
          />
        ),
      })}
    >
      {screensOf(Tabs, {
        Drawer_By_Category: screens.Categories,
        Drawer_By_Milestone: () => DrawerMilestonesActivityStack,
        Drawer_By_Place: screens.Places,
        Drawer_By_Age: screens.Ages,
      })}
    </Tabs.Navigator>
  );
}

function DrawerMilestonesActivityStack() {
  return (
    <Milestones.Navigator screenOptions={{ headerShown: false }}>
      {screensOf(Milestones, {
        Drawer_Milestones: screens.MilestoneGroups,
        Drawer_MilestonesActivity: screens.MilestonesActivity,
      })}
    </Milestones.Navigator>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    width: '100%',
    alignItems: 'flex-end',
    backgroundColor: COLORS.primary,
  },
  close: { width: 60, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  tab: { paddingHorizontal: 0 },
  label: {
    fontFamily: FONTS.HelveticaRegular,
    fontSize: isTablet ? FONTSIZE.titleSizeHeading : FONTSIZE.tabLabel,
    textAlign: 'center',
  },
});

import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useEffect } from 'react';
import { ImageBackground, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '../config/colours';
import { FONTSIZE } from '../config/fontSizes';
import { FONTS } from '../config/fonts';
import { strings } from '../config/strings';
import { createStackNavigator } from '../core/navigation/navigators';
import { PAGES } from '../core/navigation/pages';
import { createSinglePage } from '../core/navigation/singlePage';
import { useAppDispatch } from '../core/store/hooks';
import { isTablet } from '../platform/device';
import { DefaultText } from '../widgets';
import { Icon } from '../widgets/icons/Icon';
import { Container, EdgesTaken } from '../widgets/layout';
import { restoreChildCatalogue } from './childCatalogue';
import { screens } from './screens';

const Stack = createStackNavigator();
const Page = createSinglePage();
const Tabs = createMaterialTopTabNavigator(); // the library's own, also in a browser: its bar is used, too

/** The whole catalogue of the drawer, over the baby's own lists, which come back when it is closed in any way. */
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

const LABELS = {
  Drawer_By_Category: 'by_category',
  Drawer_By_Milestone: 'by_milestones',
  Drawer_By_Place: 'by_places',
  Drawer_By_Age: 'by_age',
} as const;

function AllActivitiesTab() {
  return (
    <Tabs.Navigator
      {...PAGES}
      screenOptions={({ route }) => ({
        lazy: true,
        tabBarActiveTintColor: COLORS.grossMotorTint,
        tabBarInactiveTintColor: COLORS.inactiveIcons,
        tabBarIndicatorStyle: { backgroundColor: COLORS.grossMotorTint },
        tabBarItemStyle: styles.tab,
        tabBarStyle: { backgroundColor: COLORS.whiteText },
        tabBarAccessibilityLabel: strings(LABELS[route.name as keyof typeof LABELS]),
        tabBarLabel: ({ color }) => (
          <DefaultText
            numberOfLines={1}
            style={[styles.label, { color }]}
            title={strings(LABELS[route.name as keyof typeof LABELS])}
          />
        ),
      })}
    >
      <Tabs.Screen name="Drawer_By_Category" getComponent={screens.Categories} />
      <Tabs.Screen name="Drawer_By_Milestone" component={DrawerMilestonesActivityStack} />
      <Tabs.Screen name="Drawer_By_Place" getComponent={screens.Places} />
      <Tabs.Screen name="Drawer_By_Age" getComponent={screens.Ages} />
    </Tabs.Navigator>
  );
}

function DrawerMilestonesActivityStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Drawer_Milestones" getComponent={screens.MilestoneGroups} />
      <Stack.Screen name="Drawer_MilestonesActivity" getComponent={screens.MilestonesActivity} />
    </Stack.Navigator>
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

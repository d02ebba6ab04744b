import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { Easing } from 'react-native';
import type { DrawerProps } from '../core/navigation/bars';
import { createDrawerNavigator, createStackNavigator } from '../core/navigation/navigators';
import { screensOf } from '../core/navigation/screensOf';
import { createSinglePage } from '../core/navigation/singlePage';
import { isIOS, useWindowSize } from '../platform/device';
import { useSoon } from '../widgets/useSoon';
import { DrawerContentComponent } from './drawer/DrawerContentComponent';
import { FrequentlyAskedQuestions } from './drawer/FrequentlyAskedQuestions';
import { HomeStack } from './HomeStack';
import { NoKidStack } from './NoKidStack';
import type { ArticleRoutes, DrawerRoutes, MaterialRoutes, PageRoutes } from './routes';
import { screens } from './screens';

const timing = { animation: 'timing', config: { duration: 1200, easing: Easing.out(Easing.poly(4)) } } as const;

/** The screen rises from below the bottom edge, and sinks again. */
const BottomToTopAnimation: StackNavigationOptions = {
  transitionSpec: { open: timing, close: timing },
  cardStyleInterpolator: ({ current, layouts }) => ({
    cardStyle: {
      transform: [
        {
          translateY: current.progress.interpolate({ inputRange: [0, 1], outputRange: [layouts.screen.height, 0] }),
        },
      ],
    },
  }),
};

const HOME = 'HomeStack';

const Drawer = createDrawerNavigator<DrawerRoutes>();
const Pages = createStackNavigator<PageRoutes>();
const Article = createStackNavigator<ArticleRoutes>();
const Materials = createSinglePage<MaterialRoutes>();

export function DrawerStack() {
  const { width } = useWindowSize();
  return (
    <Drawer.Navigator
      drawerContent={(props) => <DrawerContent {...props} />}
      screenOptions={{
        headerShown: false,
        drawerType: 'slide',
        drawerStyle: { width: width - 30 },
        overlayColor: 'transparent',
      }}
    >
      <Drawer.Screen
        name="DrawerStackNavigation"
        component={DrawerStackNavigation}
        // on a page above the tabs a swipe from the edge leads back
        options={({ route }) => ({ swipeEnabled: (getFocusedRouteNameFromRoute(route) ?? HOME) === HOME })}
      />
    </Drawer.Navigator>
  );
}

function DrawerContent(props: DrawerProps) {
  return useSoon() && <DrawerContentComponent {...props} />;
}

/** The tabs, and the detail screens of all features on top of them. */
function DrawerStackNavigation() {
  return (
    <Pages.Navigator initialRouteName={HOME} screenOptions={{ headerShown: false }}>
      {screensOf(
        Pages,
        {
          [HOME]: () => HomeStack,
          AccountManagement: screens.AccountManagement,
          ArticleDetailsStack: () => ArticleDetailsStack,
          AppTutorial: screens.AppTutorial,
          AboutUs: screens.AboutUs,
          TermsOfService: screens.TermsOfService,
          FrequentlyAskedQuestions: () => FrequentlyAskedQuestions,
          PrivacyPolicy: screens.PrivacyPolicy,
          AllActivities: () => NoKidStack,
          MaterialsAndProductsStack: () => MaterialsAndProductsStack,
          MeetOurInstructor: screens.MeetOurInstructorScreen,
          ClassDetails: screens.ClassDetails,
          ExpertProfile: screens.ExpertProfile,
          BrowseTopicDetails: screens.BrowseTopicDetails,
          BrowseClassesList: screens.BrowseClassesList,
          CustomClassesList: screens.CustomClassesList,
          MyClassDetails: screens.MyClassDetails,
          PurchaseCardAndroid: screens.PurchaseCardAndroid,
          LiveClassPromoExperts: screens.LiveClassPromoExperts,
          ClassReviewsList: screens.ClassReviewsList,
          ChatComponent: screens.ChatComponent,
          ChatGPTScreen: screens.ChatGPTScreen,
          NewTopicsPage: screens.NewTopicsPage,
          DefaultClassPopup: screens.DefaultClassPopup,
        },
        {
          AppTutorial: BottomToTopAnimation,
          AboutUs: BottomToTopAnimation,
          TermsOfService: BottomToTopAnimation,
          PrivacyPolicy: BottomToTopAnimation,
          AllActivities: BottomToTopAnimation,
          DefaultClassPopup: BottomToTopAnimation,
        },
      )}
    </Pages.Navigator>
  );
}

function ArticleDetailsStack() {
  return (
    <Article.Navigator screenOptions={{ headerShown: false, animation: isIOS ? 'default' : 'none' }}>
      <Article.Screen name="ArticleDetails" getComponent={screens.ArticleDetails} />
    </Article.Navigator>
  );
}

function MaterialsAndProductsStack() {
  return (
    <Materials.Navigator>
      <Materials.Screen name="MaterialsAndProducts" getComponent={screens.MaterialsAndProducts} />
    </Materials.Navigator>
  );
}

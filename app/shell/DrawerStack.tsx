import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { Easing } from 'react-native';
import { createDrawerNavigator, createStackNavigator } from '../core/navigation/navigators';
import { createSinglePage } from '../core/navigation/singlePage';
import { isIOS, useWindowSize } from '../platform/device';
import { useSoon } from '../widgets/useSoon';
import { DrawerContentComponent } from './drawer/DrawerContentComponent';
import { FrequentlyAskedQuestions } from './drawer/FrequentlyAskedQuestions';
import { HomeStack } from './HomeStack';
import { NoKidStack } from './NoKidStack';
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

const Drawer = createDrawerNavigator();
const Stack = createStackNavigator();
const Page = createSinglePage();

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

function DrawerContent(props: DrawerContentComponentProps) {
  return useSoon() && <DrawerContentComponent {...props} />;
}

/** The tabs, and the detail screens of all features on top of them. */
function DrawerStackNavigation() {
  return (
    <Stack.Navigator initialRouteName={HOME} screenOptions={{ headerShown: false }}>
      <Stack.Screen name={HOME} component={HomeStack} />
      <Stack.Screen name="AccountManagement" getComponent={screens.AccountManagement} />
      <Stack.Screen name="ArticleDetailsStack" component={ArticleDetailsStack} />
      <Stack.Screen name="AppTutorial" getComponent={screens.AppTutorial} options={BottomToTopAnimation} />
      <Stack.Screen name="AboutUs" getComponent={screens.AboutUs} options={BottomToTopAnimation} />
      <Stack.Screen name="TermsOfService" getComponent={screens.TermsOfService} options={BottomToTopAnimation} />
      <Stack.Screen name="FrequentlyAskedQuestions" component={FrequentlyAskedQuestions} />
      <Stack.Screen name="PrivacyPolicy" getComponent={screens.PrivacyPolicy} options={BottomToTopAnimation} />
      <Stack.Screen name="AllActivities" component={NoKidStack} options={BottomToTopAnimation} />
      <Stack.Screen name="MaterialsAndProductsStack" component={MaterialsAndProductsStack} />
      <Stack.Screen name="MeetOurInstructor" getComponent={screens.MeetOurInstructorScreen} />
      <Stack.Screen name="ClassDetails" getComponent={screens.ClassDetails} />
      <Stack.Screen name="ExpertProfile" getComponent={screens.ExpertProfile} />
      <Stack.Screen name="BrowseTopicDetails" getComponent={screens.BrowseTopicDetails} />
      <Stack.Screen name="BrowseClassesList" getComponent={screens.BrowseClassesList} />
      <Stack.Screen name="CustomClassesList" getComponent={screens.CustomClassesList} />
      <Stack.Screen name="MyClassDetails" getComponent={screens.MyClassDetails} />
      <Stack.Screen name="PurchaseCardAndroid" getComponent={screens.PurchaseCardAndroid} />
      <Stack.Screen name="LiveClassPromoExperts" getComponent={screens.LiveClassPromoExperts} />
      <Stack.Screen name="ClassReviewsList" getComponent={screens.ClassReviewsList} />
      <Stack.Screen name="ChatComponent" getComponent={screens.ChatComponent} />
      <Stack.Screen name="ChatGPTScreen" getComponent={screens.ChatGPTScreen} />
      <Stack.Screen name="NewTopicsPage" getComponent={screens.NewTopicsPage} />
      <Stack.Screen name="DefaultClassPopup" getComponent={screens.DefaultClassPopup} options={BottomToTopAnimation} />
    </Stack.Navigator>
  );
}

function ArticleDetailsStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: isIOS ? 'default' : 'none' }}>
      <Stack.Screen name="ArticleDetails" getComponent={screens.ArticleDetails} />
    </Stack.Navigator>
  );
}

function MaterialsAndProductsStack() {
  return (
    <Page.Navigator>
      <Page.Screen name="MaterialsAndProducts" getComponent={screens.MaterialsAndProducts} />
    </Page.Navigator>
  );
}

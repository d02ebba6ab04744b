import { createDrawerNavigator } from '@react-navigation/drawer';
import { createStackNavigator } from '@react-navigation/stack';
import { isIOS, WINDOW_WIDTH } from '../../platform/device';
import { BottomToTopAnimation } from '../navigation/transitions';
import { NoKidStack } from './AllActivities';
import { DrawerContentComponent } from './drawer/DrawerContentComponent';
import { FrequentlyAskedQuestions } from './drawer/FrequentlyAskedQuestions';
import { HomeStack } from './HomeStack';
import { screens } from './screens';

const Drawer = createDrawerNavigator();
const Stack = createStackNavigator();

export function DrawerStack() {
  return (
    <Drawer.Navigator
      drawerContent={DrawerContentComponent}
      screenOptions={{
        headerShown: false,
        drawerType: 'slide',
        drawerStyle: { width: WINDOW_WIDTH - 30 },
        overlayColor: 'transparent',
      }}
    >
      <Drawer.Screen name="DrawerStackNavigation" component={DrawerStackNavigation} />
    </Drawer.Navigator>
  );
}

/** The tabs, and the detail screens of all features on top of them. */
function DrawerStackNavigation() {
  return (
    <Stack.Navigator initialRouteName="HomeStack" screenOptions={{ headerShown: false }}>
      <Stack.Screen name="HomeStack" component={HomeStack} />
      <Stack.Screen name="AccountManagement" component={screens.AccountManagement} />
      <Stack.Screen name="ArticleDetailsStack" component={ArticleDetailsStack} />
      <Stack.Screen name="AppTutorial" component={screens.AppTutorial} options={BottomToTopAnimation} />
      <Stack.Screen name="AboutUs" component={screens.AboutUs} options={BottomToTopAnimation} />
      <Stack.Screen name="TermsOfService" component={screens.TermsOfService} options={BottomToTopAnimation} />
      <Stack.Screen name="FrequentlyAskedQuestions" component={FrequentlyAskedQuestions} />
      <Stack.Screen name="PrivacyPolicy" component={screens.PrivacyPolicy} options={BottomToTopAnimation} />
      <Stack.Screen name="AllActivities" component={NoKidStack} options={BottomToTopAnimation} />
      <Stack.Screen name="MaterialsAndProductsStack" component={MaterialsAndProductsStack} />
      <Stack.Screen name="MeetOurInstructor" component={screens.MeetOurInstructorScreen} />
      <Stack.Screen name="ClassDetails" component={screens.ClassDetails} />
      <Stack.Screen name="ExpertProfile" component={screens.ExpertProfile} />
      <Stack.Screen name="BrowseTopicDetails" component={screens.BrowseTopicDetails} />
      <Stack.Screen name="BrowseClassesList" component={screens.BrowseClassesList} />
      <Stack.Screen name="CustomClassesList" component={screens.CustomClassesList} />
      <Stack.Screen name="MyClassDetails" component={screens.MyClassDetails} />
      <Stack.Screen name="PurchaseCardAndroid" component={screens.PurchaseCardAndroid} />
      <Stack.Screen name="LiveClassPromoExperts" component={screens.LiveClassPromoExperts} />
      <Stack.Screen name="ClassReviewsList" component={screens.ClassReviewsList} />
      <Stack.Screen name="ChatComponent" component={screens.ChatComponent} />
      <Stack.Screen name="ChatGPTScreen" component={screens.ChatGPTScreen} />
      <Stack.Screen name="NewTopicsPage" component={screens.NewTopicsPage} />
      <Stack.Screen name="DefaultClassPopup" component={screens.DefaultClassPopup} options={BottomToTopAnimation} />
    </Stack.Navigator>
  );
}

function ArticleDetailsStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: isIOS ? 'default' : 'none' }}>
      <Stack.Screen name="ArticleDetails" component={screens.ArticleDetails} />
    </Stack.Navigator>
  );
}

function MaterialsAndProductsStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="MaterialsAndProducts" component={screens.MaterialsAndProducts} />
    </Stack.Navigator>
  );
}

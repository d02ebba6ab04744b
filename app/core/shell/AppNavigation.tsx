import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { DrawerStack } from './DrawerStack';
import { FamilyShareStack, FamilyShareStackAddChild } from './FamilyShareStacks';
import { Splash } from './Splash';
import { screens } from './screens';

const Stack = createStackNavigator();

/** The screen below stays visible, dimmed. */
const modal: StackNavigationOptions = {
  presentation: 'transparentModal',
  cardOverlayEnabled: true,
  cardStyle: { backgroundColor: 'transparent' },
};

export function AppNavigation() {
  return (
    <Stack.Navigator initialRouteName="Splash" screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Splash" component={Splash} />
      <Stack.Screen name="Welcome" component={screens.Welcome} />
      <Stack.Screen name="EmailScreen" component={screens.EmailScreen} />
      <Stack.Screen name="Login" component={screens.Login} />
      <Stack.Screen name="AccountCreation" component={screens.AccountManagement} />
      <Stack.Screen name="App_PrivacyPolicy" component={screens.PrivacyPolicy} />
      <Stack.Screen name="App_TermsOfService" component={screens.TermsOfService} />
      <Stack.Screen name="AddChild" component={screens.AddChild} />
      <Stack.Screen name="DrawerStack" component={DrawerStack} />
      <Stack.Screen name="ResetPassword" component={screens.ResetPassword} />
      <Stack.Screen name="FamilyShare" component={FamilyShareStack} />
      <Stack.Screen name="FamilyShareAddChild" component={FamilyShareStackAddChild} />
      <Stack.Screen name="MyFeedLoadingScreens" component={screens.MyFeedLoadingScreens} />
      <Stack.Screen name="Questionnaires" component={screens.Questionnaires} />
      <Stack.Screen name="UserFeedback" component={screens.UserFeedback} options={modal} />
      <Stack.Screen name="DeleteAccountFeedback" component={screens.DeleteAccountFeedback} options={modal} />
      <Stack.Screen name="OlderKidPopup" component={screens.OlderKidPopup} options={modal} />
    </Stack.Navigator>
  );
}

import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { lazy, Suspense } from 'react';
import { BOUNDED } from '../navigation/browserLayout';
import { FamilyShareStack, FamilyShareStackAddChild } from './FamilyShareStacks';
import { Splash } from './Splash';
import { screens } from './screens';

const Stack = createStackNavigator();

/** Most of the app's code. In the browser it comes in a file of its own, which the first pages need not wait for. */
const DrawerStack = lazy(() => import('./DrawerStack'));

/** The screen below stays visible, dimmed. */
const modal: StackNavigationOptions = {
  presentation: 'transparentModal',
  cardOverlayEnabled: true,
  cardStyle: { backgroundColor: 'transparent' },
};

function SignedIn() {
  return (
    <Suspense>
      <DrawerStack />
    </Suspense>
  );
}

export function AppNavigation() {
  return (
    <Stack.Navigator initialRouteName="Splash" screenOptions={{ ...BOUNDED, headerShown: false }}>
      <Stack.Screen name="Splash" component={Splash} />
      <Stack.Screen name="Welcome" getComponent={screens.Welcome} />
      <Stack.Screen name="EmailScreen" getComponent={screens.EmailScreen} />
      <Stack.Screen name="Login" getComponent={screens.Login} />
      <Stack.Screen name="AccountCreation" getComponent={screens.AccountManagement} />
      <Stack.Screen name="App_PrivacyPolicy" getComponent={screens.PrivacyPolicy} />
      <Stack.Screen name="App_TermsOfService" getComponent={screens.TermsOfService} />
      <Stack.Screen name="AddChild" getComponent={screens.AddChild} />
      <Stack.Screen name="DrawerStack" component={SignedIn} />
      <Stack.Screen name="ResetPassword" getComponent={screens.ResetPassword} />
      <Stack.Screen name="FamilyShare" getComponent={() => FamilyShareStack} />
      <Stack.Screen name="FamilyShareAddChild" getComponent={() => FamilyShareStackAddChild} />
      <Stack.Screen name="MyFeedLoadingScreens" getComponent={screens.MyFeedLoadingScreens} />
      <Stack.Screen name="Questionnaires" getComponent={screens.Questionnaires} />
      <Stack.Screen name="UserFeedback" getComponent={screens.UserFeedback} options={modal} />
      <Stack.Screen name="DeleteAccountFeedback" getComponent={screens.DeleteAccountFeedback} options={modal} />
      <Stack.Screen name="OlderKidPopup" getComponent={screens.OlderKidPopup} options={modal} />
    </Stack.Navigator>
  );
}

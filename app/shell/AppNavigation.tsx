import type { StackNavigationOptions } from '@react-navigation/stack';
import { type ComponentType, lazy, Suspense, useState } from 'react';
import { createStackNavigator } from '../core/navigation/navigators';
import { EmailScreen } from '../features/accounts/screens/EmailScreen';
import { Login } from '../features/accounts/screens/Login';
import { Welcome } from '../features/onboarding/screens/Welcome';
import { CodeComing } from '../widgets/CodeComing';
import { guarded } from './guarded';
import type { rootScreens } from './rootScreens';

const Stack = createStackNavigator();

/** The way in for who has an account. */
const door = guarded({ EmailScreen: () => EmailScreen, Login: () => Login });

type RootScreens = typeof rootScreens;
let loaded: RootScreens | undefined;

/** In the browser all behind the door comes in a file of its own, which the first pages need not wait for. */
export async function loadRootScreens(): Promise<RootScreens> {
  loaded = (await import('./rootScreens')).rootScreens;
  return loaded;
}

function later(name: keyof RootScreens): ComponentType {
  const Awaited = lazy(async () => ({ default: (await loadRootScreens())[name]() as ComponentType }));
  return () => {
    // What is at hand shows at once, without the page for code that is still coming.
    const [Screen] = useState(() => (loaded?.[name]() as ComponentType | undefined) ?? Awaited);
    return <Screen />;
  };
}

/** The screen below stays visible, dimmed. */
const modal: StackNavigationOptions = {
  presentation: 'transparentModal',
  cardOverlayEnabled: true,
  cardStyle: { backgroundColor: 'transparent' },
};

const routes: { name: keyof typeof rootScreens; options?: StackNavigationOptions }[] = [
  { name: 'AccountCreation' },
  { name: 'App_PrivacyPolicy' },
  { name: 'App_TermsOfService' },
  { name: 'AddChild' },
  { name: 'DrawerStack' },
  { name: 'ResetPassword' },
  { name: 'FamilyShare' },
  { name: 'FamilyShareAddChild' },
  { name: 'MyFeedLoadingScreens' },
  { name: 'Questionnaires' },
  { name: 'UserFeedback', options: modal },
  { name: 'DeleteAccountFeedback', options: modal },
  { name: 'OlderKidPopup', options: modal },
];
const components = new Map(routes.map(({ name }) => [name, later(name)]));

export function AppNavigation() {
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <Suspense fallback={<CodeComing />}>{children}</Suspense>}
    >
      <Stack.Screen name="Welcome" component={Welcome} />
      <Stack.Screen name="EmailScreen" getComponent={door.EmailScreen} />
      <Stack.Screen name="Login" getComponent={door.Login} />
      {routes.map(({ name, options }) => (
        <Stack.Screen key={name} name={name} component={components.get(name) as ComponentType} options={options} />
      ))}
    </Stack.Navigator>
  );
}

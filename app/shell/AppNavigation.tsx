import type { StackNavigationOptions } from '@react-navigation/stack';
import { type ComponentType, lazy, Suspense, useState } from 'react';
import { createStackNavigator } from '../core/navigation/navigators';
import { type Screen, screensOf } from '../core/navigation/screensOf';
import { EmailScreen } from '../features/accounts/screens/EmailScreen';
import { Login } from '../features/accounts/screens/Login';
import { Welcome } from '../features/onboarding/screens/Welcome';
import { CodeComing } from '../widgets/CodeComing';
import { guarded } from './guarded';
import type { rootScreens } from './rootScreens';
import type { RootRoutes } from './routes';

const Root = createStackNavigator<RootRoutes>();

/** The pages through which people with an account come in. */
const signInScreens = guarded({ EmailScreen: () => EmailScreen, Login: () => Login });

type RootScreens = typeof rootScreens;
let loaded: RootScreens | undefined;

/** In a browser everything behind the sign-in comes in a file of its own, for which the first pages need not wait. */
export async function loadRootScreens(): Promise<RootScreens> {
  loaded = (await import('./rootScreens')).rootScreens;
  return loaded;
}

function pageFor(name: keyof RootScreens): ComponentType {
  const Awaited = lazy(async () => ({ default: (await loadRootScreens())[name]() as ComponentType }));
  return () => {
    // If its code is there, the page shows at once; else a page that waits for it.
    const [Shown] = useState(() => (loaded?.[name]() as ComponentType | undefined) ?? Awaited);
    return <Shown />;
  };
}

function later(name: keyof RootScreens): Screen {
  const page = pageFor(name);
  return () => page;
}

/** The screen below stays visible, dimmed. */
const modal: StackNavigationOptions = {
  presentation: 'transparentModal',
  cardOverlayEnabled: true,
  cardStyle: { backgroundColor: 'transparent' },
};

const screens: Record<keyof RootRoutes, Screen> = {
  Welcome: () => Welcome,
  EmailScreen: signInScreens.EmailScreen,
  Login: signInScreens.Login,
  AccountCreation: later('AccountCreation'),
  App_PrivacyPolicy: later('App_PrivacyPolicy'),
  App_TermsOfService: later('App_TermsOfService'),
  AddChild: later('AddChild'),
  DrawerStack: later('DrawerStack'),
  ResetPassword: later('ResetPassword'),
  FamilyShare: later('FamilyShare'),
  FamilyShareAddChild: later('FamilyShareAddChild'),
  MyFeedLoadingScreens: later('MyFeedLoadingScreens'),
  Questionnaires: later('Questionnaires'),
  UserFeedback: later('UserFeedback'),
  DeleteAccountFeedback: later('DeleteAccountFeedback'),
  OlderKidPopup: later('OlderKidPopup'),
};

export function AppNavigation() {
  return (
    <Root.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <Suspense fallback={<CodeComing />}>{children}</Suspense>}
    >
      {screensOf(Root, screens, { UserFeedback: modal, DeleteAccountFeedback: modal, OlderKidPopup: modal })}
    </Root.Navigator>
  );
}

import Constants from 'expo-constants';
import { Platform } from 'react-native';

/**
 * The addresses and keys of the outside world, all in one place.
 *
 * Environment variables that begin with EXPO_PUBLIC_ replace them when the app is built. Without them the app uses the
 * local server: in a browser the one that served the page, on a phone the computer that runs Expo's development server.
 */
const env = {
  api: process.env.EXPO_PUBLIC_API_ORIGIN,
  sandboxPort: process.env.EXPO_PUBLIC_SANDBOX_PORT,
  media: process.env.EXPO_PUBLIC_MEDIA_URL,
  sampleFilms: process.env.EXPO_PUBLIC_SAMPLE_FILMS_URL,
  outside: process.env.EXPO_PUBLIC_OUTSIDE_URL,
  analytics: process.env.EXPO_PUBLIC_ANALYTICS_URL,
  probe: process.env.EXPO_PUBLIC_PROBE_URL,
  identityAddress: process.env.EXPO_PUBLIC_IDENTITY_ADDRESS,
  identityClientId: process.env.EXPO_PUBLIC_IDENTITY_CLIENT_ID,
  identityAudience: process.env.EXPO_PUBLIC_IDENTITY_AUDIENCE,
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID,
  storeLookup: process.env.EXPO_PUBLIC_STORE_LOOKUP_URL,
  adService: process.env.EXPO_PUBLIC_AD_SERVICE_URL,
  adUnitIos: process.env.EXPO_PUBLIC_AD_UNIT_IOS,
  adUnitAndroid: process.env.EXPO_PUBLIC_AD_UNIT_ANDROID,
  adUnitTest: process.env.EXPO_PUBLIC_AD_UNIT_TEST,
  supportAddress: process.env.EXPO_PUBLIC_SUPPORT_ADDRESS,
  assistantFeedback: process.env.EXPO_PUBLIC_ASSISTANT_FEEDBACK_ADDRESS,
  helpCentre: process.env.EXPO_PUBLIC_HELP_CENTRE,
  webLinkHost: process.env.EXPO_PUBLIC_WEB_LINK_HOST,
  devWebLinkHost: process.env.EXPO_PUBLIC_DEV_WEB_LINK_HOST,
  devMarker: process.env.EXPO_PUBLIC_DEV_SERVER_MARKER,
  browserActsAs: process.env.EXPO_PUBLIC_BROWSER_ACTS_AS,
  companyName: process.env.EXPO_PUBLIC_COMPANY_NAME,
  companyAddress: process.env.EXPO_PUBLIC_COMPANY_ADDRESS,
  webSite: process.env.EXPO_PUBLIC_WEB_SITE,
};

const DEFAULT_SANDBOX_PORT = '4800';

function localServer(): string {
  if (Platform.OS === 'web' && typeof window !== 'undefined' && window.location) {
    const { protocol, hostname, origin } = window.location;
    return env.sandboxPort ? `${protocol}//${hostname}:${env.sandboxPort}` : origin;
  }
  const computer = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';
  return `http://${computer}:${env.sandboxPort || DEFAULT_SANDBOX_PORT}`;
}

const origin = env.api || localServer();
const outside = env.outside || `${origin}/outside`;

export const BASE_URL = `${origin}/v4.8`;
/** Host of pictures and films, with a slash at its end. */
export const APP_URL = env.media || `${origin}/media/`;
/** Folder of the films that show new users what the program offers, with a slash at its end. */
export const SAMPLE_FILMS_URL = env.sampleFilms || `${APP_URL}videos/samples/`;
/** Remote configuration and push messages of a run on one machine. */
export const OUTSIDE_URL = outside;
/** Takes the events of all analytics services, each below its name. */
export const ANALYTICS_URL = env.analytics || `${outside}/analytics`;
export const PROBE_URL = env.probe || `${outside}/ping`;

/** Address of the OpenID Connect provider, without a slash at its end. */
export const AUTH0_DOMAIN = env.identityAddress || `${outside}/identity`;
export const AUTH0_CLIENT_ID = env.identityClientId || 'wiggleloom-app';
export const AUTH0_AUDIENCE = env.identityAudience || `${AUTH0_DOMAIN}/api/v2/`;

export const ios_appId = env.appStoreId || 'id0000000000';
/** Tells the version in the App Store, as https://itunes.apple.com/lookup?bundleId=… does. */
export const STORE_LOOKUP_URL = env.storeLookup || `${outside}/store`;

/** Answers with banners for the home feed. A build for another server shows none unless it names a service. */
export const AD_SERVICE_URL = env.adService || (env.api ? '' : `${outside}/ads`);
/** Places for banners, as the service knows them. */
export const AD_UNITS = {
  ios: env.adUnitIos || 'iOS_wiggleloom_A_I_1',
  android: env.adUnitAndroid || 'Android_wiggleloom_A_A_1',
  test: env.adUnitTest || 'test_banner',
};

export const SUPPORT_ADDRESS = env.supportAddress || 'support@example.test';
/** Takes what parents find wrong with the assistant's answers. */
export const ASSISTANT_FEEDBACK_ADDRESS = env.assistantFeedback || 'zuvi@example.test';
export const HELP_CENTRE_URL = env.helpCentre || `${outside}/help`;
export const WEB_LINK_HOST = env.webLinkHost || 'web.example.test';
export const DEV_WEB_LINK_HOST = env.devWebLinkHost || 'dev.example.test';

export const COMPANY_NAME = env.companyName || 'Wiggleloom, Inc.';
export const COMPANY_ADDRESS = env.companyAddress || '100 Example Street, Example City, CA 90000, USA';
export const WEB_SITE = env.webSite || 'https://web.example.test';

/** A word in the address of the development API; a build that speaks to it counts as a development build. */
const DEV_SERVER_MARKER = env.devMarker || 'development-api';
export const IS_DEVELOPMENT_SERVER = BASE_URL.includes(DEV_SERVER_MARKER);

/** Where iOS and Android differ, the web build acts as this one. */
export const BROWSER_ACTS_AS: 'ios' | 'android' = env.browserActsAs === 'android' ? 'android' : 'ios';

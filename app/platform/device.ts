import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { BROWSER_ACTS_AS } from '../config/settings';

/** In a wide browser window the app stands in a centred column of this width. */
export const COLUMN_WIDTH = 834;

const TABLET_WIDTH = 600;

export const isWeb = Platform.OS === 'web';

/** The page's storage can name another phone than the build does, so that one build shows both. */
const system = isWeb ? (localStorage.getItem('acts_as') ?? BROWSER_ACTS_AS) : Platform.OS;

/** The phone this app runs on; the browser stands for one of them. */
export const platformOS: 'ios' | 'android' = system === 'android' ? 'android' : 'ios';
export const isIOS = platformOS === 'ios';

/** The size of the app's own window, which in a wide browser is narrower than the browser's. */
export function windowSize(): { width: number; height: number } {
  const { width, height } = Dimensions.get('window');
  return { width: isWeb ? Math.min(width, COLUMN_WIDTH) : width, height };
}

/** Taken once at start: layouts do not follow a later rotation. */
export const { width: WINDOW_WIDTH, height: WINDOW_HEIGHT } = windowSize();

export const isTablet = Math.min(WINDOW_WIDTH, isWeb ? WINDOW_WIDTH : WINDOW_HEIGHT) >= TABLET_WIDTH;

const topInset = initialWindowMetrics?.insets.top ?? 0;
export const hasDynamicIsland = !isWeb && isIOS && topInset >= 59;
export const hasNotch = !isWeb && !hasDynamicIsland && topInset > (isIOS ? 24 : 32);

export const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
export const buildNumber: string = Application.nativeBuildVersion ?? Constants.expoConfig?.extra?.buildNumber ?? '';

import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { Dimensions, Platform, type ScaledSize, useWindowDimensions } from 'react-native';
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

const ownSize = ({ width, height }: ScaledSize) => ({ width: isWeb ? Math.min(width, COLUMN_WIDTH) : width, height });

/** The size of the app's own window at this moment; in a wide browser it is narrower than the browser's. */
export const useWindowSize = () => ownSize(useWindowDimensions());

/** The same for what draws nothing. */
export const windowSize = () => ownSize(Dimensions.get('window'));

/** However the device is held at the start. */
export const SHORTER_SIDE = isWeb
  ? Math.min(windowSize().width, window.screen.width, window.screen.height)
  : Math.min(windowSize().width, windowSize().height);

export const isTablet = SHORTER_SIDE >= TABLET_WIDTH;

export const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
export const buildNumber: string = Application.nativeBuildVersion ?? Constants.expoConfig?.extra?.buildNumber ?? '';

import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { Dimensions, Platform, type ScaledSize, useWindowDimensions } from 'react-native';
import { BROWSER_ACTS_AS } from '../config/settings';

const TABLET_WIDTH = 600;

export const isWeb = Platform.OS === 'web';

/** The page's storage can name a device that the window stands for, so that one build shows them all. */
const actsAs = isWeb ? localStorage.getItem('acts_as') : null;
const system = isWeb ? (actsAs ?? BROWSER_ACTS_AS) : Platform.OS;

/** In a wide browser window the app stands in a centred column of this width; a device's window it fills. */
export const COLUMN_WIDTH = isWeb && !actsAs ? 834 : undefined;

/** The phone this app runs on; the browser stands for one of them. */
export const platformOS: 'ios' | 'android' = system === 'android' ? 'android' : 'ios';
export const isIOS = platformOS === 'ios';

const ownSize = ({ width, height }: ScaledSize) => ({ width: Math.min(width, COLUMN_WIDTH ?? width), height });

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

import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { Dimensions, Platform, type ScaledSize, useWindowDimensions } from 'react-native';
import { BROWSER_ACTS_AS } from '../config/settings';

const TABLET_WIDTH = 600;

export const isWeb = Platform.OS === 'web';

/** The storage of the page can name a device that the browser is to act as, so that one build can show them all. */
const actsAs = isWeb ? localStorage.getItem('acts_as') : null;
const system = isWeb ? (actsAs ?? BROWSER_ACTS_AS) : Platform.OS;

/** In a wide browser window the app is a column of this width in the middle. On a device it fills the screen. */
export const COLUMN_WIDTH = isWeb && !actsAs ? 834 : undefined;

/** The phone this app runs on; the browser stands for one of them. */
export const platformOS: 'ios' | 'android' = system === 'android' ? 'android' : 'ios';
export const isIOS = platformOS === 'ios';

const ownSize = ({ width, height }: ScaledSize) => ({ width: Math.min(width, COLUMN_WIDTH ?? width), height });

/** The size of the app's own window at this moment; in a wide browser it is narrower than the browser's. */
export const useWindowSize = () => ownSize(useWindowDimensions());

/** The same for code outside components. */
export const windowSize = () => ownSize(Dimensions.get('window'));

/** Does not depend on how the device is held when the app starts. */
export const SHORTER_SIDE = isWeb
  ? Math.min(windowSize().width, window.screen.width, window.screen.height)
  : Math.min(windowSize().width, windowSize().height);

export const isTablet = SHORTER_SIDE >= TABLET_WIDTH;

export const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
export const buildNumber: string = Application.nativeBuildVersion ?? Constants.expoConfig?.extra?.buildNumber ?? '';

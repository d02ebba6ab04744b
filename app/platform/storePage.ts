import * as Application from 'expo-application';
import { Linking } from 'react-native';
import { ios_appId } from '../config/settings';
import { isIOS } from './device';

/** The app's own page in the store. */
export const storeAddress = () =>
  isIOS
    ? `https://apps.apple.com/app/${ios_appId}`
    : `https://play.google.com/store/apps/details?id=${Application.applicationId ?? ''}`;

/** Opens the app's page in the store, where it can be rated. */
export function openStorePage() {
  const address = isIOS ? `${storeAddress()}?action=write-review` : storeAddress();
  Linking.openURL(address).catch(() => undefined);
}

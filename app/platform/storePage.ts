import * as Application from 'expo-application';
import { Linking } from 'react-native';
import { ios_appId } from '../config/settings';
import { isIOS } from './device';

/** Opens the app's own page in the store, where it can be rated. */
export function openStorePage() {
  const address = isIOS
    ? `https://apps.apple.com/app/${ios_appId}?action=write-review`
    : `https://play.google.com/store/apps/details?id=${Application.applicationId ?? ''}`;
  Linking.openURL(address).catch(() => undefined);
}

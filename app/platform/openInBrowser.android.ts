import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

/**
 * Opens a page of the maker's web site outside the app. The app itself takes links to that host, so Android would open the
 * app again: it has to name a browser.
 */
export async function openInBrowser(address: string) {
  try {
    const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync();
    const browserPackage = preferredBrowserPackage ?? browserPackages[0];
    if (browserPackage) return await openBrowserAsync(address, { browserPackage });
  } catch {
    // a browser that cannot show a page inside another app
  }
  return Linking.openURL(address).catch(() => false);
}

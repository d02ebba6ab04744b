import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { WEB_SITE } from '../config/settings';
import { openLink } from './openLink';

/**
 * Opens the maker's web site. The app itself takes links to that host, so Android would open the app again: it has to
 * name a browser.
 */
export async function openWebSite() {
  try {
    const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync();
    const browserPackage = preferredBrowserPackage ?? browserPackages[0];
    if (browserPackage) return await openBrowserAsync(WEB_SITE, { browserPackage });
  } catch {
    // a browser that cannot show a page inside another app
  }
  return openLink(WEB_SITE);
}

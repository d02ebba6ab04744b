import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { WEB_SITE } from '../config/settings';
import { openLink } from './openLink';

/**
 * Opens the maker's web site. The app takes the links of that host: left to itself Android would bring this one back, so it
 * names a browser.
 */
export async function openWebSite() {
  try {
    const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync();
    const browserPackage = preferredBrowserPackage ?? browserPackages[0];
    if (browserPackage) return await openBrowserAsync(WEB_SITE, { browserPackage });
  } catch {
    // a browser that shows no pages for others
  }
  return openLink(WEB_SITE);
}

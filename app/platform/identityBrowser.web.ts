import { maybeCompleteAuthSession } from 'expo-web-browser';
import { strings } from '../config/strings';
import { showAlert } from './alert';

export const identityRedirect = `${window.location.origin}/`;

const isBlocked = (error: unknown) => (error as { code?: string }).code === 'ERR_WEB_BROWSER_BLOCKED';

/** Some browsers only open a window right after a tap. There an alert asks for another one. */
export async function promptInBrowser<T>(prompt: () => Promise<T>): Promise<T> {
  try {
    return await prompt();
  } catch (error) {
    if (!isBlocked(error)) throw error;
    return new Promise((resolve, reject) =>
      showAlert('', strings('sign_in_page_opens'), [
        { text: strings('continue'), onPress: () => prompt().then(resolve, reject) },
      ]),
    );
  }
}

/**
 * The provider sends its window back to the app's address. Instead of starting a second app there, this hands the answer
 * to the first one and closes the window.
 *
 * @returns whether this is such a window
 */
export function endProviderWindow(): boolean {
  if (!window.opener || !new URLSearchParams(window.location.search).has('state')) return false;
  maybeCompleteAuthSession();
  setTimeout(() => window.close(), 1000); // the first app closes it, unless it was reloaded meanwhile
  return true;
}

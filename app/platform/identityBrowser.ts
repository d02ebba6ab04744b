import { makeRedirectUri } from 'expo-auth-session';
import { whenLayersRest } from './layersAtRest';

/** Where the identity provider sends people back to. */
export const identityRedirect = makeRedirectUri({ scheme: 'wiggleloom', path: 'identity' });

/** Shows the provider's page and waits for its end. */
export const promptInBrowser = <T>(prompt: () => Promise<T>): Promise<T> => whenLayersRest().then(prompt);

/** Only in browsers does the provider send people back to a window of its own. */
export const endProviderWindow = () => false;

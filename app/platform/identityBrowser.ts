import { makeRedirectUri } from 'expo-auth-session';
import { whenLayersRest } from './layersAtRest';

/** Where the identity provider sends people back to. */
export const identityRedirect = makeRedirectUri({ scheme: 'wiggleloom', path: 'identity' });

/** Shows the provider's page and waits for its end. */
export const promptInBrowser = <T>(prompt: () => Promise<T>): Promise<T> => whenLayersRest().then(prompt);

/** Only browsers come back in a window of their own. */
export const endProviderWindow = () => false;

import { Linking } from 'react-native';

/** The link the app was opened with. */
export const launchLink = (): Promise<string | null> => Linking.getInitialURL();

/** Calls back with each link that is opened while the app runs. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

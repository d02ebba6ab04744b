import { Linking } from 'react-native';
import { KeyValue } from './keyValue';
import { noteOpening } from './lastOpening';

const RESTARTED = 'restarted';

/**
 * To be called before the app restarts itself. Else it would open the link again with which it was started, perhaps
 * days ago.
 */
export const forgetLaunchLink = () => KeyValue.setItem(RESTARTED, 'yes');

/** The link the app was opened with. */
export async function launchLink(): Promise<string | null> {
  const restarted = await KeyValue.getItem(RESTARTED).catch(() => null);
  if (restarted === null) return Linking.getInitialURL();
  await KeyValue.removeItem(RESTARTED);
  return null;
}

/** Calls back with each link that is opened while the app runs. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    noteOpening();
    listener(url);
  });
  return () => subscription.remove();
}

import { Linking } from 'react-native';
import { KeyValue } from './keyValue';

/** Where a restart by the app itself leaves the link that has just come. */
const AFTER_RESTART = 'linkAfterRestart';

/** To be called before a restart: the next start would find the link with which the app was opened days ago. */
export const keepLinkForRestart = (link: string) => KeyValue.setItem(AFTER_RESTART, link);

/** The link the app was opened with. */
export async function launchLink(): Promise<string | null> {
  const kept = await KeyValue.getItem(AFTER_RESTART).catch(() => null);
  if (kept === null) return Linking.getInitialURL();
  await KeyValue.removeItem(AFTER_RESTART);
  return kept || null;
}

/** Calls back with each link that is opened while the app runs. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

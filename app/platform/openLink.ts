import { Linking } from 'react-native';
import { whenLayersRest } from './layersAtRest';

export type LinkKind = 'http' | 'https' | 'mailto' | 'tel';

const PAGES: readonly LinkKind[] = ['http', 'https'];

const isOfKind = (address: string, kinds: readonly LinkKind[]) => {
  const kind = /^([a-z]+):(?=\S)/i.exec(address)?.[1]?.toLowerCase();
  return kinds.some((allowed) => allowed === kind);
};

export const isWebPage = (address: string): boolean => isOfKind(address.trim(), PAGES);

/** The system's page on which the user can change what this app may do. */
export const openSettings = () => Linking.openSettings().catch(() => undefined);

let lastOpened = '';

/** Android hands links of the maker's web site back to the app, where this tells them from those that lead into it. */
export const wasOpenedHere = (address: string) => address === lastOpened;

/**
 * Opens an address that may come from outside. Only web pages are opened, unless the caller also allows another kind:
 * other addresses could run a script or start another app.
 *
 * @returns whether something was opened
 */
export async function openLink(address: string | undefined, alsoExpected: readonly LinkKind[] = []): Promise<boolean> {
  const target = address?.trim() ?? '';
  if (!isOfKind(target, [...PAGES, ...alsoExpected])) return false;
  await whenLayersRest();
  lastOpened = target;
  return Linking.openURL(target).then(
    () => true,
    () => false,
  );
}

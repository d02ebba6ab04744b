import { Linking } from 'react-native';

export type LinkKind = 'http' | 'https' | 'mailto' | 'tel';

const PAGES: readonly LinkKind[] = ['http', 'https'];

/**
 * Opens an address that may come from outside. Only web pages open, unless the caller also expects another kind:
 * a script or another app's address does nothing. Tells whether something opened.
 */
export async function openLink(address: string | undefined, alsoExpected: readonly LinkKind[] = []): Promise<boolean> {
  const target = address?.trim() ?? '';
  const kind = /^([a-z]+):(?=\S)/i.exec(target)?.[1]?.toLowerCase();
  if (![...PAGES, ...alsoExpected].some((allowed) => allowed === kind)) return false;
  return Linking.openURL(target).then(
    () => true,
    () => false,
  );
}

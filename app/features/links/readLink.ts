import { DEV_WEB_LINK_HOST, WEB_LINK_HOST } from '../../config/settings';

export interface WebLink {
  kind: 'web';
  /** The whole link. */
  text: string;
  path: string;
  query: string;
}

export type AppLink =
  /** The mailed way to a new password. Token and address may be missing. */
  | { kind: 'reset'; token: string; email: string }
  /** A page of the app by its name, as push messages name them, too. */
  | { kind: 'page'; page: string }
  | WebLink;

const PARTS = /^([a-z][a-z\d+.-]*):\/\/([^/?#]*)([^?#]*)(?:\?([^#]*))?/i;

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Whatever is no link into this app gives undefined. */
export function readLink(text: string): AppLink | undefined {
  const [, scheme = '', host = '', path = '', query = ''] = PARTS.exec(text) ?? [];
  switch (scheme.toLowerCase()) {
    case 'wiggleloom': {
      if (host.toLowerCase() !== 'resetpassword') return { kind: 'page', page: host };
      const [token = '', email = ''] = path.split('/').filter(Boolean).map(decoded);
      return { kind: 'reset', token, email };
    }
    case 'http':
    case 'https':
      return [WEB_LINK_HOST, DEV_WEB_LINK_HOST].includes(host.toLowerCase())
        ? { kind: 'web', text, path, query }
        : undefined;
    default:
      return undefined;
  }
}

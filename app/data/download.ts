import { APP_URL } from '../config/settings';
import { isIOS } from '../platform/device';
import { beginRead } from './http';

/** After this time a picture counts as failed. */
const DOWNLOAD_TIMEOUT = 20_000;

/**
 * Loads a whole file. An error page, an empty answer or a connection that breaks off gives nothing.
 *
 * @param token for files that only the signed-in user may see
 */
export async function download(url: string, token?: string): Promise<Uint8Array | undefined> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), DOWNLOAD_TIMEOUT);
  const endRead = beginRead(controller, token);
  try {
    const headers = token
      ? { Authorization: `Bearer ${token}`, 'User-Agent': isIOS ? 'iPhone' : 'Android' }
      : undefined;
    const response = await fetch(url, { headers, signal: controller.signal });
    if (response.status !== 200) return undefined;
    const bytes = new Uint8Array(await response.arrayBuffer());
    return bytes.length > 0 ? bytes : undefined;
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
    endRead();
  }
}

const CHUNK = 0x8000; // more arguments than this overflow the stack

function base64Of(bytes: Uint8Array): string {
  let text = '';
  for (let at = 0; at < bytes.length; at += CHUNK) text += String.fromCharCode(...bytes.subarray(at, at + CHUNK));
  return btoa(text);
}

/** The address of an article's or tip's picture, whose path begins with "./". */
export const contentPicture = (path: string | null | undefined) => (path ? `${APP_URL}${path.slice(2)}` : '');

/** A whole picture as base64 text; a failed one is the empty text. */
export async function downloadBase64(url: string): Promise<string> {
  const bytes = url ? await download(url) : undefined;
  return bytes ? base64Of(bytes) : '';
}

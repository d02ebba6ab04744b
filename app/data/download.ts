import { APP_URL } from '../config/settings';
import { oncePerKey } from '../core/helpers/oncePerKey';
import { isBrokenOff } from '../platform/brokenOff';
import { isIOS } from '../platform/device';
import { beginRead } from './http';
import { inOrder, reorder } from './order';
import { pictureRank } from './requestRank';

const inSight = new Map<string, number>();

/**
 * The place of this picture is in view, so it is loaded before pictures that nobody sees.
 *
 * @returns to be called when that is over
 */
export function lookAt(url: string): () => void {
  inSight.set(url, (inSight.get(url) ?? 0) + 1);
  reorder();
  return () => {
    const others = (inSight.get(url) ?? 1) - 1;
    if (others > 0) inSight.set(url, others);
    else inSight.delete(url);
  };
}

/** After this time a picture counts as failed. */
const DOWNLOAD_TIMEOUT = 20_000;

async function load(url: string, controller: AbortController, token?: string): Promise<Uint8Array | undefined> {
  const timer = setTimeout(() => controller.abort(), DOWNLOAD_TIMEOUT);
  try {
    const headers = token
      ? { Authorization: `Bearer ${token}`, 'User-Agent': isIOS ? 'iPhone' : 'Android' }
      : undefined;
    const response = await fetch(url, { headers, signal: controller.signal });
    if (response.status !== 200) return undefined;
    const bytes = new Uint8Array(await response.arrayBuffer());
    return bytes.length > 0 && !isBrokenOff(response, controller.signal, bytes.length) ? bytes : undefined;
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}

const loaded = oncePerKey<Uint8Array | undefined>();

/**
 * Loads a file. If several ask for it at the same time, it is loaded once. An error page, an empty answer or a broken
 * connection gives nothing.
 *
 * @param token for files that only the signed-in user may see
 * @param date of a picture, as `dateQuery` gives it
 */
export const download = (url: string, token?: string, date = ''): Promise<Uint8Array | undefined> =>
  loaded(url + date, () => {
    const controller = new AbortController();
    const endRead = beginRead(controller, token); // a logout ends it, also while it waits for its turn
    const rank = () => (inSight.has(url) ? pictureRank(url) : 'last');
    return inOrder(rank, () => load(url + date, controller, token)).finally(endRead);
  });

const CHUNK = 0x8000; // more arguments than this overflow the stack

function base64Of(bytes: Uint8Array & { toBase64?: () => string }): string {
  if (bytes.toBase64) return bytes.toBase64(); // many times faster, where the engine has it
  let text = '';
  for (let at = 0; at < bytes.length; at += CHUNK) text += String.fromCharCode(...bytes.subarray(at, at + CHUNK));
  return btoa(text);
}

/** The address of an article's or tip's picture, whose path begins with "./". */
export const contentPicture = (path: string | null | undefined) => (path ? `${APP_URL}${path.slice(2)}` : '');

/** So many of the newest pictures stay in memory: the first cards need theirs before a sync has stored the records. */
const AT_HAND = 60;
const atHand = new Map<string, { mdate: string; text: string }>();

/**
 * Goes behind the address of a picture that has a date. Without it the system would show the old picture, which it has
 * kept under the same address.
 */
export const dateQuery = (mdate: string | null | undefined) => (mdate ? `?cache=${encodeURIComponent(mdate)}` : '');

/** For pictures of whatever date. */
export const ANY = 'any';

/**
 * A picture as base64 text; an empty text if it could not be loaded.
 *
 * @param mdate the date that the picture belongs to; without one it is always loaded again
 */
export async function downloadBase64(url: string, mdate = ''): Promise<string> {
  const known = mdate ? atHand.get(url) : undefined;
  if (known && (mdate === ANY || mdate === known.mdate)) return known.text;
  const bytes = url ? await download(url, undefined, dateQuery(mdate === ANY ? '' : mdate)) : undefined;
  const text = bytes ? base64Of(bytes) : '';
  if (text) atHand.set(url, { mdate, text });
  for (const oldest of atHand.keys()) if (atHand.size > AT_HAND) atHand.delete(oldest);
  return text;
}

/** The same for a screen that waits for it. */
export async function downloadShown(url: string, mdate?: string): Promise<string> {
  const end = lookAt(url);
  return downloadBase64(url, mdate).finally(end);
}

import { APP_URL } from '../config/settings';
import { dayjs } from '../core/helpers/dates';
import { oncePerKey } from '../core/helpers/oncePerKey';
import { pictureFiles } from '../platform/pictureFiles';
import { dateQuery, download } from './download';

/** A picture of the picture host, and where the app keeps its copy. */
export interface Picture {
  path: string;
  url: string;
  /** For pictures that only the signed-in user may see. */
  token?: string;
}

/** The folder of a picture is named by the date of its record: when the record changes, the picture is loaded again. */
function folderOf(mdate: string | null | undefined): string {
  const seconds = mdate ? dayjs(mdate).unix() : 0;
  return String(Number.isNaN(seconds) ? 0 : seconds);
}

/**
 * Where a picture is kept. Names come from the server and may contain folders, but they must never lead out of the
 * folder of the app.
 */
function picture(
  folder: string,
  mdate: string | null | undefined,
  name: string | null | undefined,
  url: string,
): Picture | undefined {
  if (!name || name.startsWith('/') || name.includes('..') || /[\\:]/.test(name)) return undefined;
  return { path: `${folder}${folderOf(mdate)}/${name}`, url: `${url}${encodeURI(name)}${dateQuery(mdate)}` };
}

export const classPicture = (of: { mdate?: string | null; image_url?: string | null }) =>
  picture('images/classes/', of.mdate, of.image_url, `${APP_URL}images/classes/`);

export const teacherPicture = (of: { mdate?: string | null; image?: string | null }) =>
  picture('images/classes/teachers/', of.mdate, of.image, `${APP_URL}images/classes/teachers/`);

export const lessonPicture = (of: { mdate?: string | null; video_thumbnail?: string | null }) =>
  picture('', of.mdate, of.video_thumbnail, APP_URL);

export const feedVideoPicture = (of: { mdate?: string | null; image_name?: string | null }) =>
  picture('feed_videos/', of.mdate, of.image_name, `${APP_URL}/`);

/** Topic pages name their picture from the host's own folder: "./images/topics/9.jpg". */
export const topicPicture = (image: string, page_mdate: string) => picture('', page_mdate, image.slice(2), APP_URL);

const fetched = oncePerKey<string | undefined>();

async function load({ path, url, token }: Picture): Promise<string | undefined> {
  const kept = await pictureFiles.address(path).catch(() => undefined);
  if (kept) return kept;
  const bytes = await download(url, token);
  if (!bytes) return undefined;
  try {
    await pictureFiles.write(path, bytes);
    return await pictureFiles.address(path);
  } catch {
    return token ? undefined : url; // there is no room to keep it, but it can be shown
  }
}

/**
 * Loads a picture if the app has no copy.
 *
 * @returns the address to show it by; undefined when it cannot be loaded
 */
export function fetchImageAndStore(wanted: Picture | undefined): Promise<string | undefined> {
  if (!wanted) return Promise.resolve(undefined);
  return fetched(wanted.path, () => load(wanted));
}

/** For lists: they appear with the pictures that the app has. The others come when they are about to be seen. */
export async function recallPictures(wanted: (Picture | undefined)[]) {
  await Promise.all(wanted.map((picture) => picture && pictureFiles.address(picture.path).catch(() => undefined)));
}

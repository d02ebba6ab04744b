import type { PictureFiles } from './pictureFiles.types';

const kept = () => caches.open('pictures');

const FOLDER = '/pictures/';
const keyOf = (path: string) => FOLDER + encodeURIComponent(path);
const pathOf = ({ url }: Request) => decodeURIComponent(new URL(url).pathname.slice(FOLDER.length));

let known: Promise<Set<string>> | undefined;

/** The paths of all kept pictures, read once: lists ask for each of theirs, and on the first evening there are none. */
async function keptPaths(): Promise<Set<string>> {
  known ??= kept()
    .then((cache) => cache.keys())
    .then((keys) => new Set(keys.map(pathOf)));
  try {
    return await known;
  } catch (error) {
    known = undefined;
    throw error;
  }
}

/** The addresses under which the browser shows kept pictures. They are valid until the page is closed. */
const addresses = new Map<string, string>();

export const pictureFiles: PictureFiles = {
  knownAddress: (path) => addresses.get(path),
  async address(path) {
    if (addresses.has(path) || !(await keptPaths()).has(path)) return addresses.get(path);
    const picture = await (await kept()).match(keyOf(path));
    if (picture) addresses.set(path, URL.createObjectURL(await picture.blob()));
    return addresses.get(path);
  },
  async write(path, bytes) {
    await (await kept()).put(keyOf(path), new Response(bytes as Uint8Array<ArrayBuffer>));
    (await keptPaths()).add(path);
  },
  async keepOnly(folder, paths) {
    const cache = await kept();
    const all = await keptPaths();
    for (const key of await cache.keys()) {
      const path = pathOf(key);
      if (!path.startsWith(`${folder}/`) || paths.includes(path)) continue;
      await cache.delete(key);
      all.delete(path);
      URL.revokeObjectURL(addresses.get(path) ?? '');
      addresses.delete(path);
    }
  },
};

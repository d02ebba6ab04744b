import type { PictureFiles } from './pictureFiles.types';

const kept = () => caches.open('pictures');
const FOLDER = '/pictures/';
const keyOf = (path: string) => FOLDER + encodeURIComponent(path);
const pathOf = ({ url }: Request) => decodeURIComponent(new URL(url).pathname.slice(FOLDER.length));

/** The browser shows kept pictures under addresses that live as long as the page. */
const addresses = new Map<string, string>();

export const pictureFiles: PictureFiles = {
  knownAddress: (path) => addresses.get(path),
  async address(path) {
    const picture = addresses.has(path) ? undefined : await (await kept()).match(keyOf(path));
    if (picture) addresses.set(path, URL.createObjectURL(await picture.blob()));
    return addresses.get(path);
  },
  async write(path, bytes) {
    await (await kept()).put(keyOf(path), new Response(bytes as Uint8Array<ArrayBuffer>));
  },
  async keepOnly(folder, paths) {
    const cache = await kept();
    for (const key of await cache.keys()) {
      const path = pathOf(key);
      if (!path.startsWith(`${folder}/`) || paths.includes(path)) continue;
      await cache.delete(key);
      URL.revokeObjectURL(addresses.get(path) ?? '');
      addresses.delete(path);
    }
  },
};

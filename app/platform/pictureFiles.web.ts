import type { PictureFiles } from './pictureFiles.types';

const kept = () => caches.open('pictures');
const keyOf = (path: string) => `/pictures/${encodeURIComponent(path)}`;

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
};

import type { PictureFiles } from '../pictureFiles.types';

const pictures = new Map<string, Uint8Array>();
const knownAddress = (path: string) => (pictures.has(path) ? `memory:${path}` : undefined);

export const pictureFiles: PictureFiles = {
  knownAddress,
  address: async (path) => knownAddress(path),
  write: async (path, bytes) => {
    pictures.set(path, bytes);
  },
  keepOnly: async (folder, paths) => {
    for (const path of pictures.keys())
      if (path.startsWith(`${folder}/`) && !paths.includes(path)) pictures.delete(path);
  },
};

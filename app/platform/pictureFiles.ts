import { File, Paths } from 'expo-file-system';
import type { PictureFiles } from './pictureFiles.types';

const knownAddress = (path: string) => {
  const file = new File(Paths.document, path);
  return file.exists ? file.uri : undefined;
};

export const pictureFiles: PictureFiles = {
  knownAddress,
  address: async (path) => knownAddress(path),
  async write(path, bytes) {
    // beside its place first: a file that is there counts as a whole picture
    const part = new File(Paths.document, `${path}.part`);
    part.create({ intermediates: true, overwrite: true });
    part.write(bytes);
    await part.move(new File(Paths.document, path), { overwrite: true });
  },
};

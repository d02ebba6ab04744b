import { Directory, File, Paths } from 'expo-file-system';
import type { PictureFiles } from './pictureFiles.types';

// Pictures can be loaded again, so they lie where the system may clear them and no backup looks.
const knownAddress = (path: string) => {
  const file = new File(Paths.cache, path);
  return file.exists ? file.uri : undefined;
};

/** @param isKept by the path, also for the folders on the way and for a picture that is just being written */
function tidy(folder: Directory, path: string, isKept: (path: string) => boolean) {
  for (const entry of folder.list()) {
    const inner = `${path}/${entry.name}`;
    if (!isKept(inner)) entry.delete();
    else if (entry instanceof Directory) tidy(entry, inner, isKept);
  }
}

export const pictureFiles: PictureFiles = {
  knownAddress,
  address: async (path) => knownAddress(path),
  async write(path, bytes) {
    // written beside its place first, since a file in its place counts as complete
    const part = new File(Paths.cache, `${path}.part`);
    part.create({ intermediates: true, overwrite: true });
    part.write(bytes);
    await part.move(new File(Paths.cache, path), { overwrite: true });
  },
  async keepOnly(name, paths) {
    const folder = new Directory(Paths.cache, name);
    const isKept = (inner: string) => paths.some((path) => path.startsWith(`${inner}/`) || inner.startsWith(path));
    if (folder.exists) tidy(folder, name, isKept);
  },
};

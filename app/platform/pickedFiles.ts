import { Directory, File, Paths } from 'expo-file-system';

/** Where the library has the camera put its picture, and keeps a copy of one from the gallery. */
const PICKED = 'ImagePicker';
/** Where the photo lies that was made of it. */
const CUT = 'ImageManipulator';

/** The address of the last picture that camera or gallery have left for the app since then. */
export function newestPickedFile(since: number): string | undefined {
  const folder = new Directory(Paths.cache, PICKED);
  if (!folder.exists) return undefined;
  const found = folder
    .list()
    .filter((entry) => entry instanceof File)
    .filter(({ size, lastModified }) => size > 0 && (lastModified ?? 0) >= since) // empty ones wait for a picture
    .sort((a, b) => (b.lastModified ?? 0) - (a.lastModified ?? 0));
  return found[0]?.uri;
}

/** Removes every copy of the photos that were taken or chosen. */
export function forgetPickedFiles() {
  for (const name of [PICKED, CUT]) {
    const folder = new Directory(Paths.cache, name);
    try {
      if (folder.exists) folder.delete();
    } catch {
      // the system clears this place, too
    }
  }
}

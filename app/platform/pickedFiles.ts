import { Directory, File, Paths } from 'expo-file-system';

/** The folder in which the library keeps pictures of the camera and copies of those from the gallery. */
const PICKED = 'ImagePicker';
/** The folder with the cut and scaled photos. */
const CUT = 'ImageManipulator';

/** The address of the newest picture that camera or gallery have left since then. */
export function newestPickedFile(since: number): string | undefined {
  const folder = new Directory(Paths.cache, PICKED);
  if (!folder.exists) return undefined;
  const found = folder
    .list()
    .filter((entry) => entry instanceof File)
    // an empty file is still waiting for its picture
    .filter(({ size, lastModified }) => size > 0 && (lastModified ?? 0) >= since)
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

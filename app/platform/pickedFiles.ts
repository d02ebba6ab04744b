import { Directory, File, Paths } from 'expo-file-system';

/** Where the library has the camera put its picture. */
const FOLDER = 'ImagePicker';

/** The address of the last picture that camera or gallery have left for the app since then. */
export function newestPickedFile(since: number): string | undefined {
  const folder = new Directory(Paths.cache, FOLDER);
  if (!folder.exists) return undefined;
  const found = folder
    .list()
    .filter((entry) => entry instanceof File)
    .filter(({ size, lastModified }) => size > 0 && (lastModified ?? 0) >= since) // empty ones wait for a picture
    .sort((a, b) => (b.lastModified ?? 0) - (a.lastModified ?? 0));
  return found[0]?.uri;
}

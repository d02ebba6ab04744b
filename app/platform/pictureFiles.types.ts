/** The pictures that the app keeps, each under a path like "images/classes/1709287200/yoga.png". */
export interface PictureFiles {
  /** The address under which a kept picture can be shown. */
  address(path: string): Promise<string | undefined>;
  /** The same without waiting, as far as it is known: for the first drawing. */
  knownAddress(path: string): string | undefined;
  /** Keeps a picture: whole, or not at all. Fails by an error when there is no room. */
  write(path: string, bytes: Uint8Array): Promise<void>;
  /** Removes all that lies in a folder but for the pictures of these paths. */
  keepOnly(folder: string, paths: readonly string[]): Promise<void>;
}

/** The pictures that the app keeps, each under a path like "images/classes/1709287200/yoga.png". */
export interface PictureFiles {
  /** The address under which a kept picture can be shown. */
  address(path: string): Promise<string | undefined>;
  /** The same without waiting, if it is known already. For the first time that something is drawn. */
  knownAddress(path: string): string | undefined;
  /** Keeps a picture, completely or not at all. Throws when there is no room. */
  write(path: string, bytes: Uint8Array): Promise<void>;
  /** Removes everything in a folder except for the pictures with these paths. */
  keepOnly(folder: string, paths: readonly string[]): Promise<void>;
}

export interface SharedThing {
  /** Of the sheet, where the platform shows one. */
  title?: string;
  /** A web address, or a picture as a data address. */
  url: string;
  /** Goes with the address. */
  message?: string;
  /**
   * The name of the picture where it arrives, without ".png". It becomes a file name: keep it short and without "/".
   */
  fileName?: string;
}

/**
 * Opens the system's share sheet and waits until it is closed. Resolves to the identifier of the chosen app, if the
 * system tells it. Throws when the sheet does not open; closing it without a choice is no error.
 */
export type OpenShareSheet = (thing: SharedThing) => Promise<string | undefined>;

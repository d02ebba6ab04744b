export interface SharedThing {
  /** Of the sheet, where the platform shows one. */
  title?: string;
  /** A web address, or a picture as a data address. */
  url: string;
  /** Goes with the address. */
  message?: string;
  /** What the picture is called where it arrives, without an ending. Becomes the name of a file: short, and no "/". */
  fileName?: string;
}

/**
 * Opens the system's share sheet and waits until it closes. Gives the identifier of the app that was chosen, where the
 * platform tells it. Fails by an error when the sheet does not open; leaving it without a choice is no failure.
 */
export type OpenShareSheet = (thing: SharedThing) => Promise<string | undefined>;

export interface KeptToken {
  userId: number;
  token: string;
}

/** Something that is kept where no other app can read it. */
export interface Secret<T> {
  load(): Promise<T | undefined>;
  save(kept: T): Promise<void>;
  clear(): Promise<void>;
}

/** Where the signed-in user's token lies when the app is closed. */
export type TokenVault = Secret<KeptToken>;

/** A session that has ended on this device, and of which the server does not know it yet. */
export interface EndedSession extends KeptToken {
  /** The device by its name at the server. */
  uuid: string;
}

export interface KeptToken {
  userId: number;
  token: string;
}

/** Where the signed-in user's token lies when the app is closed. */
export interface TokenVault {
  load(): Promise<KeptToken | undefined>;
  save(kept: KeptToken): Promise<void>;
  clear(): Promise<void>;
}

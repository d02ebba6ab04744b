/**
 * The app's store of texts under names. Values may be several megabytes. Every operation fails by an error when the
 * device's storage refuses.
 */
export interface KeyValueStore {
  getItem(key: string): Promise<string | null>;
  /** All entries whose names begin with the prefix. */
  getAll(prefix: string): Promise<Record<string, string>>;
  setItem(key: string, value: string): Promise<void>;
  /** Writes and removes (null) several entries, all of them or none. */
  setMany(entries: Record<string, string | null>): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/**
 * Texts under names, kept on the device. They may be several megabytes long. Every function throws when the storage
 * refuses.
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

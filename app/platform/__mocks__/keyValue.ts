import type { KeyValueStore } from '../keyValue.types';

/** The same store in memory. */
const entries = new Map<string, string>();

export const KeyValue: KeyValueStore = {
  getItem: async (key) => entries.get(key) ?? null,
  getAll: async (prefix) => Object.fromEntries([...entries].filter(([key]) => key.startsWith(prefix))),
  setItem: (key, value) => KeyValue.setMany({ [key]: value }),
  async setMany(changes) {
    for (const [key, value] of Object.entries(changes)) {
      if (value === null) entries.delete(key);
      else entries.set(key, value);
    }
  },
  removeItem: (key) => KeyValue.setMany({ [key]: null }),
};

import type { KeyValueStore } from './keyValue.types';

/** IndexedDB opens in a few milliseconds and holds megabytes; localStorage ends at five. */
const NAME = 'state';
const STORE = 'entries';

let opened: Promise<IDBDatabase> | undefined;

function database(): Promise<IDBDatabase> {
  opened ??= new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open(NAME, 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => {
      request.result.onclose = () => {
        opened = undefined;
      };
      resolve(request.result);
    };
    request.onerror = () => reject(request.error);
  }).catch((error) => {
    opened = undefined; // the next call tries again
    throw error;
  });
  return opened;
}

async function transaction<T>(mode: IDBTransactionMode, work: (store: IDBObjectStore) => () => T): Promise<T> {
  const db = await database();
  return new Promise<T>((resolve, reject) => {
    const running = db.transaction(STORE, mode);
    const result = work(running.objectStore(STORE));
    // else it waits while the page is busy, and is lost if the page closes
    if (mode === 'readwrite') running.commit?.();
    running.oncomplete = () => resolve(result());
    running.onabort = () => reject(running.error);
    running.onerror = () => reject(running.error);
  });
}

export const KeyValue: KeyValueStore = {
  getItem: (key) =>
    transaction('readonly', (store) => {
      const request = store.get(key);
      return () => request.result ?? null;
    }),

  getAll: (prefix) =>
    transaction('readonly', (store) => {
      const range = IDBKeyRange.bound(prefix, `${prefix}\uffff`);
      const keys = store.getAllKeys(range);
      const values = store.getAll(range);
      return () => Object.fromEntries(keys.result.map((key, at) => [String(key), values.result[at]]));
    }),

  setItem: (key, value) => KeyValue.setMany({ [key]: value }),

  setMany: (entries) =>
    transaction('readwrite', (store) => {
      for (const [key, value] of Object.entries(entries)) {
        if (value === null) store.delete(key);
        else store.put(value, key);
      }
      return () => undefined;
    }),

  removeItem: (key) => KeyValue.setMany({ [key]: null }),
};

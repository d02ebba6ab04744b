import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';
import type { KeyValueStore } from './keyValue.types';

const FILE = 'state.db';

let opened: Promise<SQLiteDatabase> | undefined;

function database(): Promise<SQLiteDatabase> {
  opened ??= openDatabaseAsync(FILE)
    .then(async (db) => {
      await db.execAsync(
        'PRAGMA journal_mode = WAL; CREATE TABLE IF NOT EXISTS Entries (name TEXT PRIMARY KEY NOT NULL, value TEXT NOT NULL) WITHOUT ROWID;',
      );
      return db;
    })
    .catch((error) => {
      opened = undefined; // the next call tries again
      throw error;
    });
  return opened;
}

let last: Promise<unknown> = Promise.resolve();

/** Transactions of one connection may not overlap. */
function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const result = last.then(work, work);
  last = result.catch(() => undefined);
  return result;
}

export const KeyValue: KeyValueStore = {
  async getItem(key) {
    const db = await database();
    const row = await db.getFirstAsync<{ value: string }>('SELECT value FROM Entries WHERE name = ?', key);
    return row?.value ?? null;
  },

  async getAll(prefix) {
    const db = await database();
    const rows = await db.getAllAsync<{ name: string; value: string }>(
      'SELECT name, value FROM Entries WHERE substr(name, 1, ?) = ?',
      prefix.length,
      prefix,
    );
    return Object.fromEntries(rows.map((row) => [row.name, row.value]));
  },

  setItem: (key, value) => KeyValue.setMany({ [key]: value }),

  setMany: (entries) =>
    inTurn(async () => {
      const db = await database();
      await db.withTransactionAsync(async () => {
        for (const [name, value] of Object.entries(entries)) {
          if (value === null) await db.runAsync('DELETE FROM Entries WHERE name = ?', name);
          else await db.runAsync('INSERT OR REPLACE INTO Entries (name, value) VALUES (?, ?)', name, value);
        }
      });
    }),

  removeItem: (key) => KeyValue.setMany({ [key]: null }),
};

import type { KeyValueStore } from './keyValue.types';
import { sqlite } from './sqlite';
import { sqlStore } from './sqlStore';

const store = sqlStore(sqlite, 'state.db', (db) =>
  db.exec('CREATE TABLE IF NOT EXISTS Entries (name TEXT PRIMARY KEY NOT NULL, value TEXT NOT NULL) WITHOUT ROWID'),
);

/** On a full disk the table may never have been made: then there are no entries. */
const read = <Row>(sql: string, values: (string | number)[]): Promise<Row[]> =>
  store.read<Row>(sql, values).catch((error) => {
    if (/no such table/i.test(String(error))) return [];
    throw error;
  });

export const KeyValue: KeyValueStore = {
  async getItem(key) {
    const [entry] = await read<{ value: string }>('SELECT value FROM Entries WHERE name = ?', [key]);
    return entry?.value ?? null;
  },

  async getAll(prefix) {
    const entries = await read<{ name: string; value: string }>(
      'SELECT name, value FROM Entries WHERE substr(name, 1, ?) = ?',
      [prefix.length, prefix],
    );
    return Object.fromEntries(entries.map(({ name, value }) => [name, value]));
  },

  setItem: (key, value) => KeyValue.setMany({ [key]: value }),

  setMany: (entries) =>
    store.transaction(async (db) => {
      for (const [name, value] of Object.entries(entries)) {
        if (value === null) await db.run('DELETE FROM Entries WHERE name = ?', [name]);
        else await db.run('INSERT OR REPLACE INTO Entries (name, value) VALUES (?, ?)', [name, value]);
      }
    }),

  removeItem: (key) => KeyValue.setMany({ [key]: null }),
};

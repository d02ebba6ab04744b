import type { SqlFiles } from './sqlite.types';
import { sqliteConnection } from './sqliteConnection';

const machineCode: string = require('expo-sqlite/web/wa-sqlite/wa-sqlite.wasm');

/** SQLite comes with a large WebAssembly file, for which the first screen must not wait. */
const load = async () => {
  fetch(machineCode).catch(() => undefined); // fetched early, because SQLite asks for it only after three smaller files
  return import('expo-sqlite');
};

async function open(name: string) {
  const { openDatabaseAsync } = await load();
  const connection = sqliteConnection(await openDatabaseAsync(name));
  // each page of the file is one call to the browser; with large pages a new file is written five times faster
  await connection.exec('PRAGMA page_size = 32768');
  return connection;
}

/** While the code cannot be had, it is asked for again only after so long, whoever wants to read something. */
const REST = 3000;
let lastFailure = { at: Number.NEGATIVE_INFINITY, error: undefined as unknown };

export const sqlite: SqlFiles = {
  async open(name) {
    if (Math.abs(Date.now() - lastFailure.at) < REST) throw lastFailure.error;
    try {
      return await open(name);
    } catch (error) {
      lastFailure = { at: Date.now(), error };
      throw error;
    }
  },
  /** Browsers cannot rename the file. */
  async setAside(name) {
    const { deleteDatabaseAsync } = await load();
    await deleteDatabaseAsync(name);
  },
};

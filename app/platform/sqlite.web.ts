import type { SqlFiles } from './sqlite.types';
import { sqliteConnection } from './sqliteConnection';

const machineCode: string = require('expo-sqlite/web/wa-sqlite/wa-sqlite.wasm');

/** SQLite comes with a large WebAssembly file, for which the first screen must not wait. */
const load = async () => {
  fetch(machineCode).catch(() => undefined); // fetched early, because SQLite asks for it only after three smaller files
  return import('expo-sqlite');
};

export const sqlite: SqlFiles = {
  async open(name) {
    const { openDatabaseAsync } = await load();
    const connection = sqliteConnection(await openDatabaseAsync(name));
    // each page of the file is one call to the browser; with large pages a new file is written five times faster
    await connection.exec('PRAGMA page_size = 32768');
    return connection;
  },
  /** Browsers cannot rename the file. */
  async setAside(name) {
    const { deleteDatabaseAsync } = await load();
    await deleteDatabaseAsync(name);
  },
};

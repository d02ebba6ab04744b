import type { SqlFiles } from './sqlite.types';
import { sqliteConnection } from './sqliteConnection';

const machineCode: string = require('expo-sqlite/web/wa-sqlite/wa-sqlite.wasm');

/** SQLite comes with a large file of machine code, which the first screen must not wait for. */
const load = async () => {
  fetch(machineCode).catch(() => undefined); // SQLite itself asks for it only when three smaller files have come
  return import('expo-sqlite');
};

export const sqlite: SqlFiles = {
  async open(name) {
    const { openDatabaseAsync } = await load();
    const connection = sqliteConnection(await openDatabaseAsync(name));
    // each page is a call to the browser's file system; a new file is five times faster with large ones
    await connection.exec('PRAGMA page_size = 32768');
    return connection;
  },
  /** Browsers cannot rename the file. */
  async setAside(name) {
    const { deleteDatabaseAsync } = await load();
    await deleteDatabaseAsync(name);
  },
};

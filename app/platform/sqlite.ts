import { requireOptionalNativeModule } from 'expo';
import { File } from 'expo-file-system';
import { defaultDatabaseDirectory, openDatabaseAsync } from 'expo-sqlite';
import type { SqlFiles } from './sqlite.types';
import { sqliteConnection } from './sqliteConnection';

const fileOf = (name: string) => new File(`file://${defaultDatabaseDirectory}/${name}`);

/** Only iPhones need to be told, and forget it with the file. */
function leaveOutOfBackups(name: string) {
  const backup = requireOptionalNativeModule<{ leaveOut(file: string): void }>('Backup');
  try {
    for (const file of [fileOf(name), fileOf(`${name}-wal`)]) if (file.exists) backup?.leaveOut(file.uri);
  } catch {
    // a backup becomes larger
  }
}

export const sqlite: SqlFiles = {
  async open(name, isCopy) {
    const db = await openDatabaseAsync(name);
    await db.execAsync('PRAGMA journal_mode = WAL').catch(() => undefined); // a damaged file tells so at its first use
    if (isCopy) leaveOutOfBackups(name);
    return sqliteConnection(db);
  },
  async setAside(name) {
    // what SQLite keeps beside the file belongs to it alone
    for (const companion of [`${name}-wal`, `${name}-shm`, `${name}-journal`]) {
      const file = fileOf(companion);
      if (file.exists) file.delete();
    }
    await fileOf(name).move(fileOf(`${name}.damaged`), { overwrite: true });
  },
};

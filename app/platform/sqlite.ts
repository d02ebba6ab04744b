import { requireOptionalNativeModule } from 'expo';
import { File } from 'expo-file-system';
import { defaultDatabaseDirectory, openDatabaseAsync } from 'expo-sqlite';
import type { SqlFiles } from './sqlite.types';
import { sqliteConnection } from './sqliteConnection';

const fileOf = (name: string) => new File(`file://${defaultDatabaseDirectory}/${name}`);

/** Only iPhones need to be told, again for each new file. */
function leaveOutOfBackups(name: string) {
  const backup = requireOptionalNativeModule<{ leaveOut(file: string): void }>('Backup');
  try {
    for (const file of [fileOf(name), fileOf(`${name}-wal`)]) if (file.exists) backup?.leaveOut(file.uri);
  } catch {
    // only the backup becomes larger
  }
}

export const sqlite: SqlFiles = {
  async open(name, isCopy) {
    const db = await openDatabaseAsync(name);
    // a damaged file is noticed when it is first used
    await db.execAsync('PRAGMA journal_mode = WAL').catch(() => undefined);
    if (isCopy) leaveOutOfBackups(name);
    return sqliteConnection(db);
  },
  async setAside(name) {
    // SQLite's own files beside it are useless without it
    for (const companion of [`${name}-wal`, `${name}-shm`, `${name}-journal`]) {
      const file = fileOf(companion);
      if (file.exists) file.delete();
    }
    await fileOf(name).move(fileOf(`${name}.damaged`), { overwrite: true });
  },
};

import type { SQLiteDatabase } from 'expo-sqlite';
import type { SqlConnection } from './sqlite.types';

/** The database works in another thread, so the screen stays responsive. */
export function sqliteConnection(db: SQLiteDatabase): SqlConnection {
  return {
    exec: (sql) => db.execAsync(sql),
    async run(sql, values = []) {
      await db.runAsync(sql, values);
    },
    async runEach(sql, rows) {
      const statement = await db.prepareAsync(sql);
      let failed = 0;
      try {
        for (const row of rows) {
          try {
            await statement.executeAsync(row);
          } catch {
            failed += 1;
          }
        }
      } finally {
        // if the last run of a statement has failed, closing it reports the same error again
        await statement.finalizeAsync().catch(() => undefined);
      }
      return failed;
    },
    all: (sql, values = []) => db.getAllAsync(sql, values),
    close: () => db.closeAsync(),
  };
}

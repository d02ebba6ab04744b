import type { SQLiteDatabase } from 'expo-sqlite';
import type { SqlConnection } from './sqlite.types';

/** Every call is answered from another thread, so that long runs leave the screen its turns. */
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
        // a statement whose last run failed reports that failure once more
        await statement.finalizeAsync().catch(() => undefined);
      }
      return failed;
    },
    all: (sql, values = []) => db.getAllAsync(sql, values),
    close: () => db.closeAsync(),
  };
}

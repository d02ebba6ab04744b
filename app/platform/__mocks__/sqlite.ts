import { mkdtempSync, renameSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import BetterSqlite from 'better-sqlite3';
import type { SqlConnection, SqlFiles, SqlValue } from '../sqlite.types';

/** Real SQLite files in a folder of this test. */
export const folder = mkdtempSync(join(process.env.TEST_FOLDER ?? tmpdir(), 'sqlite-'));
export const fileOf = (name: string) => join(folder, name);

/** Answers come later than the call, as on a device. */
const later = () => new Promise<void>((resolve) => setImmediate(resolve));

export const sqlite: SqlFiles = {
  async open(name) {
    const db = new BetterSqlite(fileOf(name));
    const connection: SqlConnection = {
      async exec(sql) {
        await later();
        db.exec(sql);
      },
      async run(sql, values = []) {
        await later();
        db.prepare(sql).run(...values);
      },
      async runEach(sql, rows: SqlValue[][]) {
        const statement = db.prepare(sql);
        let failed = 0;
        for (const row of rows) {
          await later();
          try {
            statement.run(...row);
          } catch {
            failed += 1;
          }
        }
        return failed;
      },
      async all<Row>(sql: string, values: SqlValue[] = []) {
        await later();
        // Node's own objects are none of the test's: comparing them by their content would fail
        return Array.from(db.prepare(sql).all(...values) as Row[], (row) => ({ ...row }));
      },
      async close() {
        db.close();
      },
    };
    return connection;
  },
  async setAside(name) {
    renameSync(fileOf(name), `${fileOf(name)}.damaged`);
  },
};

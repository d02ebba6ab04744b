export type SqlValue = string | number | null;

export interface SqlConnection {
  /** Runs statements without values, several at once. */
  exec(sql: string): Promise<void>;
  run(sql: string, values?: SqlValue[]): Promise<void>;
  /** Runs one statement for each row of values. @returns how many rows it failed for; the others are done */
  runEach(sql: string, rows: SqlValue[][]): Promise<number>;
  all<Row>(sql: string, values?: SqlValue[]): Promise<Row[]>;
  close(): Promise<void>;
}

/** SQLite files where the platform keeps them. Every function throws on an error. */
export interface SqlFiles {
  /** @param isCopy everything in it can be loaded again, so that no backup needs it */
  open(name: string, isCopy?: boolean): Promise<SqlConnection>;
  /** Takes a damaged, closed file out of the way, so that the next `open` makes a new one. */
  setAside(name: string): Promise<void>;
}

import type { SqlConnection, SqlFiles, SqlValue } from './sqlite.types';

export interface SqlStore {
  read<Row>(sql: string, values?: SqlValue[]): Promise<Row[]>;
  /**
   * Reads the rows that belong to some ids. When the database is busy, requests for the same kind of rows are joined
   * into one statement: a screen may hold a dozen lists, and each statement takes its time.
   *
   * @param sql gets the ids as its first value, a JSON list
   */
  readByIds<Row>(sql: string, ids: readonly number[], idOf: (row: Row) => number, more?: SqlValue[]): Promise<Row[]>;
  /** Runs the work as one transaction: all of it, or nothing when it fails. */
  transaction<T>(work: (db: SqlConnection) => Promise<T>): Promise<T>;
  /** The same for work that nobody waits for: everything else goes first. */
  lateTransaction<T>(work: (db: SqlConnection) => Promise<T>): Promise<T>;
}

type Job = () => Promise<void>;

interface SharedRead {
  ids: Set<number>;
  rows: Promise<unknown[]>;
}

const stores: { rest(): Promise<void>; close(): Promise<() => void> }[] = [];

/**
 * Closes all databases when their work is done. On Android nothing else does when the app restarts itself, and a
 * connection that was left in the middle of a change would block the next one.
 *
 * @param save saves the state of the app just before
 * @returns opens them again, if the app goes on after all
 */
export async function closeDatabases(save: () => Promise<unknown>): Promise<() => void> {
  await Promise.all(stores.map(({ rest }) => rest()));
  await save();
  const opens = await Promise.all(stores.map(({ close }) => close()));
  return () => {
    for (const open of opens) open();
  };
}

const isDamage = (error: unknown) =>
  /not a database|disk image is malformed|malformed database schema/i.test(String((error as Error)?.message ?? error));

/**
 * The only connection to a database file, opened when it is first used. Calls run one after the other, in the order in
 * which they were made: callers rely on it that a clear comes before the next insert, also when they do not await it.
 * Only late transactions let others pass. A damaged file is set aside and replaced by a new one.
 */
export function sqlStore(files: SqlFiles, name: string, setUp: (db: SqlConnection) => Promise<void>): SqlStore {
  let connection: Promise<SqlConnection> | undefined;
  let isSetUp = false;
  const queues: { inTurn: Job[]; late: Job[] } = { inTurn: [], late: [] };
  let isBusy = false;

  async function inTransaction<T>(db: SqlConnection, work: (db: SqlConnection) => Promise<T>): Promise<T> {
    await db.exec('BEGIN');
    try {
      const result = await work(db);
      await db.exec('COMMIT');
      return result;
    } catch (error) {
      await db.exec('ROLLBACK').catch(() => undefined); // some errors have ended the transaction already
      throw error;
    }
  }

  /** If the set-up fails, as on a full disk, the tables stay as they were, and the next call tries again. */
  async function prepared(db: SqlConnection) {
    try {
      if (!isSetUp) await inTransaction(db, setUp);
      isSetUp = true;
    } catch (error) {
      if (isDamage(error)) throw error;
    }
    return db;
  }

  async function open(): Promise<SqlConnection> {
    const db = await files.open(name);
    try {
      return await prepared(db);
    } catch {
      return startAnew(db);
    }
  }

  async function startAnew(damaged: SqlConnection): Promise<SqlConnection> {
    await damaged.close().catch(() => undefined);
    await files.setAside(name);
    isSetUp = false;
    return prepared(await files.open(name));
  }

  async function run<T>(work: (db: SqlConnection) => Promise<T>): Promise<T> {
    connection ??= open();
    const db = await connection.catch((error) => {
      connection = undefined;
      throw error;
    });
    try {
      return await work(await prepared(db));
    } catch (error) {
      if (isDamage(error)) connection = startAnew(db);
      throw error;
    }
  }

  async function goOn() {
    if (isBusy) return;
    isBusy = true;
    for (let job = next(); job; job = next()) await job();
    isBusy = false;
  }

  const next = () => queues.inTurn.shift() ?? queues.late.shift();

  const enqueue = <T>(queue: Job[], work: (db: SqlConnection) => Promise<T>): Promise<T> =>
    new Promise((resolve, reject) => {
      queue.push(() => run(work).then(resolve, reject));
      goOn();
    });

  /** Reads by ids that wait for their turn. No change has been asked for since. */
  const waiting = new Map<string, SharedRead>();

  function sharedRead(sql: string, more: SqlValue[]): SharedRead {
    const kind = JSON.stringify([sql, more]);
    const others = waiting.get(kind);
    if (others) return others;
    const ids = new Set<number>();
    const rows = enqueue(queues.inTurn, (db) => {
      if (waiting.get(kind) === own) waiting.delete(kind);
      return db.all(sql, [JSON.stringify([...ids]), ...more]);
    });
    const own: SharedRead = { ids, rows };
    waiting.set(kind, own);
    return own;
  }

  stores.push({
    rest: () =>
      new Promise((rested) => {
        queues.late.push(async () => rested());
        goOn();
      }),
    close: () =>
      new Promise((closed) => {
        queues.inTurn.push(async () => {
          const db = await connection?.catch(() => undefined);
          connection = undefined;
          await db?.close().catch(() => undefined);
          await new Promise<void>(closed); // whoever comes next waits until it is opened again
        });
        goOn();
      }),
  });

  return {
    read: (sql, values) => enqueue(queues.inTurn, (db) => db.all(sql, values)),
    async readByIds<Row>(sql: string, wanted: readonly number[], idOf: (row: Row) => number, more: SqlValue[] = []) {
      if (wanted.length === 0) return [];
      const { ids, rows } = sharedRead(sql, more);
      for (const id of wanted) ids.add(id);
      const own = new Set(wanted.map(String)); // the server also writes ids as texts
      return ((await rows) as Row[]).filter((row) => own.has(String(idOf(row))));
    },
    transaction: (work) => {
      waiting.clear(); // reads from now on must see this change
      return enqueue(queues.inTurn, (db) => inTransaction(db, work));
    },
    lateTransaction: (work) => enqueue(queues.late, (db) => inTransaction(db, work)),
  };
}

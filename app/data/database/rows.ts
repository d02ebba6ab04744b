import type { SqlConnection, SqlValue } from '../../platform/sqlite.types';
import type { SqlStore } from '../../platform/sqlStore';
import { TABLES, type TableName } from './schema';

/** A list of ids as one bound value, however long it is: `WHERE id IN ${IN_LIST}`. */
export const IN_LIST = '(SELECT value FROM json_each(?))';
export const idList = (ids: readonly unknown[]) => JSON.stringify(ids);

/** The ids of a text like "3,8,12". */
export const splitIds = (text: string | null | undefined): number[] =>
  (text ?? '')
    .split(',')
    .map((id) => Number.parseInt(id, 10))
    .filter((id) => !Number.isNaN(id));

function sqlValue(value: unknown): SqlValue {
  if (value === undefined || value === null) return null;
  if (typeof value === 'string' || typeof value === 'number') return value;
  return typeof value === 'boolean' ? Number(value) : JSON.stringify(value);
}

const isRecord = (row: unknown): row is object => typeof row === 'object' && row !== null;

const valuesOf = (table: TableName, rows: readonly object[]) =>
  rows
    .filter(isRecord)
    .map((row) => Object.keys(TABLES[table]).map((column) => sqlValue((row as Record<string, unknown>)[column])));

/** Writes all rows or none, in one statement: in a browser each statement takes a message to the database and back. */
export async function insertAllRows(db: SqlConnection, table: TableName, rows: readonly object[]) {
  const columns = Object.keys(TABLES[table]);
  const fields = columns.map((_, at) => `json_extract(value, '$[${at}]')`);
  await db.run(
    `INSERT OR REPLACE INTO ${table} (${columns.join(', ')}) SELECT ${fields.join(', ')} FROM json_each(?)`,
    [JSON.stringify(valuesOf(table, rows))],
  );
}

/** Inserts or replaces rows by their primary key. @returns how many could not be written; the others are */
export async function insertRows(db: SqlConnection, table: TableName, rows: readonly object[]): Promise<number> {
  try {
    await insertAllRows(db, table, rows);
    return 0;
  } catch {
    const columns = Object.keys(TABLES[table]);
    const places = columns.map(() => '?').join(', ');
    return db.runEach(
      `INSERT OR REPLACE INTO ${table} (${columns.join(', ')}) VALUES (${places})`,
      valuesOf(table, rows),
    );
  }
}

/** Inserts or replaces rows in one transaction; a refused row leaves the others written. */
export async function insertInto(
  store: SqlStore,
  table: TableName,
  rows: readonly object[],
): Promise<'SUCCESS' | 'FAILED'> {
  const failed = await store.transaction((db) => insertRows(db, table, rows)).catch(() => 1);
  return failed === 0 ? 'SUCCESS' : 'FAILED';
}

/** Rows with a picture take long to write. More of them at once would keep readers waiting. */
const AT_ONCE = 20;

/**
 * Runs a statement for many rows that nobody waits for; reads go first.
 *
 * @returns whether all rows are written
 */
export async function changeInParts(store: SqlStore, sql: string, rows: SqlValue[][]): Promise<boolean> {
  let failed = 0;
  for (let at = 0; at < rows.length; at += AT_ONCE) {
    const part = rows.slice(at, at + AT_ONCE);
    failed += await store.lateTransaction((db) => db.runEach(sql, part)).catch(() => part.length);
  }
  return failed === 0;
}

/** @returns whether the statement ran */
export const succeeded = (work: Promise<unknown>): Promise<boolean> =>
  work.then(
    () => true,
    () => false,
  );

/** Reads rows. After an error the list is empty. */
export const listOf = <Row>(store: SqlStore, sql: string, values?: SqlValue[]): Promise<Row[]> =>
  store.read<Row>(sql, values).catch(() => []);

export const ownId = (row: { id: number }) => row.id;

/** The same for rows that belong to some ids. `sql` takes these as its first value, for `IN_LIST`. */
export const listByIds = <Row>(
  store: SqlStore,
  sql: string,
  ids: readonly number[],
  idOf: (row: Row) => number,
  more?: SqlValue[],
): Promise<Row[]> => store.readByIds(sql, ids, idOf, more).catch(() => []);

/** The newest date of each record: lists that came at different times may name different ones. */
export function newestDates(entries: readonly { id: number; mdate?: string }[]): Map<number, string> {
  const newest = new Map<number, string>();
  for (const { id, mdate = '' } of entries) if (mdate >= (newest.get(id) ?? '')) newest.set(id, mdate);
  return newest;
}

/** Empties all of these tables, or none. */
export const clearTables = async (store: SqlStore, ...tables: TableName[]) => {
  await succeeded(
    store.transaction(async (db) => {
      for (const table of tables) await db.run(`DELETE FROM ${table}`);
    }),
  );
};

import { writeFileSync } from 'node:fs';
import BetterSqlite from 'better-sqlite3';
import { sqlite } from '../../platform/sqlite';
import type { SqlValue } from '../../platform/sqlite.types';
import { sqlStore } from '../../platform/sqlStore';
import { articleOperations } from './articles';
import { insertInto } from './rows';
import { setUpSchema, TABLES, type TableName } from './schema';

const { fileOf } = jest.requireMock<typeof import('../../platform/__mocks__/sqlite')>('../../platform/sqlite');
const tableNames = Object.keys(TABLES) as TableName[];
let files = 0;

/** Opens a file as the app does at a start. */
function start(name: string) {
  const store = sqlStore(sqlite, name, setUpSchema);
  return { store, articles: articleOperations(store) };
}

function olderFile(sql: string): string {
  files += 1;
  const name = `older-${files}.db`;
  const db = new BetterSqlite(fileOf(name));
  db.exec(sql);
  db.close();
  return name;
}

const columnsOf = async (store: ReturnType<typeof start>['store'], table: string) =>
  (await store.read<{ name: string }>('SELECT name FROM pragma_table_info(?)', [table])).map(({ name }) => name).sort();

const versions = (store: ReturnType<typeof start>['store']) => store.read('SELECT version, type FROM Version');

const FIRST_LAYOUT = `
  CREATE TABLE Articles (id INTEGER PRIMARY KEY, title TEXT NOT NULL, html TEXT NOT NULL, category TEXT NOT NULL,
    author TEXT NOT NULL, image TEXT NOT NULL, pdate TEXT NOT NULL, age_start INTEGER, age_end INTEGER, content_ids TEXT);
  CREATE TABLE ArticleConfig (id INTEGER PRIMARY KEY, mdate NUMBER NOT NULL, syncCount NUMBER NOT NULL);
  INSERT INTO Articles VALUES (7, 'Sleep', '<p>z</p>', 'Parenting', 'Ann', 'aGk=', '2019-01-01', 0, 6, '');`;

it('makes all tables in a new file and leaves them alone afterwards', async () => {
  const first = start('new.db');
  for (const table of tableNames) {
    expect(await columnsOf(first.store, table)).toEqual(Object.keys(TABLES[table]).sort());
  }
  expect(await versions(first.store)).toEqual([expect.objectContaining({ type: 1 })]);
  expect(await versions(start('new.db').store)).toHaveLength(1);
});

it.each([
  ['the first layout', FIRST_LAYOUT, 1],
  [
    'a layout of eight entries',
    `${FIRST_LAYOUT} CREATE TABLE a (x); CREATE TABLE b (x); CREATE TABLE c (x); CREATE TABLE d (x);
     CREATE TABLE Tips (id INTEGER PRIMARY KEY, name TEXT, image TEXT NOT NULL);
     CREATE TABLE Class (id INTEGER PRIMARY KEY, title TEXT); INSERT INTO Class VALUES (5, 'Yoga');`,
    0,
  ],
])('brings a file of %s up to date with every row intact', async (_, sql, markers) => {
  const { store, articles } = start(olderFile(sql));
  for (const table of tableNames) {
    expect(await columnsOf(store, table)).toEqual(Object.keys(TABLES[table]).sort());
  }
  expect(await versions(store)).toHaveLength(markers);
  expect(await articles.getArticleDetails(7)).toMatchObject({ title: 'Sleep', image: 'aGk=', image_name: null });
  // the columns stand in another order than in a new file
  await insertInto(store, 'Articles', [
    { ...(await articles.getArticleDetails(7)), author: 'Ann', pdate: '', view_count: 3 },
  ]);
  expect(await articles.getArticleDetails(7)).toMatchObject({ html: '<p>z</p>', view_count: 3 });
});

it('makes an empty class table anew and keeps a filled one', async () => {
  const older = (rows: string) =>
    olderFile(`${FIRST_LAYOUT} CREATE TABLE Class (id INTEGER PRIMARY KEY, title INTEGER, old TEXT); ${rows}`);
  expect(await columnsOf(start(older('')).store, 'Class')).not.toContain('old');
  expect(await columnsOf(start(older("INSERT INTO Class VALUES (1, 2, '')")).store, 'Class')).toContain('old');
});

it('sets a damaged file aside and goes on with a new one', async () => {
  writeFileSync(fileOf('damaged.db'), 'this is no database, whatever its name says. '.repeat(200));
  const { articles } = start('damaged.db');
  expect(await articles.insertArticles({ data: [], count: 0, lastModifiedDate: '2026-01-01 00:00:00' })).toBe(
    'SUCCESS',
  );
  expect(await start('damaged.db').articles.getArticlesCount()).toBe(0);
});

it('runs what is asked for in the order of asking and undoes a failed transaction', async () => {
  const { store, articles } = start('order.db');
  const row = { title: 't', html: 'h', category: 'c', author: 'a', image: '', pdate: '' };
  insertInto(store, 'Articles', [{ id: 1, ...row }]);
  articles.clearDatabase();
  insertInto(store, 'Articles', [{ id: 2, ...row }]);
  const failed = store.transaction(async (db) => {
    await db.run('DELETE FROM Articles');
    await db.run('INSERT INTO Nowhere VALUES (1)');
  });
  const ids = store.read('SELECT id FROM Articles');
  await expect(failed).rejects.toMatchObject({ message: expect.stringContaining('Nowhere') });
  expect(await ids).toEqual([{ id: 2 }]);
});

it.each([
  ['a new file', () => 'indexed.db'],
  ['a file of the first layout', () => olderFile(FIRST_LAYOUT)],
])('lists the articles of %s without passing through their pictures', async (_, file) => {
  const { store } = start(file());
  const asked: [string, SqlValue[]?][] = [];
  const read: typeof store.read = (sql, values) => {
    asked.push([sql, values]);
    return store.read(sql, values);
  };
  const articles = articleOperations({ ...store, read });
  await articles.getAllArticles();
  await articles.getArticleOutlines([7]);
  await articles.getArticlesForContentCount(91);
  await articles.updateArticleImages({ data: [] });
  const plans = await Promise.all(
    asked.map(([sql, values]) => store.read<{ detail: string }>(`EXPLAIN QUERY PLAN ${sql}`, values)),
  );
  expect(plans.map(([first]) => first?.detail)).toEqual(
    plans.map(() => expect.stringMatching(/USING .*INDEX Articles_/)),
  );
  expect(plans).toHaveLength(4);
});

import { rmSync, writeFileSync } from 'node:fs';
import BetterSqlite from 'better-sqlite3';

const { fileOf } = jest.requireMock<typeof import('./__mocks__/sqlite')>('./sqlite');

/** The store of one run of the app. */
function start() {
  let run: typeof import('./keyValue') | undefined;
  jest.isolateModules(() => {
    run = jest.requireActual<typeof import('./keyValue')>('./keyValue');
  });
  return (run as typeof import('./keyValue')).KeyValue;
}

it('keeps entries from run to run, all of a change or none', async () => {
  const first = start();
  await first.setMany({ 'root/a': '1', 'root/b': '2', other: '3' });
  await first.setMany({ 'root/a': null, other: '4' });
  await expect(first.setMany({ 'root/b': '5', other: undefined as never })).rejects.toMatchObject({
    message: expect.stringMatching(/NOT NULL/),
  });

  const second = start();
  expect(await second.getAll('root/')).toEqual({ 'root/b': '2' });
  expect([await second.getItem('other'), await second.getItem('root/a')]).toEqual(['4', null]);
});

it('goes on with a new file when its own is damaged', async () => {
  writeFileSync(fileOf('state.db'), 'this is no database, whatever its name says. '.repeat(200));
  const store = start();
  await store.setItem('kept', 'yes');
  expect(await start().getItem('kept')).toBe('yes');
});

it('is empty, not out of reach, where a full disk has no room for anything yet', async () => {
  rmSync(fileOf('state.db'), { force: true });
  const exec = jest.spyOn(BetterSqlite.prototype, 'exec').mockImplementation((sql) => {
    if (sql.startsWith('CREATE')) throw new Error('database or disk is full');
    return undefined as never;
  });
  const store = start();
  expect([await store.getAll(''), await store.getItem('kept')]).toEqual([{}, null]);
  exec.mockRestore();
});

it('closes its file once all is written, and opens it again when the app goes on after all', async () => {
  let run: typeof import('./sqlStore') & typeof import('./keyValue');
  jest.isolateModules(() => {
    run = { ...jest.requireActual('./keyValue'), ...jest.requireActual('./sqlStore') };
  });
  const { KeyValue, closeDatabases } = run!;
  KeyValue.setItem('last 1', 'yes');
  const open = await closeDatabases(() => KeyValue.setItem('last 0', 'yes'));
  const later = KeyValue.setItem('last 2', 'yes');
  expect(await start().getAll('last')).toEqual({ 'last 0': 'yes', 'last 1': 'yes' });
  open();
  await later;
  expect(await start().getAll('last')).toMatchObject({ 'last 2': 'yes' });
});

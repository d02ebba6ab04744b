import { connect, openApp as openTestApp, signIn } from '../../../../test/openApp';
import { startSandbox, type TestSandbox } from '../../../../test/sandbox';

jest.setTimeout(30_000);

let sandbox: TestSandbox;
beforeAll(async () => {
  connect({});
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());
beforeEach(() => sandbox.control('reset'));

async function openApp() {
  const store = openTestApp(sandbox);
  const { createFeed } = require('./createFeed') as typeof import('./createFeed');
  const { syncNow } = require('../../../data/sync/sync') as typeof import('../../../data/sync/sync');
  const { getKids } = require('../../children/kidsActions') as typeof import('../../children/kidsActions');
  store.connect();
  await signIn(sandbox, store, 'family');
  await store.dispatch(getKids());
  const onNewTop = jest.fn();
  return {
    onNewTop,
    syncContent: () => store.dispatch(syncNow()),
    newFeed: () => createFeed(store.dispatch, onNewTop),
    kid: (name: string) => store.getState().kids.kids.find((kid) => kid.name === name)!,
  };
}

type Feed = ReturnType<Awaited<ReturnType<typeof openApp>>['newFeed']>;
const keys = (feed: Feed) => feed.view().entries.map(({ day, type, id, order }) => `${order} ${day} ${type} ${id}`);

/** Breaks the requests for a child's feed. */
const breakFeed = (kidId: number, fault: object) =>
  sandbox.control('fail', { method: 'GET', path: `kids/${kidId}/myfeeds`, ...fault });

async function toTheEnd(feed: Feed) {
  for (let shown = -1; shown < feed.view().entries.length; ) {
    shown = feed.view().entries.length;
    await feed.loadMore();
  }
}

it('grows to its end, also when a page has to be asked for twice', async () => {
  const app = await openApp();
  const joy = app.kid('Joy');
  const whole = app.newFeed();
  await whole.begin(joy, true);
  await toTheEnd(whole);
  expect(keys(whole).length).toBeGreaterThan(30);

  const feed = app.newFeed();
  await feed.begin(app.kid('Rob'), true); // another child's pages in between
  await feed.begin(joy, true);
  const first = keys(feed);
  await breakFeed(joy.id, { times: 1, status: 500 });
  await feed.loadMore();
  expect(feed.view().isLoading).toBe(false);
  expect(keys(feed).slice(0, first.length)).toEqual(first);
  await toTheEnd(feed);
  expect(keys(feed)).toEqual(keys(whole));
});

it('drops what comes late for a child that is no longer shown', async () => {
  const app = await openApp();
  const [joy, rob] = [app.kid('Joy'), app.kid('Rob')];
  await breakFeed(joy.id, { times: 1, delay: 400 });
  const feed = app.newFeed();
  const late = feed.begin(joy, true);
  await feed.begin(rob, true);
  await late;
  expect([...new Set(feed.view().entries.map(({ kidId }) => kidId))]).toEqual([rob.id]);
});

it('shows the last feed while the server cannot be reached, and goes on once it can', async () => {
  const app = await openApp();
  const joy = app.kid('Joy');
  await app.syncContent();
  const before = app.newFeed();
  await before.begin(joy, true);
  await before.loadMore();

  await sandbox.control('offline', { on: true });
  const feed = app.newFeed();
  await feed.begin(joy, true);
  await feed.loadMore();
  expect(keys(feed)).toEqual(keys(before));

  await sandbox.control('offline', { on: false });
  await feed.retry();
  await feed.loadMore();
  expect(keys(feed).length).toBeGreaterThan(keys(before).length);
  expect(app.onNewTop).not.toHaveBeenCalled();
});

it('says so when there is nothing to show, and tries again', async () => {
  const app = await openApp();
  const joy = app.kid('Joy');
  await breakFeed(joy.id, { times: 1, status: 500 });
  const feed = app.newFeed();
  await feed.begin(joy, true);
  expect(feed.view()).toMatchObject({ entries: [], state: 'missing' });
  await feed.retry();
  expect(feed.view().state).toBe('here');
});

it('stays the same object when a reload brings nothing new', async () => {
  const app = await openApp();
  const feed = app.newFeed();
  await feed.begin(app.kid('Joy'), true);
  await feed.loadMore();
  const shown = feed.view();
  await feed.begin(app.kid('Joy'), false);
  expect(feed.view()).toBe(shown);
});

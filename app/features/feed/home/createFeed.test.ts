/*
 * Runs the feed against a sandbox server and reads the outcome from `view()`. Each test opens an
 * app, signs in and gets its feeds from `newFeed`; feeds of one app share its store, so a later
 * one can start from pages that an earlier one has stored. Faults go in through `sandbox.control`
 * and changed answers through `altered`, before the call that is to meet them.
 */
import { type Altered, openApp as openTestApp, sandboxForTests, signIn, until } from '../../../../test/openApp';

const altered: Altered = {};
const sandbox = sandboxForTests(altered);

/**
 * The feed modules are required only after `openTestApp` has run; the `typeof import` casts give
 * them types without loading them earlier. The children must be fetched before `kid` can find one
 * by name.
 */
async function openApp() {
  const store = openTestApp(sandbox, altered);
  const { createFeed } = require('./createFeed') as typeof import('./createFeed');
  const { syncNow } = require('../../../data/sync/sync') as typeof import('../../../data/sync/sync');
  const { getKids } = require('../../children/kidsActions') as typeof import('../../children/kidsActions');
  store.connect();
  await signIn(sandbox, store, 'family');
  await store.dispatch(getKids());
  return {
    syncContent: () => store.dispatch(syncNow()),
    newFeed: () => createFeed(store.dispatch),
    kid: (name: string) => store.getState().kids.kids.find((kid) => kid.name === name)!,
  };
}

type Feed = ReturnType<Awaited<ReturnType<typeof openApp>>['newFeed']>;
/**
 * One line per entry from its order, day, type and id, so a missing, repeated or displaced entry
 * breaks a comparison, while changed content does not.
 */
const keys = (feed: Feed) => feed.view().entries.map(({ day, type, id, order }) => `${order} ${day} ${type} ${id}`);

/** Breaks the requests for a child's feed. */
const breakFeed = (kidId: number, fault: object) =>
  sandbox.control('fail', { method: 'GET', path: `kids/${kidId}/myfeeds`, ...fault });

/** Pictures are stored while nobody waits for it. */
const picturesStored = () => new Promise((resolve) => setTimeout(resolve, 1000));

/**
 * Stops when a call adds nothing. Starting at -1 gives even an empty list one try; a list that
 * goes from 10 to 20 and ends there takes two calls.
 */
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
  await whole.begin(joy);
  await toTheEnd(whole);
  // Without this, two lists that are both empty would pass the comparison at the end.
  expect(keys(whole).length).toBeGreaterThan(30);

  const feed = app.newFeed();
  await feed.begin(app.kid('Rob')); // another child's pages in between
  await feed.begin(joy);
  const first = keys(feed);
  await breakFeed(joy.id, { times: 1, status: 500 });
  await feed.loadMore();
  expect(feed.view().isLoading).toBe(false);
  // Only the beginning is compared, since a page stored by the first feed may be added even though
  // the request fails.
  expect(keys(feed).slice(0, first.length)).toEqual(first);
  await toTheEnd(feed);
  expect(keys(feed)).toEqual(keys(whole));
});

it('drops what comes late for a child that is no longer shown', async () => {
  const app = await openApp();
  const [joy, rob] = [app.kid('Joy'), app.kid('Rob')];
  await breakFeed(joy.id, { times: 1, delay: 400 });
  const feed = app.newFeed();
  // Not awaited here, so that the other child is opened while this answer is still delayed.
  // Awaiting it before the check makes sure that it has had its chance to do harm.
  const late = feed.begin(joy);
  await feed.begin(rob);
  await late;
  expect([...new Set(feed.view().entries.map(({ kidId }) => kidId))]).toEqual([rob.id]);
});

it('shows the last feed while the server cannot be reached, and goes on once it can', async () => {
  const app = await openApp();
  const joy = app.kid('Joy');
  await app.syncContent();
  const before = app.newFeed();
  await before.begin(joy);
  await before.loadMore();

  await picturesStored();
  await sandbox.control('offline', { on: true });
  const feed = app.newFeed();
  await feed.begin(joy);
  await feed.loadMore();
  expect(keys(feed)).toEqual(keys(before));

  await sandbox.control('offline', { on: false });
  // Comes before `loadMore`, because a child's feed asks the server for further pages only after a
  // renewal has succeeded.
  await feed.retry();
  await feed.loadMore();
  expect(keys(feed).length).toBeGreaterThan(keys(before).length);
});

it('says so when there is nothing to show, and tries again', async () => {
  const app = await openApp();
  const joy = app.kid('Joy');
  // Nothing is stored yet for this child, so one failed request is enough for "missing", and the
  // next one gets through.
  await breakFeed(joy.id, { times: 1, status: 500 });
  const feed = app.newFeed();
  await feed.begin(joy);
  expect(feed.view()).toMatchObject({ entries: [], state: 'missing' });
  await feed.retry();
  expect(feed.view().state).toBe('here');
});

it('stays the same object when a reload brings nothing new', async () => {
  const app = await openApp();
  const feed = app.newFeed();
  await feed.begin(app.kid('Joy'));
  await feed.loadMore();
  const shown = feed.view();
  await feed.reload(app.kid('Joy'));
  // `toBe` compares references: an equal copy would fail. It holds because each new view passes
  // through `reuse`.
  expect(feed.view()).toBe(shown);
});

it('keeps what is shown when a reload cannot have all of it', async () => {
  const app = await openApp();
  const joy = app.kid('Joy');
  const feed = app.newFeed();
  await feed.begin(joy);
  await feed.loadMore();
  const shown = feed.view();
  const onChange = jest.fn();
  // Counts only calls that find a different view, so a notification without a change does no harm.
  feed.subscribe(() => feed.view() !== shown && onChange());

  // The first reload gets its list of items but not their articles and tips, the second not even
  // the list.
  for (const path of ['articles', 'tips'])
    await sandbox.control('fail', { method: 'GET', path, status: 500, times: 9 });
  await feed.reload(joy);
  await breakFeed(joy.id, { times: 1, status: 500 });
  await feed.reload(joy);
  expect(onChange).not.toHaveBeenCalled();
});

it('can be read on after a refresh that has failed', async () => {
  const app = await openApp();
  const joy = app.kid('Joy');
  const feed = app.newFeed();
  await feed.begin(joy);
  const before = keys(feed);
  await breakFeed(joy.id, { times: 1, status: 500 });
  await feed.reload(joy);
  await feed.loadMore();
  expect(keys(feed).slice(0, before.length)).toEqual(before);
  // A failed renewal leaves the feed marked as current, so `loadMore` still asks the server for
  // the next page.
  expect(keys(feed).length).toBeGreaterThan(before.length);
});

it('shows each child the tips that are recommended for it', async () => {
  const app = await openApp();
  await app.syncContent();
  const tipsOf = async (name: string) => {
    const feed = app.newFeed();
    await feed.begin(app.kid(name));
    // Featured entries without a tip, such as ads, give an empty array and drop out.
    return feed.view().featured.flatMap(({ tip }) => tip?.id ?? []);
  };
  const joys = await tipsOf('Joy');
  expect(joys).toHaveLength(3);
  expect(await tipsOf('Rob')).not.toEqual(joys);
  await picturesStored();
  await sandbox.control('offline', { on: true });
  expect(await tipsOf('Joy')).toEqual(joys);
});

it('shows at once which tips are recommended now, though all else is as it was', async () => {
  const app = await openApp();
  await app.syncContent();
  const joy = app.kid('Joy');
  const tipsNow = async () => {
    const feed = app.newFeed();
    await feed.begin(joy);
    return feed.view().featured.flatMap(({ tip }) => tip?.id ?? []);
  };
  const [first] = await tipsNow();
  const path = `kids/${joy.id}/myfeeds`;
  // Cuts the recommended tips to one and passes the cards on untouched. The feed has to compare
  // the featured items apart from the first page, or it would keep the stored ones.
  altered[path] = ({ data, featured }) => ({ data, featured: (featured as { id: number }[]).slice(0, 1) });
  expect(await tipsNow()).toEqual([first]);
  // `altered` is shared: left in place, it would give Joy one tip in the next test, which expects
  // three.
  delete altered[path];
});

it('makes room for recommended tips that came after the cards, once nobody reads these', async () => {
  const app = await openApp();
  // Longer than the 3000 ms after which a page shows what it has. The cards are there first, and
  // the tips that follow are held back until `makeRoom`.
  await sandbox.control('fail', { method: 'GET', path: '/tips', delay: 3500, times: 9 });
  const feed = app.newFeed();
  await feed.begin(app.kid('Joy'));
  const tips = () => feed.view().featured.filter(({ tip }) => tip).length;
  expect(tips()).toBe(0);
  await feed.makeRoom();
  expect(tips()).toBe(3);
});

it('looks again for pictures that could not be had', async () => {
  const app = await openApp();
  const joy = app.kid('Joy');
  const whole = app.newFeed();
  await whole.begin(joy);

  const later = await openApp();
  await sandbox.control('fail', { method: 'GET', path: '/media/images/**', status: 503, times: 99 });
  const feed = later.newFeed();
  await feed.begin(joy);
  // Entries whose pictures cannot be loaded are left out, so the list is shorter but not broken.
  expect(keys(feed).length).toBeLessThan(keys(whole).length);
  await sandbox.control('heal');
  await feed.retry();
  expect(keys(feed)).toEqual(keys(whole));
});

it('can be read on while its pictures are still on their way', async () => {
  const app = await openApp();
  await sandbox.control('fail', { method: 'GET', path: '/media/images/**', silent: 1, times: 99 });
  const feed = app.newFeed();
  const shown = () => feed.view().entries.length;
  let isComplete = false;
  // Not awaited, because the test needs to see the feed before this promise settles; `loadMore`
  // below is left running for the same reason.
  feed.begin(app.kid('Joy')).then(() => {
    isComplete = true;
  });
  await until(() => shown() > 0);
  const first = shown();
  feed.loadMore();
  await until(() => shown() > first);
  // Still pending, which proves that the second page did not wait for the pictures of the first.
  expect(isComplete).toBe(false);
});

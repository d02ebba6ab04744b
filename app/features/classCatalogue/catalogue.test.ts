import { openApp as openTestApp, sandboxForTests, signIn } from '../../../test/openApp';

const sandbox = sandboxForTests();

/** The app of the main account: bookmarks, a child of 14 months. */
async function openApp() {
  const store = openTestApp(sandbox);
  const app = {
    ...store,
    ...(require('./browse') as typeof import('./browse')),
    ...(require('./explore') as typeof import('./explore')),
    ...(require('./bookmarks') as typeof import('./bookmarks')),
    ...(require('./loadClasses') as typeof import('./loadClasses')),
    ...(require('./screens/classList/listPages') as typeof import('./screens/classList/listPages')),
  };
  store.connect();
  await signIn(sandbox, app, 'parent');
  const months = (count: number) => new Date(Date.now() - count * 30.5 * 86_400_000).toISOString().slice(0, 10);
  return { ...app, kid: { id: 101, dob: months(14.5), duedate: '' } };
}

it('opens the sections of the explore tab and asks again only for what has changed', async () => {
  const app = await openApp();
  await app.dispatch(app.browseClasses('en', app.kid as never));
  app.dispatch({ type: 'GET_KID', kid: app.kid });
  const { recommended } = await app.dispatch(app.fetchGenericClasses('recommended'));
  const { upcoming = [] } = await app.dispatch(app.fetchGenericClasses('upcoming'));
  expect(recommended?.['101']?.length).toBeGreaterThan(0);
  expect(upcoming[0]).toMatchObject({
    type: 'live',
    teacherName: expect.stringMatching(/\w+ \w+/),
    sessions: expect.any(Array),
  });

  await sandbox.requests();
  await app.dispatch(app.fetchGenericClasses('upcoming'));
  expect((await sandbox.requests()).filter((path) => path.includes('/classes'))).toEqual([]);

  const { id } = upcoming[0]!;
  await sandbox.control('change', { kind: 'classes', op: 'touch', id, lang: 'en', fields: { title: 'Another title' } });
  await app.dispatch(app.browseClasses('en', app.kid as never));
  const { upcoming: again } = await app.dispatch(app.fetchGenericClasses('upcoming'));
  expect(again?.find((row) => row.id === id)?.title).toBe('Another title');
});

it('learns that a class has moved, though the older list of a sibling still names its former date', async () => {
  const app = await openApp();
  const sibling = { ...app.kid, id: 102 };
  await app.dispatch(app.browseClasses('en', sibling as never));
  await app.dispatch(app.browseClasses('en', app.kid as never));
  app.dispatch({ type: 'GET_KID', kid: app.kid });
  const startsOf = async (id: number) => {
    const { upcoming = [] } = await app.dispatch(app.fetchGenericClasses('upcoming'));
    return upcoming.find((row) => row.id === id)?.schedules?.map((date) => date.utc_date_time);
  };
  const { upcoming = [], recommended = {} } = app.getState().learn.lmsObj;
  const { id } = upcoming.find((entry) => recommended[102]?.some((other) => other.id === entry.id))!;
  expect(await startsOf(id)).toBeDefined();
  const moved = new Date(Date.now() + 20 * 86_400_000).toISOString().slice(0, 19).replace('T', ' ');
  await sandbox.control('change', {
    kind: 'schedules',
    op: 'touch',
    id: id * 100 + 1,
    fields: { utc_date_time: moved },
  });
  await app.dispatch(app.browseClasses('en', app.kid as never));
  const [chosen] = await app.dispatch(app.customClassesByIds([id])); // the row above the others
  expect(chosen?.schedules?.map((date) => date.utc_date_time)).toContain(moved);
  expect(await startsOf(id)).toContain(moved);
});

it('asks for no class and no instructor twice, however many lists want them at the same time', async () => {
  const app = await openApp();
  await app.dispatch(app.browseClasses('en', app.kid as never));
  app.dispatch({ type: 'GET_KID', kid: app.kid });
  const lists = ['recentlyAdded', 'highRated', 'trending', 'popular', 'upcoming', 'ondemand', 'recommended'] as const;
  const parts = await Promise.all(lists.map((list) => app.dispatch(app.fetchGenericClasses(list))));
  for (const part of parts) expect(Object.values(part).flat()).not.toEqual([]);

  const log = await (await fetch(`${sandbox.url}/test/requests`)).json();
  for (const path of ['/classes', '/classes/teachers']) {
    const asked = log.filter((request: { path: string }) => request.path.endsWith(path));
    const ids = asked.flatMap((request: { query: { ids: string } }) => request.query.ids.split(','));
    expect(ids.length).toBeGreaterThan(10);
    expect(new Set(ids).size).toBe(ids.length);
    expect(asked.length).toBeLessThan(4);
  }
});

it('does not take a page for shorter when its classes cannot be had', async () => {
  const app = await openApp();
  const load = () => app.dispatch(app.fetchListPage({ path: 'classes/browse/ondemand', query: {}, byGroup: false }, 0));
  await sandbox.control('fail', { method: 'GET', path: 'classes', status: 503 });
  expect(await load()).toBeUndefined();
  expect((await load())?.rows.length).toBe(10);
});

it('shows what has come while other answers hang', async () => {
  const app = await openApp();
  await sandbox.control('fail', { method: 'GET', path: 'wl_custom_slider.json', delay: 3000 });
  await app.dispatch(app.browseClasses('en', app.kid as never));
  const custom = () => app.getState().learn.lmsObj.custom;
  expect(custom()).toBeNull();
  const { upcoming = [] } = await app.dispatch(app.fetchGenericClasses('upcoming'));
  expect(upcoming.length).toBeGreaterThan(0);
  while (!custom()) await new Promise((resolve) => setTimeout(resolve, 50));

  await sandbox.control('change', { kind: 'classes', op: 'touch', id: upcoming[0]!.id, lang: 'en' });
  await app.dispatch(app.browseClasses('en', app.kid as never));
  await sandbox.control('fail', { method: 'GET', path: 'classes', silent: true });
  const again = await app.dispatch(app.fetchGenericClasses('upcoming'));
  expect(again.upcoming?.map(({ id }) => id)).toEqual(upcoming.map(({ id }) => id));
});

it('keeps the catalogue of the child selected last, in whatever order the answers come', async () => {
  const app = await openApp();
  await sandbox.control('fail', { method: 'GET', path: 'classes/browse', delay: 1500 });
  const slow = app.dispatch(app.browseClasses('en', { id: 102, dob: '', duedate: '' } as never));
  await new Promise((resolve) => setTimeout(resolve, 300)); // requests sent at once may arrive in any order
  await app.dispatch(app.browseClasses('en', app.kid as never));
  await slow;
  expect(Object.keys(app.getState().learn.lmsObj.recommended ?? {})).toEqual(['101']);
});

it('tells all dates of the classes in progress, in their order', async () => {
  const app = await openApp();
  await app.dispatch(app.browseClasses('en', app.kid as never));
  const { enrolledClasses = [] } = await app.dispatch(app.fetchEnrolledClasses());
  const dates = enrolledClasses.flatMap((row) => (row.dates ? [row.dates.map((date) => date.utc_date_time)] : []));
  expect(Math.max(...dates.map(({ length }) => length))).toBeGreaterThan(1);
  for (const course of dates) expect(course).toEqual([...course].sort());
});

it('does not let a list that left the server before a bookmark take it back', async () => {
  const app = await openApp();
  await app.dispatch(app.getClassesBookmarks());
  await sandbox.control('fail', { method: 'GET', path: 'classes/bookmark', delay: 400 });
  const refresh = app.dispatch(app.getClassesBookmarks());
  app.dispatch(app.localClassBookmarkUpdate(1, 14));
  await app.dispatch(app.classBookmarkUpdate({ class_id: 14, favorite: 1 }));
  await refresh;
  expect(app.getState().learn.classesBookmarks[0]).toMatchObject({ class_id: 14 });
  await app.dispatch(app.getClassesBookmarks());
  expect(app.getState().learn.classesBookmarks[0]).toMatchObject({ class_id: 14, cdate: expect.any(String) });
});

it('lists bookmarked classes that are no longer public, but no such classes chosen by hand', async () => {
  const app = await openApp();
  const ids = (rows: { id: number }[]) => rows.map(({ id }) => id);
  expect(ids(await app.dispatch(app.getBookmarkClasses([{ class_id: 91 }, { class_id: 13 }])))).toEqual([91, 13]);
  expect(ids(await app.dispatch(app.customClassesByIds([91, 13])))).toEqual([13]);
});

import { type Altered, openApp as openTestApp, sandboxForTests, signIn } from '../../../test/openApp';
import type { Language } from '../../config/strings';
import type { AppDispatch, RootState } from '../../core/store/types';

const { syncLists } = require('../../shell/syncLists') as typeof import('../../shell/syncLists');
/** Every content kind of the app. */
const PATHS = syncLists().kinds.map(({ path }) => path);

const altered: Altered = {};
const open: { dispatch: AppDispatch }[] = [];
beforeEach(() => {
  for (const path of Object.keys(altered)) delete altered[path];
  for (const app of open.splice(0)) app.dispatch({ type: 'CONNECTION_CHANGED', isConnected: false }); // it tries no more
});
const sandbox = sandboxForTests(altered);

type App = ReturnType<typeof openApp>;

function openApp() {
  const store = openTestApp(sandbox, altered);
  const app = {
    ...store,
    Database: require('../database').Database as typeof import('../database').Database,
    ...(require('./sync') as typeof import('./sync')),
    ...(require('../../features/program/contentKinds') as typeof import('../../features/program/contentKinds')),
    language: (language: Language) => store.dispatch({ type: 'UPDATE_LANGUAGE', language }),
  };
  store.connect();
  open.push(app);
  return app;
}

const idsOf = (records: { id: number }[]) => records.map(({ id }) => id).sort((a, b) => a - b);

/** Everything that the app holds of each content kind, by ids. */
async function heldBy({ getState, Database }: App) {
  const state = getState();
  return {
    tags: idsOf(state.category.tags),
    exercises: idsOf(state.exercises.exercises),
    milestones: idsOf(state.milestones.milestones.flatMap((month) => month.data.flatMap(({ data }) => data))),
    materials: idsOf(state.materials.materials),
    affiliates: idsOf(state.affiliates.affiliates),
    tips: (await Database.getTipId('')).sort((a, b) => a - b),
    articles: [...state.category.articleIds_en, ...state.category.articleIds_es].sort((a, b) => a - b),
    'classes/tags': idsOf(state.learn.topicTags),
    feedvideos: idsOf(state.feedVideos.feedVideos),
  };
}

/** Everything that the app holds, but for what differs from one installation and minute to the next. */
async function textsOf({ getState, Database }: App) {
  const { device: _, ...state } = getState();
  const [article] = await Database.getArticleByIds([803]);
  const [tip] = await Database.getTipsByIds([205]);
  const texts = JSON.stringify([state, article?.title, tip?.name]);
  return JSON.parse(texts.replace(/\d{4}-\d\d-\d\d \d\d:\d\d:\d\d|\b\d{13}\b/g, '0'));
}

async function until(done: () => boolean | Promise<boolean>) {
  while (!(await done())) await new Promise((resolve) => setTimeout(resolve, 20));
}

/** What an installation made now would hold. */
async function serversList(lang: 'en' | 'es' = 'en') {
  const app = openApp();
  app.language(lang);
  await app.dispatch(app.syncNow());
  return heldBy(app);
}

it('holds the whole list of each kind after the first sync, and then asks for nothing', async () => {
  const app = openApp();
  await app.dispatch(app.syncNow());
  const held = await heldBy(app);
  expect(Object.keys(held).sort()).toEqual([...PATHS].sort()); // a new kind stands in `heldBy`, too
  expect(Object.entries(held).filter(([, ids]) => ids.length < 4)).toEqual([]);
  expect(app.getState().sync).toMatchObject({ syncCompleted: true, syncFailed: false });
  const picture = async () => (await app.Database.getArticleByIds(held.articles.slice(0, 1)))[0]?.image ?? '';
  await until(async () => (await picture()) !== '');
  expect(await picture()).toMatch(/^iVBOR/); // a PNG

  await until(() => app.actions.includes('DEVICE_REGISTER_SUCCESS'));
  await sandbox.requests();
  app.dispatch(app.sync());
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect((await sandbox.requests()).filter((path) => !path.startsWith('/media'))).toEqual([]);
});

it('writes and dispatches nothing but its own time when nothing has changed on the server', async () => {
  const app = openApp();
  await app.dispatch(app.syncNow());
  await until(() => app.actions.includes('DEVICE_REGISTER_SUCCESS'));
  const before = app.getState();
  app.actions.length = 0;
  await app.dispatch(app.syncNow());
  const changed = Object.entries(app.getState()).filter(([name, slice]) => slice !== before[name as keyof RootState]);
  expect(changed.map(([name]) => name)).toEqual(['sync']);
});

/**
 * How the server knows the records of a path, one of them that can be looked up, and the field of its text. Others are known
 * by their path and have a name.
 */
const RECORDS: Record<string, [kind: string, id?: number, field?: string]> = {
  exercises: ['activities', 91, 'title'],
  milestones: ['milestones', undefined, 'title'],
  affiliates: ['products', undefined, 'name_en'],
  tips: ['tips', 205],
  articles: ['articles', 803, 'title'],
  tags: ['articleTags'],
  'classes/tags': ['topicTags', undefined, 'category_name_en'],
  feedvideos: ['feedVideos'],
};

it.each(PATHS)('follows %s that are added, changed and withdrawn', async (held) => {
  const [kind, id, field = 'name'] = RECORDS[held] ?? [held];
  const app = openApp();
  await app.dispatch(app.syncNow());
  const before = (await heldBy(app))[held as keyof Awaited<ReturnType<typeof heldBy>>];

  const text = 'Changed on the server';
  const changed = id ?? before[1];
  await sandbox.control('change', { kind, op: 'touch', id: changed, lang: 'en', fields: { [field]: text } });
  await sandbox.control('change', { kind, op: 'add', lang: 'en' });
  await app.dispatch(app.syncNow());
  const withAdded = await heldBy(app);
  expect(withAdded).toEqual(await serversList());
  expect(withAdded[held as keyof typeof withAdded]).toHaveLength(before.length + 1);
  const stored = [app.getState(), await app.Database.getArticleByIds([803]), await app.Database.getTipsByIds([205])];
  expect(JSON.stringify(stored)).toContain(text);

  await sandbox.control('change', { kind, op: 'withdraw', id: changed });
  await sandbox.control('change', { kind, op: 'withdraw', id: before[0] });
  await app.dispatch(app.syncNow());
  const left = await heldBy(app);
  expect(left).toEqual(await serversList());
  expect(left[held as keyof typeof left]).not.toContain(changed);
});

it('holds nothing of the old language after a change', async () => {
  const app = openApp();
  await app.dispatch(app.syncNow());
  app.language('es');
  app.dispatch(app.forgetContent());
  await app.dispatch(app.syncNow());
  const fresh = openApp();
  fresh.language('es');
  await fresh.dispatch(fresh.syncNow());
  expect(await textsOf(app)).toEqual(await textsOf(fresh));
});

it('keeps all content for the next family that signs in', async () => {
  const app = openApp();
  await app.dispatch(app.syncNow());
  const before = await heldBy(app);
  app.dispatch({ type: 'LOGOUT_SUCCESS' });
  expect(await heldBy(app)).toEqual(before);
});

describe('on a bad day', () => {
  it.each(PATHS)('stores the others when the request for %s fails, and goes on with it by itself', async (path) => {
    const app = openApp();
    await sandbox.requests();
    await sandbox.control('fail', { method: 'GET', path, status: 500, times: 1 });
    await app.dispatch(app.syncNow());
    const missing = Object.values(await heldBy(app)).filter((ids) => ids.length === 0);
    expect(missing.length).toBeLessThan(2); // on a busy machine it may have come meanwhile
    await until(() => app.getState().sync.syncCompleted);
    expect(app.actions.filter((type) => type === 'SYNC_FAILED' || type === 'SYNC_COMPLETED')).toEqual([
      'SYNC_FAILED',
      'SYNC_COMPLETED',
    ]);
    const asked = await sandbox.requests();
    const times = PATHS.map((kind) => asked.filter((it) => it === `/v4.8/${kind}`).length);
    expect(times).toEqual(PATHS.map((kind) => (kind === path ? 2 : 1)));
    expect(await heldBy(app)).toEqual(await serversList());
  });

  it.each(PATHS.filter((path) => path !== 'tags'))(
    'loses nothing to half a list of %s, and puts it right with the next sync',
    async (path) => {
      const app = openApp();
      await app.dispatch(app.syncNow());
      const before = await heldBy(app);
      app.language('es');
      app.language('en');
      const half = (body: Record<string, unknown>) => ({ ...body, data: (body.data as unknown[]).slice(0, 3) });
      altered[path] = half;
      await app.dispatch(app.fullSync());
      expect(await heldBy(app)).toEqual(before);

      const fresh = openApp();
      await fresh.dispatch(fresh.syncNow());
      delete altered[path];
      await fresh.dispatch(fresh.syncNow());
      expect(await heldBy(fresh)).toEqual(before);
    },
  );

  it('takes the whole list when records were withdrawn and the answer holds only a few', async () => {
    const app = openApp();
    await app.dispatch(app.syncNow());
    const [first] = (await heldBy(app)).materials;
    await sandbox.control('change', { kind: 'materials', op: 'withdraw', id: first });
    let answers = 0;
    altered.materials = (body) => {
      answers += 1;
      return answers === 1 ? { ...body, data: [] } : body;
    };
    await app.dispatch(app.syncNow());
    expect(await heldBy(app)).toEqual(await serversList());
    expect(app.getState().sync.syncCompleted).toBe(true);
  });

  it('drops answers in a language that is no longer the current one', async () => {
    const app = openApp();
    await app.dispatch(app.syncNow());
    const before = app.getState().exercises;
    const late = app.dispatch(app.fullSync());
    app.language('es');
    await late;
    expect(app.getState().exercises).toBe(before);
    expect(app.getState().sync.syncFailed).toBe(true);
  });

  it('goes on with the account flow offline, and syncs once the connection is back', async () => {
    const app = openApp();
    await sandbox.control('offline', { on: true });
    const goOn = jest.fn(() => () => undefined);
    await app.dispatch(app.syncNow(goOn));
    expect(goOn.mock.calls).toEqual([[false]]);
    expect(app.getState().network.isConnected).toBe(false);
    await sandbox.control('offline', { on: false });
    app.dispatch({ type: 'CONNECTION_CHANGED', isConnected: true });
    await until(() => app.getState().sync.syncCompleted);
    expect(app.getState().exercises.exercises.length).toBeGreaterThan(0);
  });

  it('asks for all articles again when their table has been lost', async () => {
    const app = openApp();
    await app.dispatch(app.syncNow());
    await app.Database.clearDatabase();
    await app.dispatch(app.syncNow());
    expect(await app.Database.getArticlesCount()).toBe(app.getState().category.articlesSyncCount);
  });

  it('keeps a reload due until it has worked', async () => {
    const app = openApp();
    app.dispatch({ type: 'SYNC_EXERCISE', payload: true });
    await sandbox.control('fail', { method: 'GET', path: 'exercises', status: 500 });
    await app.dispatch(app.syncExerciseNow());
    expect(app.getState().exercises.shouldSync).toBe(true);
    await app.dispatch(app.syncExerciseNow());
    expect(app.getState().exercises.shouldSync).toBe(false);
  });
});

it('asks once, and stores once, what several ask for at the same time', async () => {
  const app = openApp();
  await sandbox.requests();
  await Promise.all([app.dispatch(app.syncNow()), app.dispatch(app.syncExerciseNow()), app.dispatch(app.syncNow())]);
  expect((await sandbox.requests()).filter((path) => path.endsWith('exercises'))).toHaveLength(1);
  expect(app.actions.filter((type) => type === 'FETCH_EXERCISES_SUCCESS')).toHaveLength(1);
});

it('counts views and likes once when several ask at the same time', async () => {
  const app = openApp();
  const { _12HoursSync } = require('./counters') as typeof import('./counters');
  await signIn(sandbox, app, 'parent');
  await sandbox.requests();
  await Promise.all([app.dispatch(_12HoursSync()), app.dispatch(_12HoursSync('forceSync'))]);
  expect((await sandbox.requests()).filter((path) => path.endsWith('exercises/analytics'))).toHaveLength(1);
  expect(app.actions.filter((type) => type === '12_HOURS_SYNC_COMPLETED')).toHaveLength(1);
  await app.dispatch(_12HoursSync('forceSync'));
  expect(await sandbox.requests()).toContain('/v4.8/exercises/analytics');
});

import { applyMiddleware, legacy_createStore as createStore, type Store } from 'redux';
import { thunk } from 'redux-thunk';
import { installNodeNetwork } from '../../../test/network';
import { startSandbox, type TestSandbox } from '../../../test/sandbox';
import type { AppDispatch, RootState } from '../../core/store/types';

jest.setTimeout(30_000);

let sandbox: TestSandbox;
/** What an answer of a path is changed to on its way. */
let altered: Record<string, (body: Record<string, unknown>) => object> = {};

/** Loading the app's modules puts React Native's own network in place. */
function connect() {
  installNodeNetwork();
  const send = globalThis.fetch;
  globalThis.fetch = async (address, options) => {
    const response = await send(address, options);
    const path = /v4\.8\/([^?]*)/.exec(String(address))?.[1] ?? '';
    const change = altered[path];
    return change ? Response.json(change(await response.json()), { status: response.status }) : response;
  };
}

beforeAll(async () => {
  connect();
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());
beforeEach(async () => {
  altered = {};
  await sandbox.control('reset');
});

type App = Awaited<ReturnType<typeof openApp>>;

/** A fresh installation. */
async function openApp() {
  jest.resetModules();
  const settings = { ...jest.requireActual('../../config/settings'), BASE_URL: `${sandbox.url}/v4.8`, APP_URL: `${sandbox.url}/media/` };
  jest.doMock('../../config/settings', () => settings);
  const { rootReducer } = require('../../core/shell/rootReducer');
  const actions: string[] = [];
  const note = () => (next: (action: unknown) => unknown) => (action: { type: string }) => {
    actions.push(action.type);
    return next(action);
  };
  const store = createStore(rootReducer, applyMiddleware(thunk, note)) as unknown as Store<RootState> & {
    dispatch: AppDispatch;
  };
  const app = {
    ...store,
    actions,
    Database: require('../database').Database as typeof import('../database').Database,
    ...(require('./sync') as typeof import('./sync')),
    ...(require('./kinds') as typeof import('./kinds')),
    language: (lang: 'en' | 'es') => store.dispatch({ type: 'UPDATE_LANGUAGE', language: lang } as never),
  };
  connect();
  return app;
}

const idsOf = (records: { id: number }[]) => records.map(({ id }) => id).sort((a, b) => a - b);

/** Everything that the app holds, by ids. */
async function heldBy({ getState, Database }: App) {
  const state = getState();
  return {
    exercises: idsOf(state.exercises.exercises),
    milestones: idsOf(state.milestones.milestones.flatMap((month) => month.data.flatMap(({ data }) => data))),
    materials: idsOf(state.materials.materials),
    affiliates: idsOf(state.affiliates.affiliates),
    tips: (await Database.getTipId('')).sort((a, b) => a - b),
    articles: [...state.category.articleIds_en, ...state.category.articleIds_es].sort((a, b) => a - b),
    topicTags: idsOf(state.learn.topicTags),
    feedVideos: idsOf(state.feedVideos.feedVideos),
  };
}

/** What an installation made now would hold. */
async function serversList(lang: 'en' | 'es' = 'en') {
  const app = await openApp();
  app.language(lang);
  await app.dispatch(app.syncNow());
  return heldBy(app);
}

it('holds the whole list of each kind after the first sync, and then asks for nothing', async () => {
  const app = await openApp();
  await app.dispatch(app.syncNow());
  const held = await heldBy(app);
  expect(Object.values(held).map((ids) => ids.length > 3)).toEqual(Array(8).fill(true));
  expect(app.getState().sync).toMatchObject({ syncCompleted: true, syncFailed: false });
  const [article] = await app.Database.getArticleByIds(held.articles.slice(0, 1));
  expect(article?.image).toMatch(/^iVBOR/); // a PNG

  await sandbox.requests();
  app.dispatch(app.sync());
  expect(await sandbox.requests()).toEqual([]);
});

it('changes nothing in the store when nothing has changed on the server', async () => {
  const app = await openApp();
  await app.dispatch(app.syncNow());
  const before = app.getState();
  app.actions.length = 0;
  await app.dispatch(app.syncNow());
  const { sync, device, ...after } = app.getState();
  expect(after).toEqual(expect.objectContaining({}));
  for (const [name, slice] of Object.entries(after)) expect([name, slice === before[name as keyof RootState]]).toEqual([name, true]);
});

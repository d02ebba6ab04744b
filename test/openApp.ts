import { applyMiddleware, legacy_createStore as createStore, type Middleware, type Store } from 'redux';
import { thunk } from 'redux-thunk';
import type { Session } from '../app/core/store/session';
import type { AppDispatch, RootState } from '../app/core/store/types';
import { installNodeNetwork } from './network';
import { startSandbox, type TestSandbox } from './sandbox';

type Body = Record<string, unknown>;

/** What the answers of a path of the API are changed to on their way. */
export type Altered = Record<string, (body: Body) => object>;

/** Loading the app's modules puts React Native's own network in place, which reaches nothing here. */
export function connect(altered: Altered) {
  installNodeNetwork();
  const send = globalThis.fetch;
  globalThis.fetch = async (address: RequestInfo | URL, options?: RequestInit) => {
    const response = await send(address, options);
    const change = altered[/v4\.8\/([^?]*)/.exec(String(address))?.[1] ?? ''];
    return change ? Response.json(change((await response.json()) as Body), { status: response.status }) : response;
  };
}

/** A server for the tests of a file; each of them finds it as new. */
export function sandboxForTests(altered: Altered = {}): TestSandbox {
  const sandbox = {} as TestSandbox;
  beforeAll(async () => {
    connect(altered);
    Object.assign(sandbox, await startSandbox());
  });
  afterAll(() => sandbox.close());
  beforeEach(() => sandbox.control('reset'));
  return sandbox;
}

/** A fresh installation without screens, which speaks to the sandbox. Its modules are loaded with `load`. */
export function openApp(sandbox: TestSandbox, altered: Altered = {}) {
  jest.resetModules();
  const addresses = {
    BASE_URL: `${sandbox.url}/v4.8`,
    APP_URL: `${sandbox.url}/media/`,
    OUTSIDE_URL: `${sandbox.url}/outside`,
    ANALYTICS_URL: `${sandbox.url}/outside/analytics`,
  };
  jest.doMock('../app/config/settings', () => ({ ...jest.requireActual('../app/config/settings'), ...addresses }));

  const { rootReducer } = require('../app/shell/rootReducer');
  const { networkLayer } = require('../app/data/outbox/networkLayer');
  const { queuedRequests } = require('../app/shell/queuedRequests');
  const { provideSession } = require('../app/data/http') as typeof import('../app/data/http');
  const { sessionOf } = require('../app/core/store/session') as typeof import('../app/core/store/session');
  require('../app/data/sync/lists').provideSyncLists(require('../app/shell/syncLists').syncLists);
  const actions: string[] = [];
  const note: Middleware = () => (next) => (action) => {
    actions.push((action as { type: string }).type);
    return next(action);
  };
  const store = createStore(rootReducer, applyMiddleware(networkLayer(queuedRequests), thunk, note));
  provideSession(() => sessionOf(store.getState() as RootState));
  return {
    ...(store as unknown as Store<RootState> & { dispatch: AppDispatch }),
    /** The types of all actions so far. */
    actions,
    /** To be called once all modules are loaded. */
    connect: () => connect(altered),
  };
}

/** Signs in as one of the sandbox's accounts, without what the app loads after a sign-in. */
export async function signIn(sandbox: TestSandbox, { dispatch }: { dispatch: AppDispatch }, account: string) {
  const { token } = (await (await fetch(`${sandbox.url}/v4.8/token`)).json()) as { token: string };
  const answer = await fetch(`${sandbox.url}/v4.8/login`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
    body: JSON.stringify({
      email: `${account}@example.test`,
      password: 'test1234',
      uuid: 'x',
      lang: 'en',
      auth0_verified: 0,
    }),
  });
  const { userId, ...session } = (await answer.json()) as Session;
  dispatch({ type: 'LOGIN_SUCCESS', payload: { ...session, userId: Number(userId) } });
}

/** Only for what never comes: a busy machine is no fault. */
const PATIENCE = 60_000;

/** Waits for what happens behind a step that has already settled. */
export async function until(holds: () => boolean) {
  for (const end = Date.now() + PATIENCE; !holds(); ) {
    if (Date.now() > end) throw new Error(`Waited in vain until ${holds}`);
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
}

import { AT_WORK } from '../app/config/constants';
import type { AppDispatch, RootState } from '../app/core/store/types';
import { ask } from './fastClock';
import { installNodeNetwork } from './network';
import { signIn, until } from './openApp';
import type { TestSandbox } from './sandbox';

/** Milliseconds as the apps count them. */
export const pass = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

const BROKEN = new TypeError('Network request failed');
const BUSY = { errors: [{ code: 503, userMessage: '', internalMessage: 'busy' }] };
const never = () => new Promise<never>(() => undefined);

export const SLOW = 6000;
const REFRESH_INTERVAL = 30_000;
/** Nobody closes an app sooner after a tap. */
const HAND = 500;

type Send = () => Promise<Response>;

/** What becomes of a request that changes something. */
const WEATHER = {
  fine: (send: Send) => send(),
  busy: async () => Response.json(BUSY, { status: 503 }),
  /** The server has done its part, but the connection breaks before its answer. */
  lost: (send: Send) => send().then(() => Promise.reject(BROKEN)),
  /** The connection breaks, and the server is still at work. */
  broken: (send: Send) => {
    pass(SLOW).then(send);
    return Promise.reject(BROKEN);
  },
  /** The server takes its time, whether or not somebody still waits for it. */
  slow: (send: Send) => pass(SLOW).then(send),
  /** It never arrives, and nothing tells so. */
  gone: never,
  /** It arrives, and nothing tells so. */
  unheard: (send: Send) => send().then(never),
  /** Reads get no further than changes. */
  offline: () => Promise.reject(BROKEN),
};

export type Weather = keyof typeof WEATHER;

/** The phones whose apps are open, by the host under which they speak to the server. */
const lines = new Map<string, Phone>();
let opened = 0;

/** The server's clock goes with the apps', which may be the faster one: what is some seconds old for it is so for them. */
let told = Date.now();
let moved = Promise.resolve();
function moveClock({ control }: TestSandbox) {
  const ms = Date.now() - told;
  told += ms;
  if (ms > 0) moved = moved.then(() => control('advance', { ms }));
  return moved;
}

const isChange = (path: string, { method = 'GET' }: RequestInit) => method !== 'GET' && path.startsWith('/v4.8/');

/** Every phone has a line of its own to the one server. */
function connectLines(sandbox: TestSandbox) {
  installNodeNetwork();
  const toServer = globalThis.fetch;
  const send: typeof fetch = (address, options) => ask(toServer(address, options));
  const sendFromPhone = (path: string, options: RequestInit) =>
    ask(moveClock(sandbox).then(() => toServer(`${sandbox.url}${path}`, options)));
  globalThis.fetch = (address: RequestInfo | URL, { signal, ...options }: RequestInit = {}) => {
    const { host, pathname, search } = new URL(String(address));
    const path = `${pathname}${search}`;
    const answer = host.startsWith('phone-')
      ? (lines.get(host)?.carry(() => sendFromPhone(path, options), isChange(path, options)) ?? never())
      : send(address, options);
    // who no longer waits for the answer does not stop the server
    const given = new Promise<Response>((_, reject) => signal?.addEventListener('abort', () => reject(BROKEN)));
    return Promise.race([answer, given]);
  };
}

/** A phone with the real app but for its screens. It can be closed at any moment and opened again with what it had saved. */
export class Phone {
  weather: Weather = 'fine';
  /** So many changes still get through before the weather turns. */
  calm = 0;
  private isCaught = false;
  private host = '';
  private storage: Record<string, string> = {};
  private vault: unknown;
  private modules!: ReturnType<typeof loadApp>;

  constructor(readonly sandbox: TestSandbox) {}

  getState = () => this.modules.store.getState() as RootState;
  dispatch = ((action: never) => this.modules.store.dispatch(action)) as unknown as AppDispatch;
  get app() {
    return this.modules.app;
  }

  async open() {
    opened += 1;
    this.host = `phone-${opened}`;
    lines.set(this.host, this);
    this.modules = loadApp(`http://${this.host}`);
    connectLines(this.sandbox);
    const { KeyValue, tokenVault, persistor, watchConnectivity } = this.modules;
    await KeyValue.setMany(this.storage);
    if (this.vault) await tokenVault?.save(this.vault as never);
    await persistor.load();
    watchConnectivity();
    this.keepFresh();
  }

  /** As the app does while it is open. */
  private async keepFresh() {
    const { host } = this;
    await pass(REFRESH_INTERVAL);
    if (lines.get(host) !== this) return;
    if (this.getState().login.payload) await this.refresh();
    this.keepFresh();
  }

  /** Whatever it is doing. What has left it arrives all the same. */
  async close() {
    await pass(HAND);
    const { KeyValue, tokenVault } = this.modules;
    lines.delete(this.host);
    this.storage = await KeyValue.getAll('');
    this.vault = await tokenVault?.load();
  }

  async restart() {
    await this.close();
    await this.open();
  }

  async signIn(account: string) {
    await signIn(this.sandbox, this, account);
    await this.refresh();
    await this.dispatch(this.app.getBookMarkedArticles());
  }

  refresh = async () => {
    const { family, user } = this.modules.syncLists();
    await Promise.all([...family, ...user].map((step) => this.dispatch(step('en'))));
  };

  private sent = () => until(() => this.getState().network.actionQueue.length === 0);

  /** Until all that was entered has arrived, and no older request can come late and undo it. */
  async settled() {
    await this.sent();
    if (this.getState().network.sent.every(({ isOver }) => isOver)) return;
    await pass(AT_WORK);
    await this.refresh();
    await this.sent();
  }

  /** The app has noticed whether it is connected. */
  knows = (isConnected: boolean) => until(() => this.getState().network.isConnected === isConnected);

  /** A change has met the weather. */
  caught = () => until(() => this.isCaught);

  /** A request of this phone's app goes through its line. */
  carry(send: Send, changes: boolean): Promise<Response> {
    const { host, weather } = this;
    const isCalm = changes && this.calm > 0;
    if (isCalm) this.calm -= 1;
    else if (changes) this.isCaught = true;
    const isSpared = isCalm || (!changes && weather !== 'offline');
    const answer = WEATHER[isSpared ? 'fine' : weather](send);
    return answer.finally(() => (lines.has(host) ? undefined : never()));
  }
}

function loadApp(url: string) {
  jest.resetModules();
  jest.doMock('../app/platform/push', () => ({ push: { deviceToken: async () => '' } }));
  jest.doMock('../app/config/settings', () => ({
    ...jest.requireActual('../app/config/settings'),
    BASE_URL: `${url}/v4.8`,
    APP_URL: `${url}/media/`,
    OUTSIDE_URL: `${url}/outside`,
    ANALYTICS_URL: `${url}/outside/analytics`,
    PROBE_URL: `${url}/outside/ping`,
  }));
  return {
    ...(require('../app/shell/store') as typeof import('../app/shell/store')),
    ...(require('../app/shell/syncLists') as typeof import('../app/shell/syncLists')),
    ...(require('../app/shell/connectivityWatcher') as typeof import('../app/shell/connectivityWatcher')),
    ...(require('../app/platform/keyValue') as typeof import('../app/platform/keyValue')),
    ...(require('../app/platform/tokenVault') as typeof import('../app/platform/tokenVault')),
    app: {
      ...(require('../app/features/accounts/editUser') as typeof import('../app/features/accounts/editUser')),
      ...(require('../app/features/activities/recordOutcome') as typeof import('../app/features/activities/recordOutcome')),
      ...(require('../app/features/attendedClasses/chat/chats') as typeof import('../app/features/attendedClasses/chat/chats')),
      ...(require('../app/features/children/addChildActions') as typeof import('../app/features/children/addChildActions')),
      ...(require('../app/features/children/addChildKeys') as typeof import('../app/features/children/addChildKeys')),
      ...(require('../app/features/children/kidsActions') as typeof import('../app/features/children/kidsActions')),
      ...(require('../app/features/classCatalogue/bookmarks') as typeof import('../app/features/classCatalogue/bookmarks')),
      ...(require('../app/features/classEnrolment/enrol') as typeof import('../app/features/classEnrolment/enrol')),
      ...(require('../app/features/classEnrolment/rescheduling/moveEnrolment') as typeof import('../app/features/classEnrolment/rescheduling/moveEnrolment')),
      ...(require('../app/features/feed/articleActions') as typeof import('../app/features/feed/articleActions')),
      ...(require('../app/features/feed/feedVideoActions') as typeof import('../app/features/feed/feedVideoActions')),
      ...(require('../app/features/feed/polls') as typeof import('../app/features/feed/polls')),
      ...(require('../app/features/feed/tips') as typeof import('../app/features/feed/tips')),
      ...(require('../app/features/milestones/growth/entryActions') as typeof import('../app/features/milestones/growth/entryActions')),
      ...(require('../app/features/milestones/marks') as typeof import('../app/features/milestones/marks')),
      ...(require('../app/features/program/materialsActions') as typeof import('../app/features/program/materialsActions')),
      ...(require('../app/features/sharing/invitationsActions') as typeof import('../app/features/sharing/invitationsActions')),
      ...(require('../app/features/sharing/reminderRules') as typeof import('../app/features/sharing/reminderRules')),
      ...(require('../app/features/sharing/reminderSaving') as typeof import('../app/features/sharing/reminderSaving')),
      ...(require('../app/features/sharing/sharedUsersActions') as typeof import('../app/features/sharing/sharedUsersActions')),
    },
  };
}

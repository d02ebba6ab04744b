/*
 * Plays a user's entries through the outbox against a simulated server, then compares what that
 * server ends up holding with what was entered. The server's lists keep dated snapshots, so a read
 * may return an older state, and a request's arrival is decided apart from what the app hears of
 * it. One seed drives both the acts and the weather of a run, on fake timers. The state of the
 * current run is shared in module variables, which must be set anew before an app opens.
 */
import { seeded } from '../../../e2e/storm/random';
import { outboxStore, signIn, signOut } from '../../../test/outboxStore';
import { ANSWER_AGE } from '../../config/constants';
import { showAlert } from '../../platform/alert';
import type { Reply } from '../http';
import { provideConnectionCheck } from './connection';
import { connectionChanged } from './network';
import { queuedRequest, unawaited } from './queuedRequest';
import { readWithChanges, type Source } from './sources';

jest.mock('../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.useFakeTimers();

// Whoever changes the outbox runs more of them: RUNS=5000 npx jest weather
const RUNS = Number(process.env.RUNS ?? 2000);

const ok: Reply = { ok: true, status: 200, data: {} };
const timeout: Reply = { ok: false, why: 'timeout' };
const cutOff: Reply<never> = { ok: false, why: 'no-network' };

let random = seeded(1);
let isStormy = true;
let isConnected = true;
/** The run of the app that is open; what an earlier one still does has no effect. */
let open: unknown;
let log: string[] = [];

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
const never = () => new Promise<never>(() => undefined);

/** What becomes of a request: when the server takes it, and what the app hears after how long. */
const FATES: (() => [taken: number | undefined, reply: Reply, after: number])[] = [
  () => [100, ok, 200],
  () => [100, ok, 200],
  () => [random.below(15_000), ok, 19_000],
  () => [100, timeout, 20_000],
  () => [random.below(25_000), timeout, 20_000],
  () => [undefined, timeout, 20_000],
  () => [undefined, cutOff, 200],
  () => [random.below(25_000), cutOff, 200],
  () => [random.below(25_000), { ok: false, why: 'server', status: 502 }, 5000],
  () => [undefined, { ok: false, why: 'server', status: 503 }, 200],
];

/**
 * Arrival and answer run on separate timers: taken after 22000 with a timeout after 20000, a
 * change lands two seconds after the app has given up on it. A scheduled arrival also outlives the
 * closing of the app, while a request begun by a closed app neither arrives nor gets an answer.
 */
async function send(run: unknown, what: string, take: () => void): Promise<Reply> {
  if (run !== open) return never();
  if (!isConnected) return cutOff;
  const [taken, reply, after] = isStormy ? random.oneOf(FATES)() : [100, ok, 200];
  log.push(`${what}: taken after ${taken}, answer after ${after}: ${JSON.stringify(reply)}`);
  if (taken !== undefined) setTimeout(take, taken);
  await pause(after);
  return reply;
}

/** A list of the server's, and how it is read: from a copy that may be some seconds old. */
function listOf<T>(name: string) {
  let states: { since: number; held: T[] }[] = [];
  const heldAt = (moment: number) => states.findLast(({ since }) => since <= moment)?.held ?? [];
  const list = {
    name,
    get held() {
      return heldAt(Date.now());
    },
    set held(held: T[]) {
      // An empty list wipes the snapshots, so no read can reach back into the previous run. Other
      // values are appended with the present time, which keeps the oldest first, as findLast
      // needs.
      states = held.length === 0 ? [] : [...states, { since: Date.now(), held }];
    },
    read:
      () =>
      async (_: unknown, getState: unknown): Promise<Reply<T[]>> => {
        if (getState !== open) return never();
        if (!isConnected || (isStormy && random.oneIn(5))) return cutOff;
        // The copy is picked before the pause, so it ages on its way: after 1500 ms even a copy of
        // this very moment is 1.5 seconds old. Calm weather still serves old copies.
        const data = heldAt(Date.now() - random.oneOf([0, random.below(ANSWER_AGE)]));
        await pause(isStormy ? random.below(2000) : 50);
        return { ok: true, status: 200, data };
      },
  };
  return list satisfies Source<T[]>;
}

interface Mark {
  id: string;
  value: number;
}
const marks = listOf<Mark>('marks');
const withMark = (held: Mark[], mark: Mark) =>
  held.some(({ id, value }) => id === mark.id && value === mark.value)
    ? held
    : [...held.filter(({ id }) => id !== mark.id), mark];

/** Two requests that change the same records. */
const marker = (name: 'deleteVitals' | 'addVitals') =>
  queuedRequest({
    name,
    key: ({ id }: Mark) => [id],
    each: false,
    awaited: name === 'addVitals' || undefined,
    source: marks,
    applyTo: withMark,
    // A mark that is not held yields a value of undefined, so its first entry counts as a change
    // of that field.
    fieldsOf: (held, change) => ({ value: held.find(({ id }) => id === change.id)?.value }),
    send: (change) => (_, getState) =>
      send(getState, `${change.id} = ${change.value}`, () => {
        // The list is read on arrival, not on sending, so a late older request can overwrite a
        // newer value.
        marks.held = withMark(marks.held, change);
      }),
    settle: (reply) => () => (reply.ok ? 'SUCCESS' : 'FAILED'),
    lost: () => 'lost',
  });
const mark = marker('deleteVitals');
const markOnScreen = marker('addVitals');

const words = listOf<string>('words');
const say = queuedRequest({
  name: 'addChat',
  key: () => ['chat'],
  each: true,
  source: words,
  applyTo: null,
  before: () => async (dispatch) => {
    const there = await dispatch(words.read());
    return there.ok ? there.data.length : there;
  },
  // Words equal to this one are shared out among the tries known to have arrived; only a surplus
  // proves this try. With before 2, one alike from 1 and yes, no, yes, yes held, the search starts
  // at index 1 and finds two: more than one, so it has arrived.
  findCreated: (held, { word }: { word: string }, { before, alike }) => {
    const since = held.slice(Math.min(...[before, ...alike].map(Number)));
    return since.filter((known) => known === word).length > alike.length ? {} : undefined;
  },
  send:
    ({ word }) =>
    (_, getState) =>
      send(getState, `"${word}"`, () => {
        words.held = [...words.held, word];
      }),
  settle: () => () => undefined,
  lost: () => 'lost',
});

const openApp = (saved?: object) => {
  const creators = { deleteVitals: () => mark, addVitals: () => markOnScreen, addChat: () => say };
  const app = outboxStore(creators, saved);
  open = app.getState;
  app.dispatch(connectionChanged(isConnected));
  const refresh = () => {
    if (open !== app.getState) return;
    app.dispatch(readWithChanges(marks));
    app.dispatch(readWithChanges(words));
    setTimeout(refresh, 30_000);
  };
  refresh();
  return app;
};

/** A family enters things in the worst of weathers; then it clears up. */
async function live(seed: number) {
  // Seed, weather and lists come before openApp, whose first refresh already draws from random and
  // reads both lists.
  random = seeded(seed);
  [isStormy, isConnected, log, marks.held, words.held] = [true, true, [], [], []];
  let app = openApp({ login: { payload: { userId: 1, token: `seed ${seed}` } } }); // it knows nothing of the last one
  const entered: Record<string, number> = {};
  const said: string[] = [];

  const acts = {
    enter() {
      const [id, value] = [random.oneOf(['a', 'b']), random.below(3)];
      entered[id] = value;
      app.dispatch(random.oneIn(2) ? mark({ id, value }) : unawaited(markOnScreen({ id, value })));
    },
    async 'enter on screen'() {
      const [id, value] = [random.oneOf(['a', 'b']), random.below(3)];
      const [{ dispatch }, run] = [app, open];
      entered[id] = value;
      const result = await dispatch(markOnScreen({ id, value }));
      // Tries again only while this value is still the one wanted and the same app is open;
      // otherwise an old value would follow a newer one.
      if (result === 'FAILED' && entered[id] === value && run === open)
        dispatch(unawaited(markOnScreen({ id, value })));
    },
    say() {
      const word = random.oneOf(['yes', 'no']);
      said.push(word);
      app.dispatch(say({ word }));
    },
    'lose or find the connection'() {
      isConnected = !isConnected;
      app.dispatch(connectionChanged(isConnected));
    },
    async 'close and open'(at: number) {
      const saved = app.getState();
      open = undefined;
      await jest.advanceTimersByTimeAsync(500);
      // The new token makes answers remembered in module variables of the sources count as
      // unknown, as after a real restart.
      app = openApp({ ...saved, login: { payload: { userId: 1, token: `opened ${seed} ${at}` } } });
    },
    async 'sign out and in'(at: number) {
      app.dispatch(signOut);
      await jest.advanceTimersByTimeAsync(random.below(3000));
      app.dispatch(signIn(1, `in ${seed} ${at}`));
    },
  };
  const names = Object.keys(acts) as (keyof typeof acts)[];
  for (let at = 1; at <= 12; at += 1) {
    const name = random.oneOf([...names, 'enter', 'enter', 'say'] as const);
    log.push(name);
    const done = acts[name](at);
    // This act ends only when its request is answered, which needs the clock to advance below;
    // awaiting it here would block the run.
    if (name !== 'enter on screen') await done;
    await jest.advanceTimersByTimeAsync(random.below(random.oneOf([10, 1000, 10_000, 40_000])));
  }

  [isStormy, isConnected] = [false, true];
  app.dispatch(connectionChanged(true));
  await jest.advanceTimersByTimeAsync(15 * 60_000);
  const held = Object.fromEntries(marks.held.map(({ id, value }) => [id, value]));
  const { actionQueue } = app.getState().network;
  // Words are sorted on both sides because only how often each one arrived matters, not the order.
  return [
    { held, said: [...words.held].sort(), actionQueue },
    { held: entered, said: said.sort(), actionQueue: [] },
  ];
}

it('lets what was entered last hold, and what counts count once, in any weather', async () => {
  provideConnectionCheck(async () => isConnected);
  for (let seed = 1; seed <= RUNS; seed += 1) {
    const [found, wanted] = await live(seed);
    // Drops the refresh loop and late arrivals, which would otherwise reach into the next seed's
    // lists.
    jest.clearAllTimers();
    // Seed and log stand on both sides, so they never decide the result but show up when it fails.
    expect({ ...found, seed, log }).toEqual({ ...wanted, seed, log });
  }
  expect(showAlert).not.toHaveBeenCalled();
}, 600_000);

import { outboxStore, signIn, signOut } from '../../../test/outboxStore';
import { ANSWER_AGE, AT_WORK } from '../../config/constants';
import { showAlert } from '../../platform/alert';
import type { Reply } from '../http';
import { provideConnectionCheck } from './connection';
import { connectionChanged, type QueuedName, queueDropped } from './network';
import { queuedRequest, unawaited } from './queuedRequest';
import { provideSaving } from './sendRequest';
import { readWithChanges, type Source, takeArrived } from './sources';

jest.mock('../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.useFakeTimers();

const DAY = 86_400_000;

const sent: string[] = [];
const settled: string[] = [];
let answer: (text: string) => Promise<Reply>;

const ok: Reply = { ok: true, status: 200, data: {} };
const cutOff: Reply = { ok: false, why: 'no-network' };
const timeout: Reply = { ok: false, why: 'timeout' };
const sessionEnded: Reply = { ok: false, why: 'signed-out', status: 401 };
const failed = (status: number): Reply => ({ ok: false, why: status < 500 ? 'refused' : 'server', status });

/** A request about the record that its text begins with: "a1" and "a2" follow each other. */
interface Text {
  text: string;
  kid?: number;
}

/** What the server holds: the texts that have arrived. */
let there: string[] = [];
let lookTakes = 0;
const source: Source<string[]> = {
  name: 'texts',
  read: () => async () => {
    sent.push('look');
    const data = there;
    if (lookTakes > 0) await new Promise((resolve) => setTimeout(resolve, lookTakes));
    return { ok: true, status: 200, data };
  },
};

const request = (name: QueuedName, more: object = {}) => {
  const create = queuedRequest<Text, unknown, string, string[]>({
    name,
    key: ({ text }) => [text.charAt(0)],
    each: false,
    kid: ({ kid }) => kid,
    source,
    applyTo: (texts, { text }) =>
      texts.includes(text) ? texts : [...texts.filter((other) => other.charAt(0) !== text.charAt(0)), text],
    fieldsOf: (texts, { text }) => ({ text: texts.find((other) => other.charAt(0) === text.charAt(0)) }),
    send:
      ({ text }) =>
      () => {
        sent.push(text);
        return answer(text);
      },
    settle:
      (reply, { text }) =>
      () => {
        settled.push(`${text}:${reply.ok}`);
        return reply.ok ? 'SUCCESS' : 'FAILED';
      },
    lost: ({ text }) => `lost ${text}`,
    ...more,
  });
  return Object.assign((text: string, kid?: number) => create({ text, kid }), { create });
};

const save = request('deleteVitals');
const saveOnScreen = request('addVitals', { awaited: true });
const chat = {
  each: true,
  before: () => async () => there.length,
  applyTo: null,
  fieldsOf: undefined,
  findCreated: (texts: string[], { text }: Text, { before }: { before: number }) =>
    texts.slice(before).includes(text) ? {} : undefined,
};
const say = request('addChat', chat);

const make = request('addReminders', {
  awaited: true,
  // "b9" takes the place of "a", "c9" that of "b"
  movedFrom: ({ text }: Text) => (text.endsWith('9') ? [String.fromCharCode(text.charCodeAt(0) - 1)] : undefined),
  findCreated: (texts: string[], { text }: Text) => (texts.includes(text) ? { id: texts.indexOf(text) } : undefined),
  onceCreated: ({ text }: Text, { id }: { id: number }) => ({ text: `${text} for ${id}` }),
});

function makeStore({ isConnected = true, saved }: { isConnected?: boolean; saved?: object } = {}) {
  const creators = {
    deleteVitals: () => save.create,
    addVitals: () => saveOnScreen.create,
    addChat: () => say.create,
    addReminders: () => make.create,
  };
  const { dispatch, getState } = outboxStore(creators, saved);
  if (!isConnected) dispatch(connectionChanged(false));
  const queue = () => getState().network.actionQueue;
  return {
    dispatch,
    getState,
    queue,
    waiting: () => queue().map(({ change }) => (change as Text).text),
    /** What the app does every 30 seconds. */
    async refresh(after = 0) {
      await later(after);
      const reading = dispatch(readWithChanges(source));
      await later(10_000);
      return reading;
    },
  };
}

const later = (ms = 1000) => jest.advanceTimersByTimeAsync(ms);
/** What was sent, without the looks between. */
const requests = () => sent.filter((what) => what !== 'look');
/** A screen waits for its request, also while the app looks whether one without an answer has arrived. */
async function wait<R>(result: Promise<R>): Promise<R> {
  await later(5000);
  sent.splice(0, sent.length, ...requests());
  return result;
}
const alerts = () => jest.mocked(showAlert).mock.calls.map(([, message]) => message);

beforeEach(async () => {
  there = [];
  lookTakes = 0;
  answer = async () => ok;
  await makeStore().refresh(); // what was there before is forgotten
  sent.length = 0;
  settled.length = 0;
  jest.mocked(showAlert).mockClear();
});
afterEach(() => jest.clearAllTimers());

it('keeps what is changed offline, the last of each record, and sends it one after the other', async () => {
  const { dispatch, queue } = makeStore({ isConnected: false });
  for (const text of ['a1', 'b1', 'a2']) expect(await dispatch(save(text))).toBe('QUEUED');
  for (const text of ['x', 'x']) dispatch(say(text));
  expect(sent).toEqual([]);

  let release: (reply: Reply) => void = () => undefined;
  answer = (text) => (text === 'b1' ? new Promise((resolve) => (release = resolve)) : Promise.resolve(ok));
  dispatch(connectionChanged(true));
  await later(5000);
  expect(sent).toEqual(['b1']);
  release(ok);
  await later(100);
  expect(sent).toEqual(['b1', 'a2']);
  await later(500);
  expect(sent).toEqual(['b1', 'a2', 'x', 'x']);
  expect(queue()).toEqual([]);
});

it('sends a change at once, unless one of the same record is still under way', async () => {
  const { dispatch, waiting } = makeStore();
  const release: (() => void)[] = [];
  answer = () => new Promise((resolve) => release.push(() => resolve(ok)));
  const results = ['a1', 'b1', 'a2', 'a3'].map((text) => dispatch(save(text)));
  expect(sent).toEqual(['a1', 'b1']);
  expect(waiting()).toEqual(['a1', 'b1', 'a3']); // saved before they are answered

  for (const step of [0, 1, 2]) {
    release[step]?.();
    await later(0);
  }
  expect(sent).toEqual(['a1', 'b1', 'a3']);
  expect(await Promise.all(results)).toEqual(['SUCCESS', 'SUCCESS', 'SUCCESS', 'SUCCESS']);
  expect(waiting()).toEqual([]);
});

it.each([
  ['503', failed(503)],
  ['408', failed(408)],
  ['429', failed(429)],
  ['no answer', timeout],
])('tries again after %s, with growing pauses, and lets others pass', async (_, trouble) => {
  const { dispatch, waiting } = makeStore();
  answer = async (text) => (text.startsWith('a') ? trouble : ok);
  expect(await dispatch(save('a1'))).toBe('QUEUED');
  expect(await dispatch(save('b1'))).toBe('SUCCESS');
  await later(25_000);
  expect(requests()).toEqual(['a1', 'b1', 'a1', 'a1', 'a1']); // after 2, 6 and 14 seconds

  // a new change of the record is a reason to try now, and takes the place of the old one
  expect(await dispatch(save('a2'))).toBe('QUEUED');
  expect(sent.at(-1)).toBe('a2');
  expect(waiting()).toEqual(['a2']);
  answer = async () => ok;
  await later(5000);
  expect(waiting()).toEqual([]);
  expect(settled).toEqual(['b1:true', 'a2:true']);
});

it('takes back what the server refuses, and tells it together', async () => {
  const { dispatch, waiting } = makeStore({ isConnected: false });
  for (const text of ['a', 'b', 'c']) dispatch(save(text, 12));
  answer = async (text) => (text === 'b' ? ok : failed(400));
  dispatch(connectionChanged(true));
  await later(3000);
  expect(settled).toEqual(['a:false', 'b:true', 'c:false']);
  expect(waiting()).toEqual([]);
  expect(alerts()).toEqual(['This could not be saved:\nMia: lost a\nMia: lost c']);
});

it('tells of what is lost until it has been read, also at the next start', async () => {
  const { dispatch, getState } = makeStore();
  answer = async () => failed(400);
  await dispatch(save('a', 12));
  const saved = JSON.parse(JSON.stringify(getState())); // closed before the alert

  const next = makeStore({ saved });
  await later(2000);
  expect(alerts()).toEqual(['This could not be saved:\nMia: lost a', 'This could not be saved:\nMia: lost a']);
  jest.mocked(showAlert).mock.lastCall?.[2]?.[0]?.onPress?.();
  makeStore({ saved: JSON.parse(JSON.stringify(next.getState())) });
  await later(2000);
  expect(alerts()).toHaveLength(2);
});

it('tells what one user has lost to nobody else', async () => {
  const { dispatch } = makeStore();
  answer = async () => failed(400);
  await dispatch(save('a'));
  dispatch(signOut);
  dispatch(signIn(2));
  await later(2000);
  expect(alerts()).toEqual([]);
  dispatch(signOut);
  dispatch(signIn(1));
  await later(2000);
  expect(alerts()).toEqual(['This could not be saved:\nlost a']);
});

it('gives up what has failed for days, tells it once, and nothing sooner', async () => {
  const { dispatch, waiting } = makeStore();
  answer = async () => failed(500);
  dispatch(save('a'));
  await later(2.9 * DAY);
  expect(waiting()).toEqual(['a']);
  expect(alerts()).toEqual([]);
  await later(0.2 * DAY);
  expect(waiting()).toEqual([]);
  expect(alerts()).toEqual(['This could not be saved:\nlost a']);
});

it('does not give up what has failed one evening and once more when the app is opened days later', async () => {
  const evening = makeStore();
  answer = async () => timeout;
  evening.dispatch(save('a'));
  await later(60 * 60_000);
  const saved = JSON.parse(JSON.stringify(evening.getState()));
  jest.clearAllTimers();
  jest.setSystemTime(Date.now() + 4 * DAY);
  const { dispatch, waiting } = makeStore({ saved });
  dispatch(connectionChanged(true));
  await later(1000);
  expect(waiting()).toEqual(['a']);
  answer = async () => ok;
  await later(10 * 60_000);
  expect(settled).toEqual(['a:true']);
  expect(alerts()).toEqual([]);
});

it.each([
  ['503', failed(503)],
  ['400', failed(400)],
  ['no answer', timeout],
  ['no connection', cutOff],
])('leaves %s to the screen that waits, which keeps what was typed', async (_, failure) => {
  const { dispatch, waiting } = makeStore();
  answer = async () => failure;
  expect(await wait(dispatch(saveOnScreen('a')))).toBe('FAILED');
  expect(waiting()).toEqual([]);
  await later(3000);
  expect(alerts()).toEqual([]);
});

it('keeps the request of a screen that is gone', async () => {
  const { dispatch, waiting } = makeStore();
  answer = async () => failed(503);
  expect(await dispatch(unawaited(saveOnScreen('a')))).toBe('QUEUED');
  expect(waiting()).toEqual(['a']);
});

describe('after a try without an answer', () => {
  /** The app is closed and opened again. */
  const reopen = ({ getState }: { getState: () => unknown }) => {
    const next = makeStore({ saved: JSON.parse(JSON.stringify(getState())) });
    next.dispatch(connectionChanged(true));
    return next;
  };

  it.each([
    ['has arrived', ['x'], ['x', 'look']],
    ['has not arrived, once the server is no longer at work on it', [], ['x', 'look', 'look', 'x']],
  ])('what counts is sent once more only where it %s', async (_, arrived, all) => {
    const { dispatch, waiting } = makeStore();
    answer = async () => timeout;
    dispatch(unawaited(say('x')));
    await later(100);
    there = arrived;
    answer = async () => ok;
    await later(AT_WORK + ANSWER_AGE + 5000);
    expect(sent).toEqual(all);
    expect(waiting()).toEqual([]);
  });

  it('waits for the server also when the clock has been set right meanwhile', async () => {
    const { dispatch } = makeStore();
    answer = async () => timeout;
    dispatch(unawaited(say('x')));
    await later(100);
    jest.setSystemTime(Date.now() - 10_000);
    answer = async () => ok;
    await later(AT_WORK);
    expect(sent).toEqual(['x', 'look']);
    there = ['x'];
    await later(AT_WORK);
    expect(sent).toEqual(['x', 'look', 'look']);
  });

  it('leaves only once the device has saved that it does, unless that takes too long', async () => {
    const { dispatch } = makeStore();
    const saved: (() => void)[] = [];
    provideSaving(() => new Promise((resolve) => saved.push(resolve)));
    dispatch(unawaited(say('x')));
    await later(100);
    expect(sent).toEqual([]);
    saved[0]?.();
    await later(0);
    expect(sent).toEqual(['x']);
    dispatch(unawaited(say('y')));
    await later(1000);
    expect(sent).toEqual(['x', 'y']);
    provideSaving(undefined);
  });

  it('knows of it after a restart', async () => {
    const first = makeStore();
    answer = () => new Promise(() => undefined);
    first.dispatch(unawaited(say('x')));
    await later(100);
    there = ['x'];
    const { waiting } = reopen(first);
    await later(1000);
    expect(sent).toEqual(['x', 'look']);
    expect(waiting()).toEqual([]);
  });

  it('does not take the second of two equal messages for the first', async () => {
    const { dispatch } = makeStore();
    answer = async () => timeout;
    dispatch(unawaited(say('x')));
    dispatch(unawaited(say('x')));
    await later(100);
    there = ['x'];
    answer = async () => ok;
    await later(AT_WORK + ANSWER_AGE);
    expect(requests()).toEqual(['x', 'x']);
  });

  it('sends the same text again once the first one was seen to have arrived', async () => {
    const { dispatch } = makeStore();
    const type = request('addChat', { ...chat, awaited: true });
    answer = async () => timeout;
    expect(await wait(dispatch(type('x')))).toBe('FAILED');
    there = ['x'];
    expect(dispatch(takeArrived(source, there))).toEqual([{ text: 'x' }]);
    answer = async () => ok;
    expect(await dispatch(type('x'))).toBe('SUCCESS');
    expect(sent).toEqual(['x', 'x']);
  });

  it('is not sent again when a look at the conversation has shown it before its second try', async () => {
    const { dispatch, waiting } = makeStore();
    const type = request('addChat', { ...chat, awaited: true });
    answer = async () => timeout;
    expect(await wait(dispatch(type('x')))).toBe('FAILED');
    answer = async () => ok;
    dispatch(type('x')); // the server may still be at work on the first one
    await later(1000);
    there = ['x'];
    expect(dispatch(takeArrived(source, there))).toEqual([]);
    await later(AT_WORK + ANSWER_AGE);
    expect(requests()).toEqual(['x']);
    expect(waiting()).toEqual([]);
  });

  it('corrects what a form has told as not saved, where it was', async () => {
    const { dispatch } = makeStore();
    answer = async () => timeout;
    expect(await wait(dispatch(make('a1')))).toBe('FAILED');
    there = ['a1'];
    answer = async () => ok;
    expect(await dispatch(make('b9'))).toBe('SUCCESS');
    expect(sent).toEqual(['a1', 'look', 'b9 for 0']);
  });

  it('changes what the request before it has made, instead of making it again', async () => {
    const { dispatch } = makeStore();
    const release: ((reply: Reply) => void)[] = [];
    answer = () => new Promise((resolve) => release.push(resolve));
    dispatch(make('a1'));
    dispatch(make('b9'));
    release[0]?.({ ok: true, status: 200, data: { id: 3 } });
    await later(0);
    expect(sent).toEqual(['a1', 'b9 for 3']);
  });

  it('lets what was entered last hold, though the older request arrives after it', async () => {
    const first = makeStore();
    answer = () => new Promise(() => undefined);
    first.dispatch(save('a1'));
    first.dispatch(save('a2'));
    await later(100);
    answer = async () => ok;
    const { waiting, refresh } = reopen(first);
    await later(1000);
    expect(requests()).toEqual(['a1', 'a1', 'a2']);
    there = ['a1']; // the first try, at last
    await refresh(AT_WORK);
    expect(requests()).toEqual(['a1', 'a1', 'a2', 'a2']);
    expect(waiting()).toEqual([]);
  });

  it('does not bring back what has been changed since in the place that a record has taken', async () => {
    const { dispatch } = makeStore();
    answer = async () => timeout;
    dispatch(save('a1'));
    await later(100);
    answer = async () => ok;
    for (const request of [unawaited(make('b9')), save('b2')]) {
      dispatch(request);
      await later(1000);
    }
    there = ['a1', 'b2'];
    await later(2 * AT_WORK);
    expect(requests()).toEqual(['a1', 'a1', 'b9', 'b2']);
  });

  it('knows after days offline of a try whose entry still waits', async () => {
    const first = makeStore();
    answer = () => new Promise(() => undefined);
    first.dispatch(unawaited(say('x')));
    await later(100);
    there = ['x'];
    const saved = JSON.parse(JSON.stringify(first.getState()));
    jest.setSystemTime(Date.now() + 2 * DAY);
    const next = makeStore({ saved });
    answer = async () => ok;
    next.dispatch(connectionChanged(true));
    await later(1000);
    expect(sent).toEqual(['x', 'look']);
    expect(next.waiting()).toEqual([]);
  });

  it('lets what was entered last hold, though its own answer comes late', async () => {
    const { dispatch, refresh } = makeStore();
    answer = async () => timeout;
    await wait(dispatch(saveOnScreen('a1')));
    await later(AT_WORK - 10_000);
    answer = () => new Promise((resolve) => setTimeout(() => resolve(ok), 10_000));
    dispatch(save('a2'));
    await later(100);
    there = ['a1'];
    await refresh(AT_WORK);
    expect(requests()).toEqual(['a1', 'a2', 'a2']);
  });

  it('lets a change hold that was made, taken back and made again', async () => {
    const { dispatch, refresh } = makeStore();
    answer = async () => timeout;
    await wait(dispatch(saveOnScreen('a1')));
    answer = async () => ok;
    for (const text of ['a2', 'a1']) await dispatch(saveOnScreen(text));
    there = ['a1'];
    await refresh(AT_WORK);
    expect(requests()).toEqual(['a1', 'a2', 'a1']);
  });

  it('leaves what has been entered while it looks', async () => {
    const { dispatch, refresh } = makeStore();
    answer = async () => timeout;
    dispatch(save('a1'));
    await later(100);
    answer = async () => ok;
    dispatch(save('a2'));
    there = ['a1'];
    lookTakes = 5000;
    await later(AT_WORK);
    const looking = refresh();
    await later(1000);
    dispatch(save('a3'));
    await looking;
    expect(requests()).toEqual(['a1', 'a2', 'a3']);
  });

  it('leaves what somebody else has entered since', async () => {
    const { dispatch, refresh } = makeStore();
    answer = async () => timeout;
    await refresh();
    dispatch(save('a1'));
    await later(100);
    answer = async () => ok;
    dispatch(save('a2'));
    there = ['a3'];
    await refresh(AT_WORK);
    expect(requests()).toEqual(['a1', 'a2']);
  });
});

it('lets one request whose connection always breaks rest, while others get through', async () => {
  provideConnectionCheck(async () => true);
  const { dispatch, waiting } = makeStore({ isConnected: false });
  for (const text of ['a', 'b']) dispatch(save(text));
  answer = async (text) => (text === 'a' ? cutOff : ok);
  dispatch(connectionChanged(true));
  await later(1000);
  expect(waiting()).toEqual(['a']);
  expect(settled).toEqual(['b:true']);
  expect(await dispatch(save('c'))).toBe('SUCCESS');
  provideConnectionCheck(async () => false);
});

it('goes on when the clock of the device goes back a day', async () => {
  const { dispatch, waiting } = makeStore({ isConnected: false });
  for (const text of ['a', 'b', 'c']) dispatch(save(text));
  dispatch(connectionChanged(true));
  await later(100);
  jest.setSystemTime(Date.now() - DAY);
  await later(1000);
  expect(waiting()).toEqual([]);
});

it('forgets what waits for a child that is deleted', async () => {
  const { dispatch, waiting } = makeStore({ isConnected: false });
  dispatch(save('a', 12));
  dispatch(save('b', 13));
  dispatch(queueDropped(1, 12));
  expect(waiting()).toEqual(['b']);
});

it.each([
  ['finds no connection', cutOff, connectionChanged(true)],
  ['belongs to an ended session', sessionEnded, signIn(1)],
])('keeps a waiting request that %s, and goes on later', async (_, failure, event) => {
  const { dispatch, waiting } = makeStore({ isConnected: false });
  dispatch(save('a'));
  dispatch(save('b'));
  answer = async () => failure;
  dispatch(connectionChanged(true));
  await later(1000);
  expect(waiting()).toEqual(['a', 'b']);
  expect(settled).toEqual([]);

  answer = async () => ok;
  dispatch(event);
  await later(1000);
  expect(waiting()).toEqual([]);
  expect(settled).toEqual(['a:true', 'b:true']);
});

it('never sends what another user left, and drops it with the account', async () => {
  const { dispatch, waiting } = makeStore({ isConnected: false });
  dispatch(save('a'));
  dispatch(signOut);
  dispatch(signIn(2));
  dispatch(connectionChanged(true));
  await later(1000);
  expect(sent).toEqual([]);
  expect(waiting()).toEqual(['a']);

  dispatch(signOut);
  dispatch(signIn(1));
  await later(1000);
  expect(sent).toEqual(['a']);

  dispatch(connectionChanged(false));
  dispatch(save('a'));
  dispatch(queueDropped(1));
  expect(waiting()).toEqual([]);
});

it('changes nothing with an answer that arrives after its user has signed out, and answers who waits', async () => {
  const { dispatch } = makeStore();
  let arrive: (reply: Reply) => void = () => undefined;
  answer = () => new Promise((resolve) => (arrive = resolve));
  const results = [dispatch(save('a1')), dispatch(save('a2'))];
  dispatch(signOut);
  arrive(ok);
  expect(await Promise.all(results)).toEqual([undefined, undefined]);
  expect(settled).toEqual([]);
});

it('sends nothing for a user who has left while the device saved', async () => {
  const { dispatch, waiting } = makeStore();
  let saved = () => {};
  provideSaving(() => new Promise((resolve) => (saved = resolve)));
  dispatch(unawaited(say('x')));
  await later(0);
  dispatch(signOut);
  dispatch(signIn(2));
  saved();
  await later(1000);
  expect(sent).toEqual([]);
  expect(waiting()).toEqual(['x']);
  provideSaving(undefined);
});

it('lets no request that fails by an error hold up the others', async () => {
  const { dispatch, waiting } = makeStore({ isConnected: false });
  for (const text of ['a', 'b']) dispatch(save(text));
  answer = async (text) => {
    if (text === 'a') throw new TypeError('cannot read a field');
    return ok;
  };
  dispatch(connectionChanged(true));
  await later(2000);
  expect(settled).toEqual(['b:true']);
  expect(waiting()).toEqual([]);
  expect(alerts()).toHaveLength(1);
});

it('sends on what a session that has ended meanwhile has refused', async () => {
  const { dispatch, waiting } = makeStore();
  let arrive: (reply: Reply) => void = () => undefined;
  answer = () => new Promise((resolve) => (arrive = resolve));
  dispatch(save('a'));
  dispatch(signOut);
  dispatch(signIn(1));
  answer = async () => ok;
  arrive(sessionEnded);
  await later(10 * 60_000);
  expect(waiting()).toEqual([]);
});

it('keeps the order where each record takes the place of the one before', async () => {
  const { dispatch } = makeStore();
  let release: (reply: Reply) => void = () => undefined;
  answer = () => new Promise((resolve) => (release = resolve));
  for (const text of ['a1', 'b9', 'c9', 'd9']) dispatch(unawaited(make(text)));
  await later(1000);
  expect(sent).toEqual(['a1']);
  answer = async () => ok;
  release(ok);
  await later(1000);
  expect(sent.map((text) => text.slice(0, 2))).toEqual(['a1', 'b9', 'c9', 'd9']);
});

it('lets no screen wait for what cannot be sent before its own change', async () => {
  const { dispatch, waiting } = makeStore();
  answer = async () => failed(503);
  for (const text of ['a1', 'b9', 'c9']) dispatch(unawaited(make(text)));
  const told = jest.fn();
  dispatch(make('c1')).then(told);
  await later(10_000);
  expect(told).toHaveBeenCalledWith('QUEUED');
  expect(waiting()).toContain('c1');
});

it('keeps the order of what is asked of a record', async () => {
  const { dispatch } = makeStore();
  answer = async (text) => (text === 'a1' ? new Promise((resolve) => setTimeout(() => resolve(failed(503)), 100)) : ok);
  for (const request of [save('a1'), save('a2'), unawaited(saveOnScreen('a3'))]) dispatch(request);
  await later(5000);
  expect(sent).toEqual(['a1', 'a2', 'a3']);
});

it('keeps what it has promised when a screen gets a later change back', async () => {
  const { dispatch, waiting } = makeStore();
  answer = async () => failed(503);
  expect(await dispatch(unawaited(saveOnScreen('a1')))).toBe('QUEUED');
  await dispatch(saveOnScreen('a2'));
  expect(waiting()).toContain('a1');
});

it('keeps what was said while a screen waited for an earlier change', async () => {
  const { dispatch, waiting } = makeStore();
  answer = () => new Promise((resolve) => setTimeout(() => resolve(failed(503)), 100));
  const first = dispatch(saveOnScreen('a1'));
  const second = dispatch(unawaited(saveOnScreen('a2')));
  await later(300);
  expect(await Promise.all([first, second])).toEqual(['FAILED', 'QUEUED']);
  expect(waiting()).toEqual(['a2']);
});

it('tells of what this version cannot send', async () => {
  const entry = { id: '1', function: 'unknown', change: {}, user: 1, key: '["a"]' };
  const { dispatch, waiting } = makeStore({ saved: { network: { actionQueue: [entry], sent: [], lost: [] } } });
  dispatch(connectionChanged(true));
  await later(3000);
  expect(waiting()).toEqual([]);
  expect(alerts()).toHaveLength(1);
});

it('keeps what a screen still waited for when its user signs out', async () => {
  const { dispatch, waiting } = makeStore();
  answer = () => new Promise((resolve) => setTimeout(() => resolve(timeout), 100));
  const result = dispatch(saveOnScreen('a'));
  dispatch(signOut);
  await later(1000);
  expect(waiting()).toEqual(['a']);
  expect(await result).toBeUndefined();
  answer = async () => ok;
  dispatch(signIn(1));
  await later(AT_WORK);
  expect(waiting()).toEqual([]);
  expect(alerts()).toEqual([]);
});

it('sends only the last change that a screen has made offline', async () => {
  const { dispatch, waiting } = makeStore({ isConnected: false });
  for (const text of ['a1', 'a2']) expect(await dispatch(saveOnScreen(text))).toBe('QUEUED');
  expect(waiting()).toEqual(['a2']);
});

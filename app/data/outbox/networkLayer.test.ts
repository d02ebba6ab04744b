import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';
import type { AnyAppAction, AppDispatch } from '../../core/store/types';
import type { Reply } from '../http';
import { connectionChanged, network, type QueueEntry, queueDropped } from './network';
import { networkLayer } from './networkLayer';
import { queuedRequest } from './queuedRequest';

jest.useFakeTimers();

const sent: string[] = [];
const settled: string[] = [];
let answer: (text: string) => Promise<Reply>;

const ok: Reply = { ok: true, status: 200, data: {} };
const cutOff: Reply = { ok: false, why: 'no-network' };
const sessionEnded: Reply = { ok: false, why: 'signed-out', status: 401 };

const request = (name: 'deleteVitals' | 'addVitals' | 'addChat', whenCutOff: 'queue' | 'report', keyed = true) =>
  queuedRequest({
    name,
    key: keyed ? (text: string) => [text.charAt(0)] : undefined,
    whenCutOff,
    send: (text: string) => () => {
      sent.push(text);
      return answer(text);
    },
    settle: (reply: Reply, text: string) => () => {
      settled.push(`${text}:${reply.ok}`);
      return reply.ok ? 'SUCCESS' : 'FAILED';
    },
  });

const deleteVitals = request('deleteVitals', 'queue');
const addVitals = request('addVitals', 'report');
const addChat = request('addChat', 'report', false);

function login(state: { payload: unknown } = { payload: { userId: 1, token: 't' } }, action: AnyAppAction) {
  return action.type === 'LOGIN_SUCCESS' || action.type === 'SIGNED_OUT' ? { payload: action.payload } : state;
}

function makeStore(preloaded: QueueEntry[] = [], isConnected = true) {
  const revive = { deleteVitals: () => deleteVitals, addVitals: () => addVitals, addChat: () => addChat };
  const reducer = combineReducers({ network, login });
  const store = createStore(
    reducer,
    { network: { isConnected, actionQueue: preloaded } } as never,
    applyMiddleware(networkLayer(revive), thunk) as never,
  );
  return { dispatch: store.dispatch as unknown as AppDispatch, queue: () => store.getState().network.actionQueue };
}

const signOut = { type: 'SIGNED_OUT', payload: '' };
const signIn = (userId: number) => ({ type: 'LOGIN_SUCCESS', payload: { userId, token: 't' } });

beforeEach(() => {
  sent.length = 0;
  settled.length = 0;
  answer = async () => ok;
});

it('keeps requests made offline, the later of two with one key, and sends them in order when the connection returns', async () => {
  const { dispatch, queue } = makeStore([], false);
  for (const text of ['a1', 'b1', 'a2']) expect(await dispatch(deleteVitals(text))).toBe('QUEUED');
  for (const text of ['x', 'x']) dispatch(addChat(text));
  expect(sent).toEqual([]);

  dispatch(connectionChanged(true));
  await jest.advanceTimersByTimeAsync(2000);
  expect(sent).toEqual(['b1', 'a2', 'x', 'x']);
  expect(queue()).toEqual([]);
});

it('never has two waiting requests under way, and starts them at least 200 ms apart', async () => {
  const { dispatch } = makeStore([], false);
  for (const text of ['a', 'b', 'c']) dispatch(deleteVitals(text));
  const release: (() => void)[] = [];
  answer = (text) => (text === 'a' ? new Promise((resolve) => release.push(() => resolve(ok))) : Promise.resolve(ok));

  dispatch(connectionChanged(true));
  await jest.advanceTimersByTimeAsync(5000);
  expect(sent).toEqual(['a']);
  release[0]?.();
  await jest.advanceTimersByTimeAsync(100);
  expect(sent).toEqual(['a', 'b']);
  await jest.advanceTimersByTimeAsync(200);
  expect(sent).toEqual(['a', 'b', 'c']);
});

it.each([
  ['finds no connection', cutOff, connectionChanged(true)],
  ['belongs to an ended session', sessionEnded, signIn(1)],
])('keeps a waiting request first that %s, and goes on later', async (_, failure, later) => {
  const { dispatch, queue } = makeStore([], false);
  dispatch(deleteVitals('a'));
  dispatch(deleteVitals('b'));
  answer = async () => failure;
  dispatch(connectionChanged(true));
  await jest.advanceTimersByTimeAsync(1000);
  expect(queue().map((entry) => entry.args[0])).toEqual(['a', 'b']);
  expect(settled).toEqual([]);

  answer = async () => ok;
  dispatch(later);
  await jest.advanceTimersByTimeAsync(1000);
  expect(queue()).toEqual([]);
  expect(settled).toEqual(['a:true', 'b:true']);
});

it('lets a request that is cut off while online wait, or reports it to its screen', async () => {
  const { dispatch, queue } = makeStore();
  answer = async () => cutOff;
  expect(await dispatch(deleteVitals('a'))).toBe('QUEUED');
  expect(queue()).toHaveLength(1);

  const other = makeStore();
  expect(await other.dispatch(addVitals('a'))).toBe('FAILED');
  expect(other.queue()).toHaveLength(0);
});

it('starts a request made online behind those that still wait, and gives its result to its caller', async () => {
  const { dispatch } = makeStore([], false);
  dispatch(deleteVitals('a'));
  dispatch(connectionChanged(true));
  const result = dispatch(addVitals('b'));
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent).toEqual(['a', 'b']);
  expect(await result).toBe('SUCCESS');
});

it('never sends what another user left, and drops it with the account', async () => {
  const { dispatch, queue } = makeStore([], false);
  dispatch(deleteVitals('a'));
  dispatch(signOut);
  dispatch(signIn(2));
  dispatch(connectionChanged(true));
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent).toEqual([]);
  expect(queue()).toHaveLength(1);

  dispatch(signOut);
  dispatch(signIn(1));
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent).toEqual(['a']);

  dispatch(connectionChanged(false));
  dispatch(deleteVitals('a'));
  dispatch(queueDropped(1));
  expect(queue()).toEqual([]);
});

it('changes nothing with an answer that arrives after its user has signed out', async () => {
  const { dispatch } = makeStore();
  let arrive: (reply: Reply) => void = () => undefined;
  answer = () => new Promise((resolve) => (arrive = resolve));
  const result = dispatch(deleteVitals('a'));
  dispatch(signOut);
  arrive(ok);
  await result;
  expect(settled).toEqual([]);
});

it('lets no waiting request that fails by an error hold up the others', async () => {
  const { dispatch, queue } = makeStore([], false);
  for (const text of ['a', 'b']) dispatch(deleteVitals(text));
  answer = async (text) => {
    if (text === 'a') throw new TypeError('cannot read a field');
    return ok;
  };
  dispatch(connectionChanged(true));
  await jest.advanceTimersByTimeAsync(1000);
  expect(settled).toEqual(['b:true']);
  expect(queue()).toEqual([]);
});

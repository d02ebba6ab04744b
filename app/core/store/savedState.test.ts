import { combineReducers, legacy_createStore as createStore } from 'redux';
import { showAlert } from '../../platform/alert';
import { KeyValue } from '../../platform/keyValue';
import { tokenVault } from '../../platform/tokenVault';
import { mergeSavedState } from './mergeSavedState';
import { createPersistor } from './persistor';

jest.mock('../../platform/alert', () => ({ showAlert: jest.fn() }));

/** Slices in the shape of the real ones, changed by "slice/field" actions. */
const initial = {
  login: { payload: '' as unknown, loading: false },
  network: { isConnected: true, actionQueue: [] as unknown[], tries: [] },
  kids: { kid: 0, notes: 'none' },
  form: { open: 'nothing' },
};

type State = typeof initial;

function slice<K extends keyof State>(name: K) {
  return (state: State[K] = initial[name], action: { type: string; fields?: object }): State[K] =>
    action.type === name ? { ...state, ...action.fields } : state;
}

const reducer = combineReducers({
  login: slice('login'),
  network: slice('network'),
  kids: slice('kids'),
  form: slice('form'),
});

/** One run of the app. */
async function start() {
  const store = createStore(mergeSavedState(reducer as never));
  const persistor = createPersistor(store as never);
  await persistor.load();
  const dispatch = (name: keyof State, fields: object) => store.dispatch({ type: name, fields } as never);
  return {
    state: () => store.getState() as unknown as State,
    dispatch,
    async change(name: keyof State, fields: object) {
      dispatch(name, fields);
      await persistor.flush();
    },
  };
}

const stored = () => KeyValue.getAll('');

beforeEach(async () => {
  const names = Object.keys(await stored());
  await KeyValue.setMany(Object.fromEntries(names.map((name) => [name, null])));
  await tokenVault?.clear();
});

it('brings back what was saved, but no open form and no progress flag', async () => {
  const first = await start();
  await first.change('kids', { kid: 7, 'and/or': 1, 'and/but': 2 });
  await first.change('form', { open: 'password' });
  await first.change('login', { loading: true });

  const { kids, form, login } = (await start()).state();
  expect(kids).toEqual({ kid: 7, notes: 'none', 'and/or': 1, 'and/but': 2 });
  expect(form.open).toBe('nothing');
  expect(login.loading).toBe(false);
});

it('writes only the field that changed', async () => {
  const run = await start();
  await run.change('kids', { kid: 1 });
  const written: string[] = [];
  const setMany = KeyValue.setMany;
  KeyValue.setMany = async (entries) => {
    written.push(...Object.keys(entries));
    await setMany(entries);
  };
  await run.change('kids', { kid: 2 });
  KeyValue.setMany = setMany;
  expect(written).toEqual(['root/kids/kid']);
});

it('refuses a reducer that changes the state in place, which would not be saved', () => {
  const notes = (state: { list: string[] } = { list: [] }, { type }: { type: string }) => {
    if (type === 'note') state.list.push('slept well');
    return { ...state };
  };
  const store = createStore(mergeSavedState(combineReducers({ notes }) as never));
  expect(() => store.dispatch({ type: 'note' } as never)).toThrow(TypeError);
});

it('forgets at once what the server has taken: sent again it could undo what the other parent has changed since', async () => {
  const run = await start();
  await run.change('network', { actionQueue: [{ id: '1' }] });
  run.dispatch('network', { actionQueue: [] });
  await new Promise((resolve) => setTimeout(resolve, 50)); // then the app is closed
  expect((await start()).state().network.actionQueue).toEqual([]);
});

it('keeps the token out of the saved state, and moves one that an older file holds', async () => {
  await KeyValue.setItem('root', JSON.stringify({ login: { payload: { userId: 3, token: 'secret' } } }));
  const old = await start();
  expect(old.state().login.payload).toEqual({ userId: 3, token: 'secret' });
  await old.change('kids', { kid: 1 });
  expect(JSON.stringify(await stored())).not.toContain('secret');
  expect((await start()).state().login.payload).toEqual({ userId: 3, token: 'secret' });

  await tokenVault?.save({ userId: 4, token: 'other' });
  expect((await start()).state().login.payload).toBe('');
});

it('sets an unreadable entry aside and loads the others', async () => {
  const first = await start();
  await first.change('kids', { kid: 7, notes: 'slept well' });
  await KeyValue.setItem('root/kids/notes', '{"cut of');

  expect((await start()).state().kids).toEqual({ kid: 7, notes: 'none' });
  expect((await stored())['unreadable/root/kids/notes']).toBe('{"cut of');
});

/** The storage takes only short entries, until the returned function is called. */
function fillDisk() {
  const { setMany } = KeyValue;
  KeyValue.setMany = async (entries) => {
    if (Object.values(entries).some((value) => value && value.length > 100)) throw new Error('disk full');
    await setMany(entries);
  };
  return () => {
    KeyValue.setMany = setMany;
  };
}

it('saves what still fits when the storage refuses the whole, and the rest at the next change', async () => {
  const run = await start();
  await run.change('kids', { kid: 1 });
  const makeRoom = fillDisk();
  await run.change('kids', { kid: 2, notes: 'x'.repeat(200) });
  expect((await stored())['root/kids/kid']).toBe('2');

  makeRoom();
  await run.change('kids', { kid: 3 });
  expect((await start()).state().kids).toEqual({ kid: 3, notes: 'x'.repeat(200) });
});

it('brings nobody back who has signed in and out while the disk was full', async () => {
  const run = await start();
  await run.change('kids', { kid: 1 });
  const makeRoom = fillDisk();
  await run.change('kids', { kid: 2, notes: 'x'.repeat(200) });
  await run.change('login', { payload: { userId: 3, token: 'secret' } });
  run.dispatch('login', { payload: '' });
  await run.change('kids', { kid: 1, notes: 'none' });
  makeRoom();
  expect(await tokenVault?.load()).toBeUndefined();
  expect((await start()).state()).toMatchObject({ login: { payload: '' }, kids: { kid: 1, notes: 'none' } });
});

it('keeps what only the form of an earlier version holds while the disk is full', async () => {
  await KeyValue.setItem('root', JSON.stringify({ kids: { kid: 1, notes: 'x'.repeat(200) } }));
  const makeRoom = fillDisk();
  await (await start()).change('kids', { kid: 2 });
  makeRoom();
  expect((await start()).state().kids).toEqual({ kid: 2, notes: 'x'.repeat(200) });
});

it.each<[what: string, break_: () => jest.SpyInstance]>([
  ['storage', () => jest.spyOn(KeyValue, 'getAll')],
  ['secure store', () => jest.spyOn(tokenVault as NonNullable<typeof tokenVault>, 'load')],
])('takes nobody for signed out while the %s cannot be reached', async (_, spy) => {
  await (await start()).change('login', { payload: { userId: 3, token: 'secret' } });
  const before = await stored();
  jest.useFakeTimers();
  const reading = spy().mockRejectedValue(new Error('locked'));
  const store = createStore(mergeSavedState(reducer as never));
  const persistor = createPersistor(store as never);
  const failed = jest.fn();
  persistor.load().catch(failed);
  await jest.advanceTimersByTimeAsync(5000);
  expect(failed).not.toHaveBeenCalled(); // the launch image stays
  await jest.advanceTimersByTimeAsync(5000);
  expect(failed).toHaveBeenCalled(); // a word, and another try
  await persistor.flush();
  reading.mockRestore();
  expect(await stored()).toEqual(before);

  await persistor.load();
  jest.useRealTimers();
  expect(store.getState()).toMatchObject({ login: { payload: { userId: 3, token: 'secret' } } });
});

it('lets in anew whoever holds a phone whose secure store never opens again', async () => {
  await (await start()).change('login', { payload: { userId: 3, token: 'secret' } });
  jest.useFakeTimers();
  const vault = jest.spyOn(tokenVault as NonNullable<typeof tokenVault>, 'load').mockRejectedValue(new Error('lost'));
  const store = createStore(mergeSavedState(reducer as never));
  const persistor = createPersistor(store as never);
  for (const _ of [1, 2]) {
    persistor.load().catch(() => undefined);
    await jest.advanceTimersByTimeAsync(10_000);
  }
  jest.useRealTimers();
  vault.mockRestore();
  expect(store.getState()).toMatchObject({ login: { payload: '' }, kids: { kid: 0 } });
});

it.each([
  ['offline', false, 0, 1],
  ['online, before it can have reached the server', true, 0, 0],
  ['online, when it has not reached the server', true, 6000, 1],
])('tells that an entry could not be saved: %s', async (_, isConnected, later, told) => {
  jest.useFakeTimers();
  jest.mocked(showAlert).mockClear();
  const run = await start();
  const setMany = jest.spyOn(KeyValue, 'setMany').mockRejectedValue(new Error('disk full'));
  await run.change('network', { isConnected, actionQueue: [{ id: '1' }] });
  await jest.advanceTimersByTimeAsync(later);
  await run.change('kids', { kid: 5 });
  expect(showAlert).toHaveBeenCalledTimes(told);
  setMany.mockRestore();
  jest.useRealTimers();
});

it('saves everything else when the secure store refuses the token', async () => {
  const run = await start();
  const vault = tokenVault as NonNullable<typeof tokenVault>;
  const save = vault.save;
  vault.save = async () => {
    throw new Error('locked');
  };
  await run.change('login', { payload: { userId: 3, token: 'secret' } });
  await run.change('kids', { kid: 7 });
  expect((await stored())['root/kids/kid']).toBe('7');

  vault.save = save;
  await run.change('kids', { kid: 8 });
  expect((await start()).state()).toMatchObject({ login: { payload: { token: 'secret' } }, kids: { kid: 8 } });
});

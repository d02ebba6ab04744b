import { expo } from '../../app.json';
import saved from '../../test/savedBy4.8.1.json';
import { createPersistor } from '../core/store/persistor';
import { LAST_OTHER_RELEASE } from '../core/store/savedSteps';
import { isNewer } from '../platform/appUpdate';
import { KeyValue } from '../platform/keyValue';
import { tokenVault } from '../platform/tokenVault';
import { makeStore } from './store';

jest.useFakeTimers(); // nothing is sent

type Slices = Record<string, Record<string, unknown>>;

async function open() {
  const store = makeStore();
  const fresh = store.getState() as unknown as Slices;
  const persistor = createPersistor(store);
  await persistor.load();
  return { store, fresh, persistor };
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value === 'object' ? 'record' : 'value');
const isEmpty = (value: unknown) => value === '' || value === null || value === undefined;

/** Absent at first. */
const LATER = ['kidsLastFetchDatetime'];

it('goes on with what version 4.8.1 has saved', async () => {
  await KeyValue.setMany(saved);
  await tokenVault?.save({ userId: 1, token: 'kept' });
  const { store, fresh, persistor } = await open();
  const state = store.getState();
  expect(state.login.payload).toEqual({ userId: 1, token: 'kept' });
  expect(state.kids.kid).toMatchObject({ id: 101, name: 'Leo' });
  expect(state.form['draft chat 103']?.values.text).toBe('On our way');
  const waiting = JSON.parse(saved['root/network/actionQueue']) as { function: string }[];
  expect(state.network.actionQueue.map((entry) => entry.function)).toEqual(waiting.map((entry) => entry.function));

  // whoever gives a field another shape, or another name, is to append a step to `savedSteps.ts`
  const { form: _, kidsMilestones: __, ...slices } = state as unknown as Slices;
  const strange = Object.entries(slices).flatMap(([name, slice]) =>
    Object.entries(slice)
      .filter(([field, value]) => {
        const first = fresh[name]?.[field];
        if (!(field in (fresh[name] ?? {}))) return !LATER.includes(field);
        return !isEmpty(value) && !isEmpty(first) && kindOf(value) !== kindOf(first);
      })
      .map(([field]) => `${name}/${field}`),
  );
  expect(strange).toEqual([]);

  await persistor.flush();
  const stored = await KeyValue.getAll('root/');
  expect(stored).not.toHaveProperty(['root/addChild/firstname']);
  expect(Number(stored['root/version'])).toBeGreaterThan(Number(saved['root/version']));
  expect((await open()).store.getState()).toEqual(state);
});

it('has a later version than the last release that saved another shape', () => {
  expect(isNewer(expo.version, LAST_OTHER_RELEASE)).toBe(true); // else change "version" in `app.json`
});

it('takes no request for under way that the last run has begun', async () => {
  const flags = Object.entries(makeStore().getState() as unknown as Slices).flatMap(([name, slice]) =>
    Object.keys(slice)
      .filter((field) => /ing(?!Enabled)([A-Z]|$)/.test(field) && slice[field] === false)
      .map((field) => `${name}/${field}`),
  );
  await KeyValue.setMany(Object.fromEntries(flags.map((flag) => [`root/${flag}`, 'true'])));
  const state = (await open()).store.getState() as unknown as Slices;
  const stuck = flags.filter((flag) => {
    const [name = '', field = ''] = flag.split('/');
    return state[name]?.[field];
  });
  expect(stuck).toEqual([]); // else name them in `PROGRESS`
});

import { legacy_createStore as createStore } from 'redux';
import { LOGOUT_SUCCESS } from '../core/actionTypes';
import { isKept } from '../core/store/endOfSession';
import { draftOf } from '../core/store/form';
import { STATE_LOADED } from '../core/store/mergeSavedState';
import type { RootState } from '../core/store/types';
import { KEPT, rootReducer } from './rootReducer';

type Slices = Record<string, Record<string, unknown>>;

const LEFT = 'left by the last family';

const mapFields = (slices: Slices, change: (value: unknown, slice: string, field: string) => unknown): Slices =>
  Object.fromEntries(
    Object.entries(slices).map(([slice, fields]) => [
      slice,
      Object.fromEntries(Object.entries(fields).map(([field, value]) => [field, change(value, slice, field)])),
    ]),
  );

it('is a fresh app for the next user, but for what is named', () => {
  const store = createStore(rootReducer);
  const fresh = store.getState() as unknown as Slices;
  const forms = { login: {}, [draftOf('chat', 7)]: {} };
  const slices = mapFields({ ...fresh, kidsMilestones: { 7: {} }, form: forms }, () => LEFT);
  store.dispatch({ type: STATE_LOADED, slices });
  store.dispatch({ type: LOGOUT_SUCCESS });

  const expected = mapFields(fresh, (value, slice, field) =>
    isKept(KEPT, slice as keyof RootState, field) ? LEFT : value,
  );
  expect(store.getState()).toEqual({
    ...expected,
    form: { login: LEFT },
    logout: { ...fresh.logout, logoutSuccess: true },
  });
});

import { applyMiddleware, combineReducers, legacy_createStore as createStore, type UnknownAction } from 'redux';
import { thunk } from 'redux-thunk';
import { mergeSavedState, STATE_LOADED } from '../app/core/store/mergeSavedState';
import type { AppDispatch, RootState } from '../app/core/store/types';
import { network } from '../app/data/outbox/network';
import { networkLayer } from '../app/data/outbox/networkLayer';
import type { Creators } from '../app/data/outbox/requests';

function login(state: { payload: unknown } = { payload: { userId: 1, token: 't' } }, action: UnknownAction) {
  return action.type === 'LOGIN_SUCCESS' || action.type === 'SIGNED_OUT' ? { payload: action.payload } : state;
}

const kids = (state = { kid: { id: 12 }, _wl_kids: { 12: { name: 'Mia' } } }) => state;

export const signOut = { type: 'SIGNED_OUT', payload: '' } as never;
export const signIn = (userId: number, token = 't') => ({ type: 'LOGIN_SUCCESS', payload: { userId, token } }) as const;

/** The outbox with requests of a test's own. @param saved what an earlier run has left */
export function outboxStore(creators: Creators, saved?: object) {
  const reducer = mergeSavedState(combineReducers({ network, login, kids }) as never);
  const store = createStore(reducer as never, applyMiddleware(networkLayer(creators), thunk) as never);
  const dispatch = store.dispatch as unknown as AppDispatch;
  if (saved) dispatch({ type: STATE_LOADED, slices: JSON.parse(JSON.stringify(saved)) });
  return { dispatch, getState: store.getState as unknown as () => RootState };
}

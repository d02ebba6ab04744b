import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';
import type { AppDispatch, RootState } from '../app/core/store/types';
import { networkLayer } from '../app/data/outbox/networkLayer';
import { queuedRequests } from '../app/shell/queuedRequests';
import { rootReducer } from '../app/shell/rootReducer';

type Given = { [K in keyof RootState]?: Partial<RootState[K]> };

/** The app's store, signed in and without a connection, so that all it would send can be read in its queue. */
export function offlineStore(given: Given) {
  const state: RootState = { ...rootReducer(undefined, { type: 'START' } as never) };
  const slices: Given = {
    login: { payload: { userId: 5, token: 't' } as never },
    network: { isConnected: false },
    ...given,
  };
  for (const name of Object.keys(slices) as (keyof RootState)[]) {
    Object.assign(state, { [name]: { ...state[name], ...slices[name] } });
  }
  const store = createStore(rootReducer, state as never, applyMiddleware(networkLayer(queuedRequests), thunk) as never);
  const getState = () => store.getState() as RootState;
  return {
    dispatch: store.dispatch as unknown as AppDispatch,
    getState,
    /** The name and the change of each request. */
    waiting: () => getState().network.actionQueue.map(({ function: name, change }) => [name, change]),
  };
}

import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';
import { createPersistor } from '../core/store/persistor';
import { sessionOf } from '../core/store/session';
import type { AppStore } from '../core/store/types';
import { provideSession } from '../data/http';
import { networkLayer } from '../data/outbox/networkLayer';
import { provideSaving } from '../data/outbox/sendRequest';
import { provideSyncLists } from '../data/sync/lists';
import { queuedRequests } from './queuedRequests';
import { rootReducer } from './rootReducer';
import { syncLists } from './syncLists';

provideSyncLists(syncLists);

/** The network layer comes first, so that it sees every request before it runs. */
export function makeStore(): AppStore {
  const made = createStore(rootReducer, applyMiddleware(networkLayer(queuedRequests), thunk)) as unknown as AppStore;
  provideSession(() => sessionOf(made.getState()));
  return made;
}

export const store = makeStore();
export const persistor = createPersistor(store);
provideSaving(persistor.flush);

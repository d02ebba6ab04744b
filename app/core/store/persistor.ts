import { AppState } from 'react-native';
import type { Store } from 'redux';
import { loadSavedState, writeState } from './savedState';
import type { RootState } from './types';

export const STATE_LOADED = 'STATE_LOADED';

/** Changes are gathered for so long before they are written. */
const DELAY = 400;

export interface Persistor {
  /** Loads the saved state once; the app shows nothing before. */
  load(): Promise<void>;
  /** Writes what is not yet written, now. */
  flush(): Promise<void>;
}

export function createPersistor(store: Store<RootState>): Persistor {
  let loading: Promise<void> | undefined;
  let saved: Partial<RootState> = {};
  let writing: Promise<void> | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function write() {
    clearTimeout(timer);
    timer = undefined;
    if (writing) return writing.then(flush);
    const state = store.getState();
    if (state === saved) return;
    writing = writeState(state, saved)
      .then(() => {
        saved = state;
      })
      .catch(() => undefined) // the next change tries again with all that is still unsaved
      .finally(() => {
        writing = undefined;
      });
    return writing;
  }

  async function flush() {
    if (loading) await loading;
    await write();
  }

  function changed() {
    const state = store.getState();
    if (state.network.actionQueue !== saved.network?.actionQueue && !writing) write();
    else timer ??= setTimeout(write, DELAY);
  }

  async function load() {
    const slices = await loadSavedState();
    const before = store.getState();
    store.dispatch({ type: STATE_LOADED, slices });
    // What came from the storage counts as saved, so that a start writes nothing.
    const after = store.getState();
    saved = Object.keys(slices).length > 0 ? after : before === after ? {} : saved;
    store.subscribe(changed);
    AppState.addEventListener('change', (state) => {
      if (state !== 'active') write();
    });
  }

  return {
    load() {
      loading ??= load();
      return loading;
    },
    flush,
  };
}

import { AppState } from 'react-native';
import { STATE_LOADED } from './mergeSavedState';
import { loadSavedState, writeState } from './savedState';
import type { AppStore, RootState } from './types';

/** Changes are gathered for so long before they are written. */
const DELAY = 400;

export interface Persistor {
  /** Loads the saved state once; the app shows nothing before. */
  load(): Promise<void>;
  /** Writes now what is not yet written. */
  flush(): Promise<void>;
}

export function createPersistor(store: AppStore): Persistor {
  let loading: Promise<void> | undefined;
  let saved: Partial<RootState> = {};
  let writing: Promise<void> | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isInFront = true;

  async function writeAll() {
    try {
      while (store.getState() !== saved) {
        const state = store.getState();
        await writeState(state, saved);
        saved = state;
      }
    } catch {
      // the next change tries again with all that is still unsaved
    }
    writing = undefined;
  }

  function flush(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    if (store.getState() !== saved) writing ??= writeAll();
    return writing ?? Promise.resolve();
  }

  /** Whatever happens next: a change of the user's must survive it, and an ended session must not come back. */
  function isUrgent() {
    const { network, login } = store.getState();
    const known: object[] = [...(saved.network?.actionQueue ?? []), ...(saved.network?.tries ?? [])];
    return (
      login.payload !== saved.login?.payload ||
      [...network.actionQueue, ...network.tries].some((entry) => !known.includes(entry))
    );
  }

  function changed() {
    if (!isInFront) {
      flush(); // a phone's timers stand still, and it may end the app at any moment
    } else if (isUrgent()) {
      clearTimeout(timer);
      timer = setTimeout(flush); // what the user sees goes first
    } else {
      timer ??= setTimeout(flush, DELAY);
    }
  }

  async function load() {
    const { slices, current } = await loadSavedState();
    store.dispatch({ type: STATE_LOADED, slices });
    if (current) saved = store.getState();
    store.subscribe(changed);
    AppState.addEventListener('change', (state) => {
      isInFront = state === 'active';
      if (!isInFront) flush();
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

import { AppState } from 'react-native';
import { strings } from '../../config/strings';
import { showAlert } from '../../platform/alert';
import { pause } from '../../platform/inTime';
import { STATE_LOADED } from './mergeSavedState';
import { heldOf, isPrecious, loadSavedState, type SavedState, WAITING, writeState } from './savedState';
import type { AppStore, RootState } from './types';

/** Changes are gathered for so long before they are written. */
const DELAY = 400;

/** Between the tries to reach a storage that is busy, or that a phone still keeps locked. */
const PAUSES = [100, 500, 1000, 2000, 4000];

/** So long what could not be saved may take to reach the server instead. */
const GRACE = 5000;

export interface Persistor {
  /**
   * Loads the saved state once; the app shows nothing before. Fails when the storage cannot be reached for some time,
   * and may then be called again.
   */
  load(): Promise<void>;
  /** Writes now what is not yet written. Before the load has ended there is nothing to write. */
  flush(): Promise<void>;
  /** Whether a new start would find what the user has entered, and the session. */
  isSafe(): boolean;
}

export function createPersistor(store: AppStore): Persistor {
  let loading: Promise<void> | undefined;
  let hasFailed = false;
  let isLoaded = false;
  let saved: Partial<RootState> = {};
  /** The storage holds the form of another version. */
  let isOther = false;
  let writing: Promise<void> | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isInFront = true;
  /** Since when, in milliseconds since 1970, an entry of the user's lies neither here nor on the server. */
  let unsavedSince: number | undefined;
  let isTold = false;
  let isSafe = true;

  async function writeAll() {
    try {
      while (store.getState() !== saved || isOther) {
        const state = store.getState();
        const left = await writeState(state, saved, isOther);
        isSafe = !left.some(isPrecious);
        noteUnsaved(left.includes(WAITING) && state.network.actionQueue.length > 0);
        saved = left.length > 0 ? heldOf(state, left) : state;
        if (left.length > 0) return; // the next change tries again with all that is still unsaved
        isOther = false;
      }
    } finally {
      writing = undefined;
    }
  }

  /** Online an entry soon reaches the server. Otherwise it is lost when the app is closed, and its parent must know. */
  function noteUnsaved(isUnsaved: boolean) {
    if (!isUnsaved) {
      unsavedSince = undefined;
      isTold = false;
      return;
    }
    unsavedSince ??= Date.now();
    const isLate = !store.getState().network.isConnected || Date.now() - unsavedSince >= GRACE;
    if (!isLate) setTimeout(flush, GRACE);
    else if (!isTold) showAlert('', strings('not_on_device'));
    isTold ||= isLate;
  }

  function flush(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    if (isLoaded && store.getState() !== saved) writing ??= writeAll();
    return writing ?? Promise.resolve();
  }

  /**
   * Whatever happens next: a change of the user's must survive it, one that the server has taken must not be sent again, and
   * an ended session must not come back.
   */
  function isUrgent() {
    const { network, login, logout } = store.getState();
    return (
      login.payload !== saved.login?.payload ||
      logout !== saved.logout ||
      network.actionQueue !== saved.network?.actionQueue ||
      network.sent !== saved.network?.sent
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

  async function read(): Promise<SavedState> {
    for (const ms of PAUSES) {
      try {
        return await loadSavedState(false);
      } catch {
        await pause(ms);
      }
    }
    return loadSavedState(hasFailed);
  }

  async function load() {
    const found = await read();
    store.dispatch({ type: STATE_LOADED, slices: found.slices });
    saved = found.held as Partial<RootState>;
    isOther = found.isOther;
    isLoaded = true;
    store.subscribe(changed);
    AppState.addEventListener('change', (state) => {
      isInFront = state === 'active';
      if (!isInFront) flush();
    });
  }

  return {
    load() {
      loading ??= load().catch((error) => {
        hasFailed = true;
        loading = undefined;
        throw error;
      });
      return loading;
    },
    flush,
    isSafe: () => isSafe,
  };
}

import { DATE_FORMAT } from '../../config/constants';
import type { Language } from '../../config/strings';
import { formatDate } from '../../core/helpers/dates';
import { getFcmToken } from '../../core/store/sessionFlags';
import type { AppThunk } from '../../core/store/types';
import { deviceRegister } from '../deviceRegister';
import { isCutOff, onceConnected, timesConnected } from '../outbox/connection';
import type { ContentKind, SyncParent } from './contentKind';
import { _12HoursSync } from './counters';
import { syncLists } from './lists';
import { loadKind } from './loadKind';
import { clearSyncState, isDue, syncCompleted, syncFailed } from './syncState';

/** Called when the content is there, or cannot be loaded now, to go on with what has started the sync. */
export type SyncContext = (stored: boolean) => AppThunk<unknown>;

/** The pause after a failure, which doubles with each further one. */
const FIRST_REST = 2000;
const LONGEST_REST = 5 * 60_000;

/** A sync that has not yet loaded everything. */
interface Due {
  kinds: Set<ContentKind>;
  lang: Language;
  startedAt: string;
  everything?: boolean;
  parent?: SyncParent;
}

let due: Due | undefined;
let failures = 0;
let isResting = false;

const syncOnceConnected = (): AppThunk => (dispatch) =>
  onceConnected('content sync', () => {
    failures = 0;
    dispatch(sync());
  });

const tryAgain = (): AppThunk => (dispatch) => {
  if (isResting) return;
  isResting = true;
  const goOn = () => {
    isResting = false;
    dispatch(sync());
  };
  setTimeout(goOn, Math.min(FIRST_REST * 2 ** failures, LONGEST_REST));
  failures += 1;
};

const completed =
  (own: Due): AppThunk =>
  (dispatch) => {
    due = undefined;
    failures = 0;
    dispatch(syncCompleted(own.startedAt));
    dispatch(deviceRegister(getFcmToken()));
  };

const loadDue =
  (own: Due, kind: ContentKind): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const connections = timesConnected();
    const outcome = await dispatch(loadKind(kind, own));
    const isStored = outcome === 'stored';
    if (due !== own) return isStored; // a later sync has replaced it
    if (isStored) own.kinds.delete(kind);
    else dispatch(syncFailed());
    if (own.kinds.size === 0) dispatch(completed(own));
    else if (outcome === 'cut off' && timesConnected() === connections && (await dispatch(isCutOff()))) {
      dispatch(syncOnceConnected());
    } else if (!isStored) dispatch(tryAgain());
    return isStored;
  };

/** Resolves to whether all of them are true, and to false as soon as one is not. */
const every = (them: Promise<boolean>[]) =>
  Promise.all(them.map((it) => it.then((isTrue) => isTrue || Promise.reject()))).then(
    () => true,
    () => false,
  );

/** Asks for everything at the same time and stores each answer when it comes, so that none waits for a slow one. */
const loadAll =
  (own: Due, context?: SyncContext): AppThunk<Promise<void>> =>
  async (dispatch) => {
    due = own;
    const loading = [...own.kinds].map((kind) => dispatch(loadDue(own, kind)));
    if (context) every(loading).then((areStored) => dispatch(context(areStored)));
    await Promise.all(loading);
  };

const begin =
  (kinds: ContentKind[], options: Pick<Due, 'everything' | 'parent'>, context?: SyncContext): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const startedAt = formatDate(Date.now(), DATE_FORMAT);
    const lang = getState().language.language;
    return dispatch(loadAll({ ...options, kinds: new Set(kinds), lang, startedAt }, context));
  };

/** Brings all content up to date. */
export const syncNow = (context?: SyncContext, parent?: SyncParent) => begin(syncLists().kinds, { parent }, context);

/** Loads all content again, except for optional kinds. */
export const fullSync = (context?: SyncContext) => {
  const kinds = syncLists().kinds.filter((kind) => !kind.optional);
  return begin(kinds, { everything: true }, context);
};

/** After a change of language: the next `sync` asks for everything in the new one. */
export const forgetContent = (): AppThunk => (dispatch) => {
  for (const { forget } of syncLists().kinds) if (forget !== 'not needed') dispatch(forget());
  dispatch(clearSyncState());
};

/** Loads all of a kind again, and keeps trying until it has worked. */
const reload =
  (kind: ContentKind): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if ((await dispatch(loadKind(kind, { everything: true }))) !== 'stored') dispatch(tryAgain());
  };

/**
 * Keeps the content up to date. If the last sync is old enough, it asks for changes; it also asks for whatever could
 * not be loaded before. Nothing waits for it.
 */
export const sync =
  (context?: SyncContext): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const { kinds } = syncLists();
    if (!state.network.isConnected) {
      if (context) dispatch(context(false));
      dispatch(syncOnceConnected());
      return;
    }
    if (kinds.some((kind) => kind.isOutdated?.(state))) dispatch(fullSync(context));
    else {
      for (const kind of kinds) if (kind.reloadFlag?.isSet(state) || kind.isBroken?.(state)) dispatch(reload(kind));
      if (!context && due?.lang === state.language.language) dispatch(loadAll(due));
      else if (context || isDue(state.sync.lastSyncDatetime)) dispatch(syncNow(context));
    }
    dispatch(_12HoursSync());
  };

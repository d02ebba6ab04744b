import { DATE_FORMAT } from '../../config/constants';
import { formatDate } from '../../core/helpers/dates';
import { getFcmToken } from '../../core/store/sessionFlags';
import type { AppThunk } from '../../core/store/types';
import { deviceRegister } from '../deviceRegister';
import { onceConnected } from '../outbox/connection';
import { connectionChanged } from '../outbox/network';
import { type Answer, ask, type ContentKind, RequestFailed, reload, type SyncParent } from './contentKind';
import { _12HoursSync } from './counters';
import { syncLists } from './lists';
import { isDue, syncCompleted, syncFailed } from './syncState';

/** Goes on with the flow that started a sync and waits for the content, whatever became of it. */
export type SyncContext = (stored: boolean) => AppThunk<unknown>;

const syncOnceConnected = (): AppThunk => (dispatch) => onceConnected('content sync', () => dispatch(sync()));

/** Asks for all kinds at once, and stores all answers together, or none when a request has failed. */
const fetchContent =
  (kinds: ContentKind[], everything: boolean, context?: SyncContext, parent?: SyncParent): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const startedAt = formatDate(Date.now(), DATE_FORMAT);
    const requests = kinds.map((kind) => dispatch(ask(kind, everything)));
    for (const kind of kinds) if (kind.beside) dispatch(kind.beside());
    let answers: Answer[];
    try {
      answers = await Promise.all(requests);
    } catch (error) {
      if (context) dispatch(context(false));
      dispatch(syncFailed());
      if (error instanceof RequestFailed && error.failure.why === 'no-network') {
        dispatch(connectionChanged(false)); // so that the next good probe reports a change
        dispatch(syncOnceConnected());
      }
      return;
    }
    dispatch(deviceRegister(getFcmToken()));
    const stored = await Promise.all(answers.map((answer) => answer.store()));
    if (context) dispatch(context(true));
    if (!stored.every(Boolean)) {
      dispatch(syncFailed());
      return;
    }
    dispatch(syncCompleted(startedAt));
    await Promise.all(answers.map(({ body }, at) => body && kinds[at]?.afterwards?.(body, parent)));
  };

/** Brings all content up to date. */
export const syncNow = (context?: SyncContext, parent?: SyncParent) =>
  fetchContent(syncLists().kinds, false, context, parent);

/** Loads all content anew, but for what a sync can do without. */
export const fullSync = (context?: SyncContext) =>
  fetchContent(
    syncLists().kinds.filter((kind) => !kind.optional),
    true,
    context,
  );

/**
 * Keeps the content current: asks for changes when the last sync is old enough or has failed, and repeats what an
 * earlier run has left undone. Nothing waits for it.
 */
export const sync =
  (context?: SyncContext): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const { kinds } = syncLists();
    for (const kind of kinds) if (kind.reloadFlag?.isSet(state)) dispatch(reload(kind));
    if (!state.network.isConnected) {
      if (context) dispatch(context(false));
      dispatch(syncOnceConnected());
    } else if (kinds.some((kind) => kind.isOutdated?.(state))) {
      dispatch(fullSync(context));
    } else {
      if (isDue(state.sync.lastSyncDatetime)) dispatch(syncNow(context));
      for (const kind of kinds) if (kind.isBroken?.(state)) dispatch(reload(kind));
    }
    dispatch(_12HoursSync());
  };

import { sessionOf } from '../../core/store/session';
import { getFcmToken, getPushNotficationLogin } from '../../core/store/sessionFlags';
import type { AppThunk, RootState } from '../../core/store/types';
import { deviceRegister } from '../deviceRegister';
import { _12HoursSync } from './counters';
import { type Refresh, syncLists } from './lists';
import { syncNow } from './sync';

/** Somebody is signed in, and the home feed has been shown in this run. */
const isUserAtHome = (state: RootState) => !!sessionOf(state) && getPushNotficationLogin();

const refresh =
  (steps: Refresh[]): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { language } = getState().language;
    return Promise.allSettled([
      ...steps.map((step) => dispatch(step(language))),
      dispatch(deviceRegister(getFcmToken())),
    ]);
  };

/** Refreshes the account and its children, at a start and after a sign-in. */
export const initialSync = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (isUserAtHome(getState())) await dispatch(refresh(syncLists().family));
};

let refreshing = false;

/** Refreshes everything of the user, every 30 seconds. Does nothing while the last refresh is still running. */
export const periodicSync = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (refreshing || !isUserAtHome(getState())) return;
  refreshing = true;
  try {
    const { family, user } = syncLists();
    await dispatch(refresh([...family, ...user]));
  } finally {
    refreshing = false;
  }
};

/** "Sync Now" of the drawer: everything, however long ago the last sync was. */
export const forceSync = (): AppThunk => (dispatch, getState) => {
  if (!getState().network.isConnected) return;
  dispatch(periodicSync());
  dispatch(syncNow(undefined, 'forceSync'));
  dispatch(_12HoursSync('forceSync'));
};

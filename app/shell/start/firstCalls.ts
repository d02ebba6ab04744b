import { getFcmToken, setFcmToken } from '../../core/store/sessionFlags';
import type { AppThunk } from '../../core/store/types';
import { deviceRegister } from '../../data/deviceRegister';
import { connectionKnown } from '../../data/outbox/connection';
import { getToken } from '../../data/publicToken';
import { sync } from '../../data/sync/sync';
import { initialSync } from '../../data/sync/userRefresh';
import { getUserLocation } from '../../data/userLocation';
import { goodbyeSaid } from '../../features/accounts/goodbye';
import { getSurveys } from '../../features/onboarding/surveyActions';
import { push } from '../../platform/push';

const initAction = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  await dispatch(getUserLocation());
  dispatch(getSurveys());
  await connectionKnown; // until then the state says whether the last run was connected
  if (getState().network.isConnected && getFcmToken() === '') {
    push.onNewToken((token) => {
      if (token === getFcmToken()) return;
      setFcmToken(token);
      dispatch(deviceRegister(token));
    });
    try {
      setFcmToken(await push.deviceToken());
    } catch {
      return; // the periodic sync carries on without push messages
    }
    dispatch(deviceRegister(getFcmToken()));
  }
  dispatch(initialSync());
};

/** The first requests of a run, in the background; no screen waits for them. */
export const startFirstCalls = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().token.token === '') await dispatch(getToken());
  dispatch(goodbyeSaid());
  dispatch(initAction());
  await connectionKnown;
  dispatch(sync());
};

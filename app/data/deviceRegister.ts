import { DEVICE_REGISTER_FAILED, DEVICE_REGISTER_SUCCESS, SAVE_UUID } from '../core/actionTypes';
import { timeUuid } from '../core/helpers/uuid';
import { sessionOf } from '../core/store/session';
import type { AppThunk } from '../core/store/types';
import { appVersion, platformOS } from '../platform/device';
import { deviceManufacturer, deviceModel, systemVersion } from '../platform/model';
import { getAdvertisingId } from '../platform/tracking';
import { Http } from './http';
import { withPublicToken } from './publicToken';

/** A start, a sign-in and a sync ask for the same registration within moments. */
const JUST_NOW = 20_000;
let accepted = { body: '', at: 0 };

/** Tells the server about this device, so that push messages reach it. Repeated by whoever refreshes next. */
export const deviceRegister =
  (pushToken: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const idfa = await getAdvertisingId();
    // saved before the request: a restart must not make a second device of this one
    if (!getState().device.uuid) dispatch({ type: SAVE_UUID, uuid: timeUuid() });
    const body = {
      uuid: getState().device.uuid,
      platform: platformOS,
      device_model: deviceModel,
      device_version: systemVersion,
      manufacturer: deviceManufacturer,
      isVirtual: 1,
      serial: 'unknown', // no platform tells it any more
      version: appVersion,
      user_id: sessionOf(getState())?.userId ?? '',
      device_token: String(pushToken),
      idfa,
      app_instance_id: '', // the app has no analytics SDK with an id of its own
    };
    const sent = JSON.stringify(body);
    if (sent === accepted.body && Date.now() - accepted.at < JUST_NOW) return;
    const reply = await dispatch(
      withPublicToken((token) => Http.post<{ uuid: string; device_id: number }>('users/devices', body, { token })),
    );
    if (reply.ok && (reply.status === 200 || reply.status === 201) && reply.data.uuid) {
      accepted = { body: sent, at: Date.now() };
      dispatch({ type: DEVICE_REGISTER_SUCCESS, uuid: reply.data.uuid, device_id: reply.data.device_id });
    } else {
      dispatch({ type: DEVICE_REGISTER_FAILED });
    }
  };

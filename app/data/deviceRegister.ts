import { DEVICE_REGISTER_FAILED, DEVICE_REGISTER_SUCCESS, SAVE_UUID } from '../core/actionTypes';
import { timeUuid } from '../core/helpers/uuid';
import { sessionOf } from '../core/store/session';
import { setFcmToken } from '../core/store/sessionFlags';
import type { AppThunk } from '../core/store/types';
import { appVersion, platformOS } from '../platform/device';
import { deviceManufacturer, deviceModel, phoneId, systemVersion } from '../platform/model';
import { push } from '../platform/push';
import { getAdvertisingId } from '../platform/tracking';
import { number, record, text } from './answers/readers';
import { Http } from './http';
import { withPublicToken } from './publicToken';

/**
 * What the server knows this device by. It is made before the first request that names it, be it a registration or a
 * sign-in, and saved: a restart must not make a second device of this one. A phone that was set up with another one's
 * backup is a second device: else messages would reach only one of them.
 */
export const ownUuid =
  (phone = ''): AppThunk<string> =>
  (dispatch, getState) => {
    const { uuid, madeOn } = getState().device;
    const isAnother = phone !== '' && madeOn !== '' && madeOn !== phone;
    if (!uuid || isAnother) dispatch({ type: SAVE_UUID, uuid: timeUuid(), madeOn: phone });
    else if (madeOn !== phone && phone !== '') dispatch({ type: SAVE_UUID, uuid, madeOn: phone });
    return getState().device.uuid;
  };

/** A start, a sign-in and a sync ask for the same registration within moments. */
const JUST_NOW = 20_000;

interface Registration {
  body: () => object;
  /** What has left; undefined while it waits for its turn. */
  text?: string;
  at: number;
  hasFailed: boolean;
  end?: Promise<void>;
}
let last: Registration | undefined;

const send =
  (own: Registration): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const leave = () => {
      const body = own.body();
      Object.assign(own, { text: JSON.stringify(body), at: Date.now() });
      return body;
    };
    const reply = await dispatch(
      withPublicToken((token) =>
        Http.post('users/devices', leave, { token, reads: record({ uuid: text, device_id: number }), arrived: null }),
      ),
    );
    if (reply.ok && (reply.status === 200 || reply.status === 201) && reply.data.uuid) {
      dispatch({ type: DEVICE_REGISTER_SUCCESS, uuid: reply.data.uuid, device_id: reply.data.device_id });
    } else {
      own.hasFailed = true;
      dispatch({ type: DEVICE_REGISTER_FAILED });
    }
  };

/** At the start there may have been no way to the push service. Without a token the server would forget the last one. */
async function askAgain(): Promise<string> {
  const token = await push.deviceToken().catch(() => '');
  if (token) setFcmToken(token);
  return token;
}

/** Tells the server about this device, so that push messages reach it. Repeated by whoever refreshes next. */
export const deviceRegister =
  (knownToken: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const pushToken = knownToken || (await askAgain());
    const idfa = await getAdvertisingId();
    const uuid = dispatch(ownUuid(await phoneId()));
    const body = () => ({
      uuid,
      platform: platformOS,
      device_model: deviceModel,
      device_version: systemVersion,
      manufacturer: deviceManufacturer,
      isVirtual: 1,
      serial: 'unknown', // no platform tells it any more
      version: appVersion,
      user_id: sessionOf(getState())?.userId ?? '',
      device_token: pushToken,
      idfa,
      app_instance_id: '', // the app has no analytics SDK with an id of its own
    });
    if (last && !last.hasFailed) {
      if (!last.text) last.body = body;
      if (!last.text || (last.text === JSON.stringify(body()) && Date.now() - last.at < JUST_NOW)) return last.end;
    }
    last = { body, at: 0, hasFailed: false };
    last.end = dispatch(send(last));
    return last.end;
  };

import { APP_START_VERSION } from '../config/constants';
import { GET_APP_VERSION, GET_USER_LOCATION_FAILD, GET_USER_LOCATION_SUCESS } from '../core/actionTypes';
import { commonProperties, eventsMixpanel } from '../core/analytics/events';
import { report } from '../core/analytics/report';
import { sessionOf } from '../core/store/session';
import { setMixPnelIdentify, setUserCountry } from '../core/store/sessionFlags';
import type { AppThunk } from '../core/store/types';
import { buildNumber } from '../platform/device';
import { maybe, record, text } from './answers/readers';
import { Http } from './http';
import { withPublicToken } from './publicToken';

const location = record({ data: maybe(record({ ip_country_code: text })) });

/** False: the country is not known. */
const reads = (told: unknown) => told !== false && location(told);

const identifyUser = (): AppThunk => (_, getState) => {
  const session = sessionOf(getState());
  if (!session) return;
  setMixPnelIdentify(true);
  eventsMixpanel('identify', String(session.userId));
  const { first_name: $first_name = '', last_name: $last_name = '', email, id } = getState().user.user;
  const $created = commonProperties(getState()).date;
  if (id !== undefined) eventsMixpanel('peopleSet', { $email: email ?? '', $first_name, $last_name, $created });
};

/**
 * Asks for the country of the device's network address, which decides about analytics, and notes the build that got
 * the answer: an update's reloads have then been ordered.
 */
export const getUserLocation = (): AppThunk<Promise<void>> => async (dispatch) => {
  const reply = await dispatch(withPublicToken((token) => Http.get('location', {}, { token, reads })));
  if (!reply.ok || reply.status !== 200) {
    dispatch({ type: GET_USER_LOCATION_FAILD });
    return;
  }
  if (reply.data !== false) {
    const { data: country } = reply.data;
    if (country) {
      setUserCountry(country.ip_country_code); // the events below depend on it
      dispatch({ type: GET_USER_LOCATION_SUCESS, payload: country });
    }
    dispatch(identifyUser());
    dispatch(report('wl_visit', { app_start_version: APP_START_VERSION }));
  }
  dispatch({ type: GET_APP_VERSION, appBuildNummber: buildNumber });
};

import { APP_SIGNUP_VERSION } from '../../config/constants';
import { ADD_USER_SUCCESS } from '../../core/actionTypes';
import {
  commonProperties,
  eventsAppsFlyer,
  eventsFaceBook,
  eventsFireBase,
  eventsMixpanel,
} from '../../core/analytics/events';
import { sessionOf } from '../../core/store/session';
import { getMixPnelIdentify, setMixPnelIdentify } from '../../core/store/sessionFlags';
import type { AppThunk } from '../../core/store/types';
import { showLoadingScreens } from '../onboarding/showLoadingScreens';

/** Tells analytics of the new account and ends the sign-up's loader. */
export const addUserSuccess = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const { first_name = '', last_name = '', email = '' } = state.user.user;
  const userId = sessionOf(state)?.userId;
  const common = { ...commonProperties(state), app_signup_version: APP_SIGNUP_VERSION };
  const user_name = `${first_name} ${last_name}`;

  if (userId !== undefined && !getMixPnelIdentify()) {
    setMixPnelIdentify(true);
    eventsMixpanel('identify', String(userId));
  }
  eventsMixpanel('peopleSet', {
    $email: email,
    $first_name: first_name,
    $last_name: last_name,
    $created: common.date,
  });
  const registration = { ...common, user_email: email, user_name };
  eventsMixpanel('wl_registration', registration);
  eventsFaceBook('fb_mobile_complete_registration', { fb_currency: 'USD', ...common, user_name });
  eventsAppsFlyer('af_complete_registration', registration);
  eventsFireBase('wl_registration', { ...common, user_id: userId ?? '', user_ml_addr: email, user_name });
  dispatch({ type: ADD_USER_SUCCESS });
};

/** Leads a parent who has entered a child before the sign-up to the first screen. */
export const _campaignNavigation =
  (parent: string): AppThunk =>
  (dispatch, getState) => {
    const { kids, user, promos } = getState();
    dispatch(
      showLoadingScreens(
        kids.kid,
        user.user,
        parent,
        promos.myFeedLoadingScreensDate,
        promos.myFeedLoadingScreensCount,
      ),
    );
  };

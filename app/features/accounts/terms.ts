import { TERMS_OF_USE_VERSION } from '../../config/constants';
import { ACCEPT_TERMS_FAILED, ACCEPT_TERMS_SUCCESS } from '../../core/actionTypes';
import { formatDate } from '../../core/helpers/dates';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Http } from '../../data/http';

/** The form in which an acceptance is kept: local time, English in every language. */
export const acceptanceTime = (at: Date) => formatDate(at, 'ddd MMM DD YYYY HH:mm:ss [GMT]ZZ');

/** Records that the signed-in user has accepted the terms of use. */
export const acceptTerms = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userId, token } = signedIn(getState());
  const body = {
    terms_of_use_accepted: acceptanceTime(new Date()),
    terms_of_use_version: TERMS_OF_USE_VERSION,
  };
  const reply = await Http.put(`users/${userId}/acceptterms`, body, { token, arrived: null });
  const accepted = reply.ok && (reply.status === 200 || reply.status === 201);
  dispatch({ type: accepted ? ACCEPT_TERMS_SUCCESS : ACCEPT_TERMS_FAILED });
};

import { strings } from '../../config/strings';
import {
  CLEAR_RESET_PASSWORD_STATE,
  FORGOT_PASSWORD_FAILED,
  FORGOT_PASSWORD_LOADING,
  FORGOT_PASSWORD_SUCCESS,
  RESET_PASSWORD_FAILED,
  RESET_PASSWORD_LOADING,
  RESET_PASSWORD_SUCCESS,
} from '../../core/actionTypes';
import { resetAndNavigate } from '../../core/navigation/service';
import { sessionOf, signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { isUnheard } from '../../data/failure';
import { showFailure } from '../../data/failureAlerts';
import { Http } from '../../data/http';
import { withPublicToken } from '../../data/publicToken';
import { showAlert } from '../../platform/alert';
import { signInAgain } from './account';
import { openLogin } from './logout';
import { askForSession } from './signInRequest';
import { updatePasswordFailed, updatePasswordSuccess, updatingPassword } from './userActions';

/** Has the server mail a link with which a new password can be set. */
export const forgotPassword =
  (email: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const lang = getState().language.language;
    dispatch({ type: FORGOT_PASSWORD_LOADING });
    const reply = await dispatch(
      withPublicToken((token) => Http.post('users/password/recovery', { email, lang }, { token, arrived: null })),
    );
    if (reply.ok && reply.status === 200) {
      dispatch({ type: FORGOT_PASSWORD_SUCCESS });
      showAlert('', strings('confirmation_mail'), [{ text: 'OK' }]);
      return;
    }
    dispatch({ type: FORGOT_PASSWORD_FAILED });
    if (!reply.ok) showFailure(reply);
  };

/**
 * Whether this is the password of the account. The server counts wrong ones, so after a refusal it is not asked again.
 * The check starts a session, which ends at once.
 */
const isPassword = (email: string, password: string): AppThunk<() => Promise<boolean>> => {
  let isRefused = false;
  return (dispatch, getState) => async () => {
    if (isRefused) return false;
    const reply = await dispatch(askForSession({ email, password }));
    isRefused = !isUnheard(reply);
    if (!reply.ok || !reply.data.token) return false;
    const { userId, token } = reply.data;
    Http.put('logout', { uuid: getState().device.uuid }, { token, query: { userId }, arrived: null });
    return true;
  };
};

/** Sets a new password with the token of the mailed link. */
export const resetPassword =
  (linkToken: string, email: string, password: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: RESET_PASSWORD_LOADING });
    const arrived = dispatch(isPassword(email, password));
    const body = { email, password: password.trim() };
    const reply = await Http.post('users/reset', body, { token: linkToken, arrived });
    if (reply.ok && reply.status === 200) {
      dispatch({ type: CLEAR_RESET_PASSWORD_STATE });
      // a page that is open still holds the old password
      if (sessionOf(getState())) dispatch(openLogin());
      else resetAndNavigate('Login');
      dispatch({ type: RESET_PASSWORD_SUCCESS });
      return;
    }
    dispatch({ type: RESET_PASSWORD_FAILED });
    if (!reply.ok) showFailure(reply);
  };

/** Changes the signed-in user's password, who then signs in again with the new one. */
export const updatePassword =
  ({ oldPassword, newPassword }: { oldPassword: string; newPassword: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { userId, token } = signedIn(getState());
    dispatch(updatingPassword());
    const body = { oldPassword: oldPassword.trim(), newPassword: newPassword.trim() };
    const arrived = dispatch(isPassword(getState().user.user.email ?? '', newPassword));
    const reply = await Http.post(`users/${userId}/update`, body, { token, arrived });
    if (reply.ok && reply.status === 200) {
      dispatch(updatePasswordSuccess());
      dispatch(signInAgain());
      return;
    }
    dispatch(updatePasswordFailed());
    if (!reply.ok) showFailure(reply);
  };

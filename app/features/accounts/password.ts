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
import { navigate } from '../../core/navigation/service';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { showFailure } from '../../data/failureAlerts';
import { Http } from '../../data/http';
import { withPublicToken } from '../../data/publicToken';
import { showAlert } from '../../platform/alert';
import { signInAgain } from './account';
import { updatePasswordFailed, updatePasswordSuccess, updatingPassword } from './userActions';

/** Has the server mail a link with which a new password can be set. */
export const forgotPassword =
  (email: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const lang = getState().language.language;
    dispatch({ type: FORGOT_PASSWORD_LOADING });
    const reply = await dispatch(
      withPublicToken((token) => Http.post('users/password/recovery', { email, lang }, { token })),
    );
    if (reply.ok && reply.status === 200) {
      dispatch({ type: FORGOT_PASSWORD_SUCCESS });
      showAlert('', strings('confirmation_mail'), [{ text: 'OK' }]);
      return;
    }
    dispatch({ type: FORGOT_PASSWORD_FAILED });
    if (!reply.ok) showFailure(reply);
  };

/** Sets a new password with the token of the mailed link. */
export const resetPassword =
  (linkToken: string, email: string, password: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: RESET_PASSWORD_LOADING });
    const reply = await Http.post('users/reset', { email, password: password.trim() }, { token: linkToken });
    if (reply.ok && reply.status === 200) {
      dispatch({ type: CLEAR_RESET_PASSWORD_STATE });
      navigate('Login');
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
    const reply = await Http.post(`users/${userId}/update`, body, { token });
    if (reply.ok && reply.status === 200) {
      dispatch(updatePasswordSuccess());
      dispatch(signInAgain());
      return;
    }
    dispatch(updatePasswordFailed());
    if (!reply.ok) showFailure(reply);
  };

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
import { signedIn } from '../../core/store/session';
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

/** The change that was last sent without an answer: it may have arrived, and the server takes it only once. */
let unheard: 'by link' | 'by hand' | undefined;

/** Whether this is the account's password. The session that the question begins ends at once. */
const isPassword =
  (email: string, password: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const reply = await dispatch(askForSession({ email, password }));
    if (!reply.ok || !reply.data.token) return false;
    const { userId, token } = reply.data;
    Http.put('logout', { uuid: getState().device.uuid }, { token, query: { userId } });
    return true;
  };

/** Sets a new password with the token of the mailed link. */
export const resetPassword =
  (linkToken: string, email: string, password: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: RESET_PASSWORD_LOADING });
    const reply = await Http.post('users/reset', { email, password: password.trim() }, { token: linkToken });
    const isRefused = unheard === 'by link' && !reply.ok && !isUnheard(reply);
    const hasArrived = isRefused && (await dispatch(isPassword(email, password)));
    unheard = isUnheard(reply) || (isRefused && !hasArrived) ? 'by link' : undefined;
    if ((reply.ok && reply.status === 200) || hasArrived) {
      dispatch({ type: CLEAR_RESET_PASSWORD_STATE });
      dispatch(openLogin());
      dispatch({ type: RESET_PASSWORD_SUCCESS });
      return;
    }
    dispatch({ type: RESET_PASSWORD_FAILED });
    if (!reply.ok) showFailure(reply);
  };

const WRONG_OLD_PASSWORD = 7004;

/** Changes the signed-in user's password, who then signs in again with the new one. */
export const updatePassword =
  ({ oldPassword, newPassword }: { oldPassword: string; newPassword: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { userId, token } = signedIn(getState());
    dispatch(updatingPassword());
    const body = { oldPassword: oldPassword.trim(), newPassword: newPassword.trim() };
    const reply = await Http.post(`users/${userId}/update`, body, { token });
    const isOldGone = unheard === 'by hand' && !reply.ok && 'code' in reply && reply.code === WRONG_OLD_PASSWORD;
    const hasArrived = isOldGone && (await dispatch(isPassword(getState().user.user.email ?? '', newPassword)));
    unheard = isUnheard(reply) || (isOldGone && !hasArrived) ? 'by hand' : undefined;
    if ((reply.ok && reply.status === 200) || hasArrived) {
      dispatch(updatePasswordSuccess());
      dispatch(signInAgain());
      return;
    }
    dispatch(updatePasswordFailed());
    if (!reply.ok) showFailure(reply);
  };

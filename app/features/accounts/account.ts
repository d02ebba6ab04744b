import { type Language, strings } from '../../config/strings';
import { resetAndNavigate } from '../../core/navigation/service';
import { enteredForms } from '../../core/store/form';
import { sessionOf, signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { byName, inData, number } from '../../data/answers/readers';
import { failureSummary } from '../../data/failure';
import { showLost } from '../../data/failureAlerts';
import { Http } from '../../data/http';
import { withJustSaved } from '../../data/justSaved';
import { getUserPollData } from '../feed/polls';
import { logout } from './logout';
import { getUserFailed, getUserSuccess, setUserDetailes, updateTipFavourite, updateUserType } from './userActions';
import { type UserAnswer, type UserRecord, userAnswer } from './userRecords';

const userRecord = (answer: UserAnswer): UserRecord => ({
  id: answer.id,
  email: answer.email,
  first_name: answer.first_name,
  last_name: answer.last_name,
  dob: answer.dob,
  pro: answer.pro,
  terms_of_use_accepted: answer.terms_of_use_accepted,
  cdate: answer.cdate,
  user_feedback_response_status: answer.user_feedback_response_status,
});

/** The server has ended the session, or the password has been changed: the user has to sign in again. */
export const signInAgain = (): AppThunk => (dispatch) => {
  dispatch(logout()); // first, since opening "Login" empties the session that the request needs
  resetAndNavigate('Login');
};

/** Another device has ended the session, and with it whatever is being entered here. */
const endedElsewhere = (): AppThunk => (dispatch, getState) => {
  const { form, logout } = getState();
  if (enteredForms(form).length > 0 && !logout.loggingOut) showLost([strings('not_saved_entry')]);
  dispatch(signInAgain());
};

/** Fetches the account. It can also find that this device is to be signed out. */
export const getUser = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userId, token } = signedIn(getState());
  const reply = await Http.get(`users/${userId}`, {}, { token, reads: inData(userAnswer) });
  if (sessionOf(getState())?.token !== token) return; // signed out, or somebody else by now
  if (!reply.ok) {
    dispatch(getUserFailed(failureSummary(reply)));
    if (reply.why === 'signed-out') dispatch(endedElsewhere());
    return;
  }
  if (reply.status !== 200) return;
  const answer = reply.data;
  if (answer.devices?.[getState().device.uuid]) {
    dispatch(endedElsewhere());
    return;
  }
  dispatch(updateTipFavourite(withJustSaved('tips', answer.favorite_tips, ({ tip_id }) => tip_id, getState())));
  dispatch(getUserPollData());
  const [user = userRecord(answer)] = withJustSaved('user', [userRecord(answer)], ({ id }) => id, getState());
  dispatch(getUserSuccess(user));
  dispatch(setUserDetailes(user, getState().user.language));
};

/** The roles a child can be shared with, titled in the given language. */
export const getUserType =
  (lang: Language): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { userId, token } = signedIn(getState());
    const reads = inData(byName(number));
    const reply = await Http.get(`users/${userId}/typeofusers`, { lang }, { token, reads });
    if (reply.ok && reply.status === 200) dispatch(updateUserType(reply.data));
  };

import { strings } from '../../config/strings';
import { LOADING_LOGOUT, LOGOUT_SUCCESS } from '../../core/actionTypes';
import { resetAndNavigate } from '../../core/navigation/service';
import { dropUnreadable } from '../../core/store/savedState';
import { signedIn } from '../../core/store/session';
import { setMixPnelIdentify, setPushNotficationLogin } from '../../core/store/sessionFlags';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import { Http } from '../../data/http';
import { hasUnsent, whenSent } from '../../data/outbox/unsent';
import { showAlert } from '../../platform/alert';
import { KeyValue } from '../../platform/keyValue';
import { forgetPickedFiles } from '../../platform/pickedFiles';
import { forgetAssistant } from '../assistant/conversation';
import { clearWaitingKid } from '../children/addChildKeys';
import { tidyPhotos } from '../children/photos';
import { updateTeacherCodeAttributes, updateUtmAttributes } from './userActions';

/** So long a logout waits for what the parent has just entered. */
const LAST_WORDS = 4000;
/** And for the server, which can do without the news. */
const GOODBYE = 6000;

/** What the rating prompt and the links remember of the signed-in family. */
const PERSONAL_ENTRIES = ['show_Rating_Alert_1st_Time', 'show_Rating_Alert_21_Days', 'user_Done_Rating', 'isLoggedIn'];

/**
 * Takes everything of the signed-in family off this device, so that the next user finds and sends nothing of it. The
 * session goes first: whatever happens then, the app opens signed out.
 */
export const forgetFamily = (): AppThunk => (dispatch, getState) => {
  const { token } = signedIn(getState());
  dispatch({ type: LOGOUT_SUCCESS });
  Http.abortReads(token); // their answers would fill the store again
  setMixPnelIdentify(false);
  setPushNotficationLogin(false);
  dispatch(forgetAssistant());
  dispatch(tidyPhotos()); // none is left
  forgetPickedFiles();
  KeyValue.setMany(Object.fromEntries(PERSONAL_ENTRIES.map((name) => [name, null]))).catch(() => undefined);
  dropUnreadable().catch(() => undefined);
  // Last, and nobody waits for them: during a content sync the database has much to do first.
  Database.clearClassPositionsTable();
  Database.clearClassTable();
};

/** Ends the session, on the server if it can be reached and on this device in any case. */
export const logout = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().logout.loggingOut) return;
  const { userId, token } = signedIn(getState());
  const { uuid } = getState().device;
  dispatch(forgetAssistant()); // an answer on its way is dropped
  dispatch({ type: LOADING_LOGOUT });
  await dispatch(whenSent(LAST_WORDS));
  const reply = await Http.put('logout', { uuid }, { token, query: { userId }, timeout: GOODBYE });
  dispatch(forgetFamily());
  if (hasUnsent(getState(), userId)) showAlert(strings('not_sent_yet'), strings('not_sent_until_sign_in'));
  clearWaitingKid();
  if (reply.ok) {
    dispatch(updateUtmAttributes([]));
    dispatch(updateTeacherCodeAttributes([]));
  }
  resetAndNavigate('EmailScreen');
};

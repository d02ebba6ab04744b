import { strings } from '../../config/strings';
import { END_NOTED, LOADING_LOGOUT, LOGOUT_SUCCESS } from '../../core/actionTypes';
import { navigateBack, resetAndNavigate } from '../../core/navigation/service';
import { dropUnreadable } from '../../core/store/savedState';
import { sessionOf, signedIn } from '../../core/store/session';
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
import { goodbyeSaid } from './goodbye';
import { updateTeacherCodeAttributes, updateUtmAttributes } from './userActions';

/** A logout waits this long for what the parent has just entered. */
const LAST_WORDS = 4000;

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

/** Ends the session first on this device, where the next start would go on with it, and then on the server. */
const endSession = (): AppThunk => (dispatch, getState) => {
  const { userId, token } = signedIn(getState());
  const { uuid } = getState().device;
  dispatch(forgetFamily());
  clearWaitingKid();
  if (hasUnsent(getState(), userId)) showAlert(strings('not_sent_yet'), strings('not_sent_until_sign_in'));
  dispatch(goodbyeSaid({ userId, token, uuid })).then((isHeard) => {
    if (!isHeard) return;
    dispatch(updateUtmAttributes([]));
    dispatch(updateTeacherCodeAttributes([]));
  });
};

/** For a session that is about to end: should the app be closed before, its next start does it. */
export const noteEnd = () => ({ type: END_NOTED }) as const;

/** Ends what the last run has noted. */
export const endNotedSession = (): AppThunk => (dispatch, getState) => {
  if (getState().logout.isNoted) dispatch(endSession());
};

/** Signs out, whether or not the server can be reached. */
export const logout = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().logout.loggingOut) return;
  dispatch(noteEnd());
  dispatch(forgetAssistant()); // an answer on its way is dropped
  dispatch({ type: LOADING_LOGOUT });
  await dispatch(whenSent(LAST_WORDS));
  dispatch(endSession());
  resetAndNavigate('EmailScreen');
};

/** Leads to the sign-in. The pages of a family that is still signed in would lie below it without their session. */
export const openLogin = (): AppThunk => (dispatch, getState) => {
  if (!sessionOf(getState())) return navigateBack('Login');
  dispatch(endSession());
  resetAndNavigate('Login');
};

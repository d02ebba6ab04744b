import type { Language } from '../../config/strings';
import { strings } from '../../config/strings';
import { EDIT_USER_FAILED, EDITING_USER, GET_USER_SUCCESS } from '../../core/actionTypes';
import { isSameText } from '../../core/helpers/sameText';
import { resetAndNavigate } from '../../core/navigation/service';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { showFailure } from '../../data/failureAlerts';
import { Http } from '../../data/http';
import { justSaved } from '../../data/justSaved';
import { type SyncContext, sync } from '../../data/sync/sync';
import { showAlert } from '../../platform/alert';
import { atMost } from '../../platform/inTime';
import { getClassesBookmarks } from '../classCatalogue/bookmarks';
import { browseClasses } from '../classCatalogue/browse';
import { getBookMarkedArticles } from '../feed/articleActions';
import { getFavouriteFeedVideos } from '../feed/feedVideoActions';
import { getUser, getUserType } from './account';
import { changeContentLanguage } from './contentLanguage';
import { editUserSuccess, updateArticleFavourite, updateUserType } from './userActions';
import type { UserRecord } from './userRecords';

/** Ends the save once the content in the new language has come, or cannot be had now. */
const openHomeFeed: SyncContext = () => (dispatch) => {
  dispatch(editUserSuccess());
  resetAndNavigate('DrawerStack');
};

/** Whether the server holds the names of an account that has had others; of its language no answer tells. */
const isRenamed =
  (before: Partial<UserRecord>, names: AccountChange['names']): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    await dispatch(getUser());
    const { user } = getState().user;
    const fields = Object.keys(names) as (keyof typeof names)[];
    return (
      fields.some((name) => names[name] !== before[name]) &&
      fields.every((name) => isSameText(user[name] ?? '', names[name] ?? ''))
    );
  };

export interface AccountChange {
  /** What has been entered; the other name is the account's. */
  names: Partial<Pick<UserRecord, 'first_name' | 'last_name'>>;
  lang: Language;
}

/** A save waits this long to read the account as it is now. */
const FRESH_WITHIN = 3000;

/** Saves the account. The language chosen with it becomes the app's, with all content. */
export const editUser =
  ({ names, lang }: AccountChange): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { userId, token } = signedIn(getState());
    dispatch({ type: EDITING_USER });
    await atMost(FRESH_WITHIN, dispatch(getUser())); // another phone of the account may have changed the rest
    const before = getState().user.user;
    const { first_name, last_name, email } = before;
    const record = { first_name, last_name, email, ...names, password: '', user_id: userId, lang };
    const reply = await Http.put('users', record, { token, arrived: () => dispatch(isRenamed(before, names)) });
    if (!reply.ok || reply.status !== 200) {
      dispatch({ type: EDIT_USER_FAILED });
      if (reply.ok) showAlert('', strings('something_went_wrong_on_server'));
      else showFailure(reply);
      return;
    }
    dispatch(justSaved({ of: 'user', id: userId, from: { first_name, last_name }, to: names }));
    dispatch({ type: GET_USER_SUCCESS, user: { ...getState().user.user, ...names } });
    if (getState().language.language === lang) {
      dispatch(getUser());
      dispatch(editUserSuccess());
      resetAndNavigate('DrawerStack');
      return;
    }
    dispatch(updateArticleFavourite([]));
    dispatch(changeContentLanguage(lang));
    dispatch(browseClasses(lang, getState().kids.kid));
    dispatch(getClassesBookmarks());
    dispatch(getBookMarkedArticles());
    dispatch(getFavouriteFeedVideos(lang));
    dispatch(getUser());
    dispatch(updateUserType({})); // those of the old language; the pages that show them ask again
    dispatch(getUserType(lang));
    dispatch(sync(openHomeFeed));
  };

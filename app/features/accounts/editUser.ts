import type { Language } from '../../config/strings';
import { strings } from '../../config/strings';
import { EDIT_USER_FAILED, EDITING_USER } from '../../core/actionTypes';
import { resetAndNavigate } from '../../core/navigation/service';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { showFailure } from '../../data/failureAlerts';
import { Http } from '../../data/http';
import { type SyncContext, sync } from '../../data/sync/sync';
import { showAlert } from '../../platform/alert';
import { getClassesBookmarks } from '../classCatalogue/bookmarks';
import { browseClasses } from '../classCatalogue/browse';
import { getBookMarkedArticles } from '../feed/articleActions';
import { getFavouriteFeedVideos } from '../feed/feedVideoActions';
import { getUser, getUserType } from './account';
import { changeContentLanguage } from './contentLanguage';
import { editUserSuccess, updateArticleFavourite } from './userActions';

/** Ends the save once the content in the new language has come, or cannot be had now. */
const openHomeFeed: SyncContext = () => (dispatch) => {
  dispatch(editUserSuccess());
  resetAndNavigate('DrawerStack');
};

export interface EditRecord {
  first_name: string;
  last_name: string;
  email: string;
  /** Empty: the password stays. */
  password: string;
  user_id: number;
  lang: Language;
}

/** Saves the account. The language chosen with it becomes the app's, with all content. */
export const editUser =
  (record: EditRecord): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { token } = signedIn(getState());
    dispatch({ type: EDITING_USER });
    const reply = await Http.put('users', record, { token });
    if (!reply.ok || reply.status !== 200) {
      dispatch({ type: EDIT_USER_FAILED });
      if (reply.ok) showAlert('', strings('something_went_wrong_on_server'));
      else showFailure(reply);
      return;
    }
    if (getState().language.language === record.lang) {
      dispatch(getUser());
      dispatch(editUserSuccess());
      resetAndNavigate('DrawerStack');
      return;
    }
    dispatch(updateArticleFavourite([]));
    dispatch(changeContentLanguage(record.lang));
    dispatch(browseClasses(record.lang, getState().kids.kid));
    dispatch(getClassesBookmarks());
    dispatch(getBookMarkedArticles());
    dispatch(getFavouriteFeedVideos(record.lang));
    dispatch(getUser());
    dispatch(getUserType(record.lang));
    dispatch(sync(openHomeFeed));
  };

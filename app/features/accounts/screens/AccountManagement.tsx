import { useEffect } from 'react';
import { commonProperties, eventsFireBase, eventsMixpanel } from '../../../core/analytics/events';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { onLanguageChange } from '../languageActions';
import { clearAccountState, clearLoaderValues } from '../userActions';
import { EditAccount } from './EditAccount';
import { SignUp } from './SignUp';

const openForm = (): AppThunk => (dispatch, getState) => {
  const { user } = getState();
  if (user.user.id === undefined) {
    dispatch(clearAccountState());
    dispatch(onLanguageChange(user.language)); // the clearing would choose English
  }
  const properties = { ...commonProperties(getState()), language: user.language };
  eventsMixpanel('wl_page_edit_account', properties);
  eventsFireBase('wl_page_edit_account', properties);
  dispatch(clearLoaderValues());
};

/** A language chosen and not saved must not come with the next sign-in or save. */
const closeForm = (): AppThunk => (dispatch, getState) => {
  dispatch(onLanguageChange(getState().language.language));
};

/** The account form: a new family signs up with it, a signed-in one changes its account. */
export function AccountManagement() {
  const dispatch = useAppDispatch();
  const params = useRouteParams<'AccountCreation' | 'AccountManagement'>();
  useEffect(() => {
    dispatch(openForm());
    return () => {
      dispatch(closeForm());
    };
  }, [dispatch]);
  return params.isAccountEdit ? <EditAccount /> : <SignUp {...params} />;
}

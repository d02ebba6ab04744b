import { TODAY_DATE_FORMAT } from '../../config/constants';
import { failureText, strings } from '../../config/strings';
import { ADD_CHILD, LOGIN_SUCCESS } from '../../core/actionTypes';
import { report } from '../../core/analytics/report';
import { formatDate } from '../../core/helpers/dates';
import { navigate, resetNavigation } from '../../core/navigation/service';
import { type Session, sessionOf } from '../../core/store/session';
import { getFcmToken, getUserCountry } from '../../core/store/sessionFlags';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import { deviceRegister } from '../../data/deviceRegister';
import { failureSummary } from '../../data/failure';
import { reportNoAnswer } from '../../data/failureAlerts';
import type { Failure, Reply } from '../../data/http';
import { getToken } from '../../data/publicToken';
import { _12HoursSync } from '../../data/sync/counters';
import { sync } from '../../data/sync/sync';
import { initialSync } from '../../data/sync/userRefresh';
import { getUserLocation } from '../../data/userLocation';
import { showAlert } from '../../platform/alert';
import { atMost } from '../../platform/inTime';
import { myClasses } from '../attendedClasses/enrolments';
import { classesPositions } from '../attendedClasses/positions';
import { clearWaitingKid } from '../children/addChildKeys';
import { clearKidsState, getKids, updateTdate } from '../children/kidsActions';
import { getKidsPrograms } from '../children/programActions';
import { getClassesBookmarks } from '../classCatalogue/bookmarks';
import { fetchTeacherInfo } from '../classCatalogue/explore';
import { clearClassPositionsMdate } from '../classCatalogue/learnActions';
import { getBookMarkedArticles } from '../feed/articleActions';
import { getFavouriteFeedVideos } from '../feed/feedVideoActions';
import { saveGrowthSetting } from '../milestones/vitalsActions';
import { fetchUserInvitations } from '../sharing/invitationsActions';
import { getUser } from './account';
import { updateAttributionIos, validateClassAttribute } from './attribution';
import { goodbyeSaid } from './goodbye';
import { incorrectPassword, loadingCompleted, loginFailed, loginLoading, PASSWORD_MISMATCH } from './login';
import { forgetFamily } from './logout';
import { forgotPassword } from './password';
import { askForSession, type SignIn } from './signInRequest';

const NO_ACCOUNT = 7001;

/** The sign-in screens show a loader until the home feed opens; a sign-up does its own routing. */
const FROM_SIGN_IN = 'LOGIN';

const tokenRefused = (reply: Reply) =>
  !reply.ok && (reply.why === 'signed-out' || ('status' in reply && reply.status === 403));

/** After a sign-in a loader is shown for this time at most. The home feed can wait for the rest itself. */
const LONGEST_WAIT = 6000;

/** Signs in. Whatever goes wrong is shown here; the caller learns of it by the reply. */
export const login =
  (attempt: SignIn): AppThunk<Promise<Reply<Session>>> =>
  async (dispatch, getState) => {
    const fromSignIn = attempt.parent === FROM_SIGN_IN;
    if (fromSignIn) dispatch(loginLoading());
    await dispatch(goodbyeSaid());

    let reply = await dispatch(askForSession(attempt));
    if (tokenRefused(reply)) {
      await dispatch(getToken());
      await dispatch(getUserLocation());
      await dispatch(initialSync());
      await dispatch(sync());
      reply = await dispatch(askForSession(attempt));
    }
    if (!reply.ok) {
      dispatch(refused(attempt, reply));
      return reply;
    }
    if (reply.status !== 200 || !reply.data.token) {
      dispatch(loginFailed({ name: 'server', message: '', status: reply.status }));
      showAlert('', strings('something_went_wrong_on_server'));
      return reply;
    }

    const session = reply.data;
    // The account may never have been had: who was here is known from the sign-in, too.
    const previous = sessionOf(getState())?.userId ?? getState().user.user.id;
    if (previous !== undefined && previous !== session.userId) {
      dispatch(forgetFamily());
      if (attempt.parent !== ADD_CHILD) clearWaitingKid(); // else it was entered for this account
      if (fromSignIn) dispatch(loginLoading()); // the clearing has ended it
    } else if (previous === undefined) {
      dispatch(clearClassPositionsMdate());
      Database.clearClassPositionsTable(); // the app may have been closed before the last logout got there
    }
    dispatch(clearKidsState());
    dispatch({ type: LOGIN_SUCCESS, payload: session, isSignUp: attempt.parent === ADD_CHILD });
    dispatch(updateTdate(formatDate(new Date(), TODAY_DATE_FORMAT)));
    dispatch(report('wl_login', { language: getState().user.language }));

    const account = dispatch(getUser());
    if (fromSignIn) dispatch(loadFamily(account));
    dispatch(deviceRegister(getFcmToken()));
    await atMost(LONGEST_WAIT, account); // who has just signed up is named to analytics
    return reply;
  };

const refused =
  (attempt: SignIn, failure: Failure): AppThunk =>
  (dispatch) => {
    const { email, password } = attempt;
    dispatch(loginFailed(failureSummary(failure)));
    if (tokenRefused(failure)) {
      showAlert('', strings('something_went_wrong'));
      return;
    }
    const isExplained = 'code' in failure && (failure.status === 401 || failure.status < 300);
    if (!isExplained) {
      dispatch(reportNoAnswer('login', failure));
      return;
    }
    if (failure.code === NO_ACCOUNT) {
      showAlert(strings('account_not_found'), strings('do_you_want_to_create_an_account'), [
        { text: strings('237') },
        { text: strings('236'), onPress: () => navigate('AddChild', { email }) },
      ]);
    } else if (failure.code === PASSWORD_MISMATCH && password === '') {
      showAlert('', strings('do_you_want_to_reset_your_password'), [
        { text: strings('237') },
        { text: strings('236'), onPress: () => dispatch(forgotPassword(email)) },
      ]);
    } else if (failure.code === PASSWORD_MISMATCH) {
      dispatch(incorrectPassword(PASSWORD_MISMATCH));
    } else {
      showAlert('', failureText(failure.code));
    }
  };

/** Fetches what the home feed shows, then opens it. What cannot be had now comes with the periodic sync. */
const loadFamily =
  (account: Promise<void>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { language } = getState().language;
    const user = sessionOf(getState())?.userId;
    dispatch(updateAttributionIos());
    dispatch(validateClassAttribute());
    dispatch(myClasses(language));
    dispatch(getClassesBookmarks());
    dispatch(fetchUserInvitations()); // a professional sees there whether a child's parent has been invited
    dispatch(classesPositions());
    dispatch(getBookMarkedArticles());
    dispatch(getFavouriteFeedVideos(language));
    dispatch(fetchTeacherInfo());
    dispatch(_12HoursSync());
    if (getUserCountry() === 'US') dispatch(saveGrowthSetting(false, false));

    await atMost(LONGEST_WAIT, Promise.all([account, dispatch(getKids()), dispatch(getKidsPrograms())]));
    // The account answer may have signed this device out.
    if (getState().logout.loggingOut || sessionOf(getState())?.userId !== user) return;
    dispatch(loadingCompleted());
    resetNavigation({ parent: 'login' });
  };

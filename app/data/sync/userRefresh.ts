import { sessionOf } from '../../core/store/session';
import { getFcmToken, getPushNotficationLogin } from '../../core/store/sessionFlags';
import type { AppThunk, RootState } from '../../core/store/types';
import { getUser } from '../../features/accounts/account';
import { getKids } from '../../features/children/kidsActions';
import { getKidsPrograms } from '../../features/children/programActions';
import { getClassesBookmarks } from '../../features/classCatalogue/bookmarks';
import { myClasses } from '../../features/classCatalogue/enrolments';
import { classesPositions } from '../../features/classCatalogue/positions';
import { getBookMarkedArticles } from '../../features/feed/articleActions';
import { getFavouriteFeedVideos } from '../../features/feed/feedVideoActions';
import { fetchUserInvitations } from '../../features/sharing/invitationsActions';
import { deviceRegister } from '../deviceRegister';
import { _12HoursSync } from './counters';
import { syncNow } from './sync';

/** Somebody is signed in, and the home feed has been shown in this run. */
const isUserAtHome = (state: RootState) => !!sessionOf(state) && getPushNotficationLogin();

const familySteps = () => [
  getUser(),
  getKids(true),
  getKidsPrograms(),
  fetchUserInvitations(),
  deviceRegister(getFcmToken()),
];

/** Refreshes the account and its children, at a start and after a sign-in. */
export const initialSync = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (isUserAtHome(getState())) await Promise.allSettled(familySteps().map((step) => dispatch(step)));
};

let refreshing = false;

/** Refreshes everything of the user, every 30 seconds. A round is left out while the last one still runs. */
export const periodicSync = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (refreshing || !isUserAtHome(getState())) return;
  refreshing = true;
  const { language } = getState().language;
  const steps: AppThunk<Promise<unknown>>[] = [
    ...familySteps(),
    myClasses(language),
    classesPositions(),
    getBookMarkedArticles(language),
    getClassesBookmarks(language),
    getFavouriteFeedVideos(language),
  ];
  await Promise.allSettled(steps.map((step) => dispatch(step)));
  refreshing = false;
};

/** "Sync Now" of the drawer: everything, however long ago the last sync was. */
export const forceSync = (): AppThunk => (dispatch, getState) => {
  if (!getState().network.isConnected) return;
  dispatch(periodicSync());
  dispatch(syncNow(undefined, 'forceSync'));
  dispatch(_12HoursSync('forceSync'));
};

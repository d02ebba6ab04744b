import { DATE_FORMAT, TODAY_DATE_FORMAT } from '../../config/constants';
import { deviceLocale, switchLanguage } from '../../config/strings';
import { formatDate } from '../../core/helpers/dates';
import { sessionOf } from '../../core/store/session';
import { setUserCountry } from '../../core/store/sessionFlags';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import { periodicSync } from '../../data/sync/userRefresh';
import { onLanguageChange, updateIsDeviceLocale, updateLanguage } from '../../features/accounts/languageActions';
import { endNotedSession } from '../../features/accounts/logout';
import { saveRemoteConfig, updateAppTracking } from '../../features/accounts/userActions';
import { myClasses } from '../../features/attendedClasses/enrolments';
import {
  addChildFlow,
  childAdded,
  clearDeepLinkData,
  onDateChanged,
  setVisiblePopover,
  updateFullCatalog,
  updateMyFeedHealthStatMdate,
  updateTdate,
  updateWlVitalsMdate,
} from '../../features/children/kidsActions';
import { browseClasses } from '../../features/classCatalogue/browse';
import { navigateToChat, purchaseCardScreen, showSharePopup } from '../../features/classCatalogue/learnActions';
import { appUpdatePopup, hotStartSeen, updateLoadingScreensLaunchDate } from '../../features/onboarding/promosActions';
import { blockInvitePopup, closeInviteModal, setActivityDetailsPage } from '../../features/sharing/invitationsActions';
import { keepReminderTimes, showReminderValue } from '../../features/sharing/remindersActions';
import { isIOS } from '../../platform/device';
import { KeyValue } from '../../platform/keyValue';
import { restoreOrientation } from '../../platform/orientation';
import { fetchRemoteConfig } from '../../platform/remoteConfig';
import { askForTracking } from '../../platform/tracking';
import { startFirstCalls } from './firstCalls';
import { reloadOutdatedContent } from './outdatedContent';

const PERIOD = 30_000;
const INSTALL_DATE = 'iosApp_Install_Date';

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** If it fails, the configuration of the last run stays. */
const loadRemoteConfig = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const config = await fetchRemoteConfig();
    dispatch(
      saveRemoteConfig({
        tdPgmConfigVariable: text(config.todays_program_start),
        class_tab_icon: text(config.class_tab_icon),
        stickyButtonConfigVariable: text(config.enroll_now_button),
        premium_loyalty_program_start_date: text(config.premium_loyalty_program_start_date),
        kidphoto_visible: config.kidphoto_visible === true,
      }),
    );
  } catch {
    // nobody waits for it
  }
};

/** Forgets the popups and unfinished steps of the last run. */
const resetTransientFlags = (): AppThunk => (dispatch, getState) => {
  dispatch(hotStartSeen(false));
  dispatch(appUpdatePopup(false));
  dispatch(setVisiblePopover(false));
  dispatch(closeInviteModal());
  dispatch(blockInvitePopup(false));
  dispatch(setActivityDetailsPage(false));
  dispatch(showSharePopup(false));
  dispatch(purchaseCardScreen(false));
  dispatch(navigateToChat(false));
  if (getState().reminders.registrationValue) dispatch(showReminderValue(true));
  const { userLocation } = getState().device;
  if (userLocation) setUserCountry(userLocation.ip_country_code);
  dispatch(clearDeepLinkData());
  dispatch(addChildFlow(false));
  dispatch(childAdded(false));
};

async function noteInstallDate() {
  try {
    if ((await KeyValue.getItem(INSTALL_DATE)) === null) {
      await KeyValue.setItem(INSTALL_DATE, formatDate(new Date(), DATE_FORMAT));
    }
  } catch {
    // the app has to start even if the storage fails
  }
}

const beginDay = (): AppThunk => (dispatch, getState) => {
  const now = new Date();
  if (!getState().promos.myFeedLoadingScreensLaunchDate) {
    dispatch(updateLoadingScreensLaunchDate(formatDate(now, TODAY_DATE_FORMAT)));
  }
  dispatch(updateTdate(formatDate(now, TODAY_DATE_FORMAT)));
  // else the first periodic check would take today for a new day, and turn back the pages of the program
  dispatch(onDateChanged());
  dispatch(updateFullCatalog(false));
  dispatch(updateWlVitalsMdate(formatDate(now, DATE_FORMAT)));
  dispatch(updateMyFeedHealthStatMdate(formatDate(now, DATE_FORMAT)));
};

/** Only the first start follows the language of the device. After that the chosen one counts. */
const chooseLanguage = (): AppThunk => (dispatch, getState) => {
  const { isDeviceLocale } = getState().language;
  if (!isDeviceLocale && deviceLocale().startsWith('es')) dispatch(updateLanguage('es'));
  const { language } = getState().language;
  switchLanguage(language);
  if (!isDeviceLocale) dispatch(updateIsDeviceLocale());
  // a sign-up was interrupted: the language chosen there has not been applied yet
  const isCutOff = sessionOf(getState()) && getState().user.user.id === undefined;
  if (!isCutOff) dispatch(onLanguageChange(language));
};

const startPeriodicWork = (): AppThunk => (dispatch) => {
  dispatch(keepReminderTimes());
  setInterval(() => {
    dispatch(periodicSync());
    dispatch(onDateChanged());
    dispatch(keepReminderTimes());
  }, PERIOD);
};

const isEmpty = (value: unknown) => !value || Object.keys(value).length === 0;

/** Lists that the content sync does not bring. */
const fillEmptyLists = (): AppThunk => (dispatch, getState) => {
  const { learn, language } = getState();
  if (!sessionOf(getState())) return;
  if (isEmpty(learn.lmsObj)) dispatch(browseClasses(language.language));
  if (isEmpty(learn.myClassesObj)) dispatch(myClasses(language.language));
};

/** Brings the app from its saved state to where the first screen can be chosen. */
export const startUp = (): AppThunk => (dispatch, getState) => {
  restoreOrientation();
  dispatch(endNotedSession());
  dispatch(resetTransientFlags());
  if (isIOS) noteInstallDate();
  dispatch(beginDay());
  dispatch(chooseLanguage());
  dispatch(reloadOutdatedContent());
  if (sessionOf(getState())) Database.open(); // the home feed will want it, and in a browser it takes a while
};

/** Work that no screen waits for. It begins after the first screen is drawn, so as not to delay it. */
export const startBackgroundWork = (): AppThunk => (dispatch) => {
  dispatch(loadRemoteConfig());
  dispatch(startFirstCalls());
  dispatch(startPeriodicWork());
  dispatch(fillEmptyLists());
  askForTracking()
    .catch(() => false)
    .then((granted) => dispatch(updateAppTracking(granted)));
};

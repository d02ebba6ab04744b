import {
  APP_UPDATE_POPUP,
  HOT_START_SEEN_IOS,
  UPDATE_LOADING_SCREENS_COUNT,
  UPDATE_LOADING_SCREENS_LAUNCH_DATE,
} from '../../core/actionTypes';

/** Notes how often the first-run loading screens have been shown, and the day they last were. */
export const updateLoadingScreensCount = (myFeedLoadingScreensCount: number, myFeedLoadingScreensDate: string) =>
  ({ type: UPDATE_LOADING_SCREENS_COUNT, myFeedLoadingScreensCount, myFeedLoadingScreensDate }) as const;
export const updateLoadingScreensLaunchDate = (myFeedLoadingScreensLaunchDate: string) =>
  ({ type: UPDATE_LOADING_SCREENS_LAUNCH_DATE, myFeedLoadingScreensLaunchDate }) as const;
/** On Android: an update of the app has been started from inside it. */
export const appUpdatePopup = (appUpdatePopupFlag: boolean) =>
  ({ type: APP_UPDATE_POPUP, appUpdatePopupFlag }) as const;
/** On iPhones: the first return to the foreground in this run has been seen. */
export const hotStartSeen = (hotStartSeenIOS: boolean) => ({ type: HOT_START_SEEN_IOS, hotStartSeenIOS }) as const;

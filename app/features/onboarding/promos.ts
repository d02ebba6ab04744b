import {
  APP_UPDATE_POPUP,
  HOT_START_SEEN_IOS,
  UPDATE_LOADING_SCREENS_COUNT,
  UPDATE_LOADING_SCREENS_LAUNCH_DATE,
} from '../../core/actionTypes';

export interface PromosState {
  /** How often the first-run loading screens have been shown. */
  myFeedLoadingScreensCount: number;
  /** The day they were last shown. */
  myFeedLoadingScreensDate: string;
  myFeedLoadingScreensLaunchDate: string | null;
  /** An immediate in-app update runs (Android). */
  appUpdatePopupFlag: boolean;
  hotStartSeenIOS: boolean;
}

export type PromosAction =
  | { type: typeof UPDATE_LOADING_SCREENS_COUNT; myFeedLoadingScreensCount: number; myFeedLoadingScreensDate: string }
  | { type: typeof UPDATE_LOADING_SCREENS_LAUNCH_DATE; myFeedLoadingScreensLaunchDate: string }
  | { type: typeof APP_UPDATE_POPUP; appUpdatePopupFlag: boolean }
  | { type: typeof HOT_START_SEEN_IOS; hotStartSeenIOS: boolean };

const initialState: PromosState = {
  myFeedLoadingScreensCount: 0,
  myFeedLoadingScreensDate: '',
  myFeedLoadingScreensLaunchDate: null,
  appUpdatePopupFlag: false,
  hotStartSeenIOS: false,
};

export function promos(state = initialState, action: PromosAction): PromosState {
  switch (action.type) {
    case UPDATE_LOADING_SCREENS_COUNT:
      return {
        ...state,
        myFeedLoadingScreensCount: action.myFeedLoadingScreensCount,
        myFeedLoadingScreensDate: action.myFeedLoadingScreensDate,
      };
    case UPDATE_LOADING_SCREENS_LAUNCH_DATE:
      return { ...state, myFeedLoadingScreensLaunchDate: action.myFeedLoadingScreensLaunchDate };
    case APP_UPDATE_POPUP:
      return state.appUpdatePopupFlag === action.appUpdatePopupFlag
        ? state
        : { ...state, appUpdatePopupFlag: action.appUpdatePopupFlag };
    case HOT_START_SEEN_IOS:
      return state.hotStartSeenIOS === action.hotStartSeenIOS
        ? state
        : { ...state, hotStartSeenIOS: action.hotStartSeenIOS };
    default:
      return state;
  }
}

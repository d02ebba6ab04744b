import type { Language } from '../../config/strings';
import * as types from '../../core/actionTypes';
import { reuse } from '../../core/helpers/references';
import type { AnyAppAction } from '../../core/store/types';
import type { FailureSummary } from '../../data/failure';
import type {
  AttributionCode,
  DomainInfo,
  OlderKidView,
  RemoteConfigValues,
  UserFeedbackData,
  UserPollData,
  UserRecord,
} from './userRecords';

export interface UserState {
  // the account and its forms
  email: string;
  firstname: string;
  lastname: string;
  /** Chosen in the account form; it becomes the app's language with a sign-up or a saved account. */
  language: Language;
  /** Empty: no account is loaded. */
  user: Partial<UserRecord>;
  error: FailureSummary | '';
  addingUser: boolean;
  addUserSuccess: boolean;
  addUserFailed: boolean;
  editingUser: boolean;
  editUserSuccess: boolean;
  editUserFailed: boolean;
  updatingPassword: boolean;
  updatePasswordSuccess: boolean;
  updatePasswordFailed: boolean;
  /** The roles a child can be shared with, by their titles in the user's language. */
  userType: Record<string, number>;
  domainInfo: DomainInfo | null;

  // kept here for other features
  favourite_tips: { tip_id: number }[];
  bookmarked_articles: { article_id: number }[];
  bookmark_count: number;
  /** Milliseconds since 1970 of the last local change. */
  favourite_articles_mdate: number | '';
  favourite_feedVideos: { feed_video_id: number }[];
  favourite_feedVideos_mdate: number | '';
  articleFavLoading: boolean;
  tipsFavLoading: boolean;
  feedVideoFavLoading: boolean;
  userPollData: UserPollData | null;
  userPollModifiedDate: string | null;
  utmAttributes: AttributionCode[];
  teacherCodeAttribute: AttributionCode[];
  userFeedbackData: UserFeedbackData | null;
  olderKidViewCount: Record<OlderKidView, number>;
  tdPgmExpTileShownDate: string;
  remoteConfigValues: RemoteConfigValues;
  appTrackingEnabled: boolean;
}

const emptyForm = { email: '', firstname: '', lastname: '' };
const noPasswordChange = { updatingPassword: false, updatePasswordSuccess: false, updatePasswordFailed: false };
const noAccountRequest = {
  addingUser: false,
  addUserSuccess: false,
  addUserFailed: false,
  editingUser: false,
  editUserSuccess: false,
  editUserFailed: false,
};

const initialState: UserState = {
  ...emptyForm,
  ...noAccountRequest,
  ...noPasswordChange,
  language: 'en',
  user: {},
  error: '',
  userType: {},
  domainInfo: null,
  favourite_tips: [],
  bookmarked_articles: [],
  bookmark_count: 0,
  favourite_articles_mdate: '',
  favourite_feedVideos: [],
  favourite_feedVideos_mdate: '',
  articleFavLoading: false,
  tipsFavLoading: false,
  feedVideoFavLoading: false,
  userPollData: null,
  userPollModifiedDate: '',
  utmAttributes: [],
  teacherCodeAttribute: [],
  userFeedbackData: null,
  olderKidViewCount: { myfeed: 0, activity: 0, milestone: 0, mychild: 0 },
  tdPgmExpTileShownDate: '',
  remoteConfigValues: {
    tdPgmConfigVariable: false,
    class_tab_icon: '',
    stickyButtonConfigVariable: 'simple cta',
    premium_loyalty_program_start_date: '',
    kidphoto_visible: false,
  },
  appTrackingEnabled: false,
};

/** Actions that replace one field, with the name under which they carry its value. */
const REPLACED: Record<string, [field: keyof UserState, carriedAs: string]> = {
  [types.ON_LANGUAGE_CHANGE]: ['language', 'language'],
  [types.GET_USER_FAILED]: ['error', 'error'],
  [types.UPDATE_USER_TYPE]: ['userType', 'payload'],
  [types.STORE_DOMAIN_DATA]: ['domainInfo', 'domainInfo'],
  [types.UPDATE_FAVOURITE_TIPS]: ['favourite_tips', 'favourite_tips'],
  [types.UPDATE_FAVOURITE_ARTICLES]: ['bookmarked_articles', 'favourite_articles'],
  [types.UPDATE_FAVOURITE_ARTICLES_COUNT]: ['bookmark_count', 'count'],
  [types.UPDATE_FAVOURITE_ARTICLES_MDATE]: ['favourite_articles_mdate', 'mdate'],
  [types.UPDATE_FAVOURITE_FEED_VIDEOS]: ['favourite_feedVideos', 'favourite_feedVideos'],
  [types.UPDATE_FAVOURITE_FEEDVIDEOS_MDATE]: ['favourite_feedVideos_mdate', 'mdate'],
  [types.ARTICLE_FAVOURITE]: ['articleFavLoading', 'payload'],
  [types.TIPS_FAVOURITE]: ['tipsFavLoading', 'payload'],
  [types.FEED_VIDEO_FAVOURITE]: ['feedVideoFavLoading', 'payload'],
  [types.UPDATE_UTM_ATTRIBUTES]: ['utmAttributes', 'utmAttributes'],
  [types.UPDATE_TEACHER_CODE_ATTRIBUTES]: ['teacherCodeAttribute', 'teacherCodeAttribute'],
  [types.FETCH_USER_FEEDBACK_SUCCESS]: ['userFeedbackData', 'userFeedbackData'],
  [types.OLDER_KID_VIEW_COUNT]: ['olderKidViewCount', 'olderKidViewCount'],
  [types.TD_PGM_EXP_TILE_SHOWN_DATE]: ['tdPgmExpTileShownDate', 'tdPgmExpTileShownDate'],
  [types.SAVE_REMOTE_CONFIG]: ['remoteConfigValues', 'remoteConfigValues'],
  [types.UPDATE_APP_TRACKING]: ['appTrackingEnabled', 'appTrackingEnabled'],
};

/** Equal fields, as every refresh brings them, leave the state as it is. */
const withFields = (state: UserState, fields: Partial<UserState>): UserState => reuse(state, { ...state, ...fields });

export function user(state = initialState, action: AnyAppAction): UserState {
  const replaced = REPLACED[action.type];
  if (replaced) return withFields(state, { [replaced[0]]: action[replaced[1]] });
  switch (action.type) {
    case types.GET_USER_SUCCESS:
      return withFields(state, { user: action.user });
    case types.SET_USER_DETAILS:
      return withFields(state, {
        email: action.user?.email ?? '',
        firstname: action.user?.first_name ?? '',
        lastname: action.user?.last_name ?? '',
        language: action.language,
      });
    case types.CLEAR_ACCOUNT_VALUES:
      return withFields(state, { ...emptyForm, ...noAccountRequest, language: 'en' });
    case types.ADDING_USER:
      return withFields(state, { addingUser: true });
    case types.ADD_USER_SUCCESS:
      return withFields(state, { addUserSuccess: true, addUserFailed: false, addingUser: false });
    case types.ADD_USER_FAILED:
      return withFields(state, { addUserSuccess: false, addUserFailed: true, addingUser: false });
    case types.EDITING_USER:
      return withFields(state, { editingUser: true });
    case types.EDIT_USER_SUCCESS:
      return withFields(state, { editUserSuccess: true, editUserFailed: false, editingUser: false });
    case types.EDIT_USER_FAILED:
      return withFields(state, { editUserSuccess: false, editUserFailed: true, editingUser: false });
    case types.CLEAR_LADER_VALUES:
      return withFields(state, { addingUser: false, editingUser: false });
    case types.UPDATING_PASSWORD:
      return withFields(state, { updatingPassword: true });
    case types.UPDATE_PASSWORD_SUCCESS:
      return withFields(state, { ...noPasswordChange, updatePasswordSuccess: true });
    case types.UPDATE_PASSWORD_FAILED:
      return withFields(state, { ...noPasswordChange, updatePasswordFailed: true });
    case types.CLEAR_PASSWORD_VALUES:
      return withFields(state, noPasswordChange);
    case types.FETCH_USER_POLLS_SUCCESS:
      return withFields(state, {
        userPollData: action.userPollData,
        userPollModifiedDate: action.userPollModifiedDate,
      });
    case types.FETCH_USER_POLLS_FAILED:
      return withFields(state, { userPollData: null });
    default:
      return state;
  }
}

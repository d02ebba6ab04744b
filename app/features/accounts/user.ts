import type { Language } from '../../config/strings';
import * as types from '../../core/actionTypes';
import { reuse } from '../../core/helpers/references';
import { type Replacements, type ReplacingAction, replacedBy } from '../../core/store/replacing';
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

const REPLACED = {
  [types.ON_LANGUAGE_CHANGE]: ['language'],
  [types.GET_USER_SUCCESS]: ['user'],
  [types.GET_USER_FAILED]: ['error'],
  [types.STORE_DOMAIN_DATA]: ['domainInfo'],
  [types.UPDATE_FAVOURITE_TIPS]: ['favourite_tips'],
  [types.UPDATE_FAVOURITE_FEED_VIDEOS]: ['favourite_feedVideos'],
  [types.UPDATE_UTM_ATTRIBUTES]: ['utmAttributes'],
  [types.UPDATE_TEACHER_CODE_ATTRIBUTES]: ['teacherCodeAttribute'],
  [types.FETCH_USER_POLLS_SUCCESS]: ['userPollData', 'userPollModifiedDate'],
  [types.FETCH_USER_FEEDBACK_SUCCESS]: ['userFeedbackData'],
  [types.OLDER_KID_VIEW_COUNT]: ['olderKidViewCount'],
  [types.TD_PGM_EXP_TILE_SHOWN_DATE]: ['tdPgmExpTileShownDate'],
  [types.SAVE_REMOTE_CONFIG]: ['remoteConfigValues'],
  [types.UPDATE_APP_TRACKING]: ['appTrackingEnabled'],
} as const satisfies Replacements<UserState>;

export type UserAction =
  | ReplacingAction<UserState, typeof REPLACED>
  | { type: typeof types.UPDATE_USER_TYPE; payload: UserState['userType'] }
  | { type: typeof types.UPDATE_FAVOURITE_ARTICLES; favourite_articles: UserState['bookmarked_articles'] }
  | { type: typeof types.UPDATE_FAVOURITE_ARTICLES_COUNT; count: number }
  | {
      type: typeof types.UPDATE_FAVOURITE_ARTICLES_MDATE | typeof types.UPDATE_FAVOURITE_FEEDVIDEOS_MDATE;
      mdate: number;
    }
  | {
      type: typeof types.ARTICLE_FAVOURITE | typeof types.TIPS_FAVOURITE | typeof types.FEED_VIDEO_FAVOURITE;
      payload: boolean;
    }
  | { type: typeof types.SET_USER_DETAILS; user: UserRecord; language: Language }
  | {
      type:
        | typeof types.CLEAR_ACCOUNT_VALUES
        | typeof types.ADDING_USER
        | typeof types.ADD_USER_SUCCESS
        | typeof types.ADD_USER_FAILED
        | typeof types.EDITING_USER
        | typeof types.EDIT_USER_SUCCESS
        | typeof types.EDIT_USER_FAILED
        | typeof types.CLEAR_LADER_VALUES
        | typeof types.UPDATING_PASSWORD
        | typeof types.UPDATE_PASSWORD_SUCCESS
        | typeof types.UPDATE_PASSWORD_FAILED
        | typeof types.CLEAR_PASSWORD_VALUES
        | typeof types.FETCH_USER_POLLS_FAILED;
    };

/** Equal fields, as every refresh brings them, leave the state as it is. */
const withFields = (state: UserState, fields: Partial<UserState>): UserState => reuse(state, { ...state, ...fields });

export function user(state = initialState, action: UserAction): UserState {
  const replaced = replacedBy<UserState>(REPLACED, action);
  if (replaced) return withFields(state, replaced);
  switch (action.type) {
    case types.UPDATE_USER_TYPE:
      return withFields(state, { userType: action.payload });
    case types.UPDATE_FAVOURITE_ARTICLES:
      return withFields(state, { bookmarked_articles: action.favourite_articles });
    case types.UPDATE_FAVOURITE_ARTICLES_COUNT:
      return withFields(state, { bookmark_count: action.count });
    case types.UPDATE_FAVOURITE_ARTICLES_MDATE:
      return withFields(state, { favourite_articles_mdate: action.mdate });
    case types.UPDATE_FAVOURITE_FEEDVIDEOS_MDATE:
      return withFields(state, { favourite_feedVideos_mdate: action.mdate });
    case types.ARTICLE_FAVOURITE:
      return withFields(state, { articleFavLoading: action.payload });
    case types.TIPS_FAVOURITE:
      return withFields(state, { tipsFavLoading: action.payload });
    case types.FEED_VIDEO_FAVOURITE:
      return withFields(state, { feedVideoFavLoading: action.payload });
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
    case types.FETCH_USER_POLLS_FAILED:
      return withFields(state, { userPollData: null });
    default:
      return state;
  }
}

import { DATE_FORMAT } from '../../config/constants';
import {
  ADD_KID_HISTORY_TYPE_FAILED,
  ADD_KID_HISTORY_TYPE_SUCCESS,
  CLEAR_DEEPLINK_DATA,
  CLEAR_KID_VALUE,
  CLEAR_KIDS_STATE,
  DATE_CHANGED,
  DEEPLINK_DATA,
  EXPANDED_FEED,
  GET_KID,
  GET_KIDS_FAILED,
  GET_KIDS_SUCCESS,
  GET_PROGRAM_HISTORY_FAILED,
  GET_PROGRAM_HISTORY_SUCCESS,
  IS_ADD_CHILD,
  IS_CHILD_ADDED,
  IS_FULL_CATALOG,
  KID_AWAITED,
  KID_MYFEED_DATA,
  KIDS_PROGRAMS_FAILED,
  KIDS_PROGRAMS_SUCCESS,
  POST_TODAY_PROGRAM_FAILED,
  POST_TODAY_PROGRAM_SUCCESS,
  UDPATE_HISTORY_COUNT,
  UPDATE_CONTENT_HISTORY_TYPE,
  UPDATE_HISTORY,
  UPDATE_KID_HISTORY_TYPE_FAILED,
  UPDATE_KID_HISTORY_TYPE_SUCCESS,
  UPDATE_KID_MATERIAL,
  UPDATE_KIDS_EMPTY_STATE,
  UPDATE_MAKE_NO_HISTORY,
  UPDATE_MYFEED_HEALTHSTAT_MDATE,
  UPDATE_TDATE,
  UPDATE_WL_TODAY,
  UPDATE_WL_TODAY_BY_INVITE,
  UPDATE_WL_VITALS_MDATE,
  VISIBLE_CALLOUT,
} from '../../core/actionTypes';
import { formatDate, today } from '../../core/helpers/dates';
import { reuse, withFields } from '../../core/helpers/references';
import { type Replacements, type ReplacingAction, replacedBy } from '../../core/store/replacing';
import type { LinkData } from '../links/target';
import type { DayProgram, HistoryByKid, KidRecord, NoKid, TodayPrograms } from './records';

/** A child that the server has taken, and may not list yet. */
export interface AwaitedKid {
  name: string;
  /** The days by which it is known where it was entered here; its name may come back tidied. */
  born?: Pick<KidRecord, 'dob' | 'duedate'>;
  /** The children that were there before it. */
  known: number[];
  since: number;
}

export interface KidsState {
  /** Youngest first. */
  kids: KidRecord[];
  _wl_kids: Record<number, KidRecord>;
  /** The selected child. Read it with the selector `selectedKid`. */
  kid: KidRecord | NoKid;
  isKid: true;
  error: unknown;
  /** When a refresh last brought something new. Missing until the server has sent the children of the account. */
  kidsLastFetchDatetime?: string;
  /** Selected as soon as it comes, unless another child is. */
  awaited?: AwaitedKid;

  _wl_history: HistoryByKid;
  /** The day on which a mark was last withdrawn, by child and activity. */
  _wl_makeNoHistory: Record<number, Record<number, { n: string }>>;
  _wl_today: TodayPrograms;
  /** The programs as the server holds them, by child. */
  kidsPrograms: Record<number, DayProgram[]>;
  kidsProgramsError: unknown;
  programHistoryError?: unknown;
  /** The materials ticked for each child, as JSON text. */
  _wl_kids_material: Record<number, string>;
  wl_kids_autoArchive: Record<number, never>;

  /**
   * Times in milliseconds as text. When they change, everything that is derived from the history or the programs is
   * built again.
   */
  updatedCount: string | 0;
  updatMakeNoHistoryCount: string | 0;
  updatedProgramHistoryCount?: string;

  postTodayProgramSuccess: boolean;
  postTodayProgramFailed: boolean;
  addHistoryTypeSuccess: boolean;
  addHistoryTypeFailed: boolean;
  updateHistoryTypeSuccess: boolean;
  updateHistoryTypeFailed: boolean;

  /** The day whose program the user acts on. */
  tdate: string;
  /** The day last seen by the check for a new day. */
  currentDate: string;
  /** Lists show the activities of all ages instead of the child's. */
  isFullCatalog: boolean;

  /** The home feed's pages and featured row, by child. */
  _wl_myfeed: Record<string, unknown>;
  _wl_featured: Record<string, unknown>;
  myFeedHealthStatMdate: string;
  wlVitalsMdate: string;
  isFeedExpanded: boolean;
  isVisiblePopover: boolean;

  /** The target of an opened link or push message. */
  pageNameNaviagte: string;
  deepLinkDta: LinkData;
  deepLinkUrl: string | null;
  deepLinkParent: string | null;

  /** The child settings are open for a new child. */
  isAddKidFlow: boolean;
  /** The new child has just been created. */
  isChildAdded: boolean;
}

/** Selected when the account has no child. */
export const NO_KID: NoKid = {};
const startedAt = formatDate(Date.now(), DATE_FORMAT);

const initialState: KidsState = {
  kids: [],
  _wl_kids: {},
  _wl_myfeed: {},
  _wl_featured: {},
  error: '',
  kid: NO_KID,
  isKid: true,
  _wl_history: {},
  _wl_today: {},
  _wl_kids_material: {},
  kidsProgramsError: '',
  kidsPrograms: {},
  postTodayProgramSuccess: false,
  postTodayProgramFailed: false,
  wl_kids_autoArchive: {},
  addHistoryTypeSuccess: false,
  addHistoryTypeFailed: false,
  updateHistoryTypeSuccess: false,
  updateHistoryTypeFailed: false,
  updatedCount: 0,
  _wl_makeNoHistory: {},
  updatMakeNoHistoryCount: 0,
  tdate: today(),
  isFullCatalog: false,
  pageNameNaviagte: '',
  deepLinkDta: '',
  deepLinkUrl: '',
  currentDate: '',
  deepLinkParent: 'push',
  myFeedHealthStatMdate: startedAt,
  wlVitalsMdate: startedAt,
  isAddKidFlow: false,
  isChildAdded: false,
  isFeedExpanded: false,
  isVisiblePopover: false,
};

const REPLACED = {
  [DATE_CHANGED]: ['currentDate'],
  [GET_KIDS_SUCCESS]: ['kids', '_wl_kids', '_wl_today', '_wl_kids_material', '_wl_history', 'kidsLastFetchDatetime'],
  [KID_MYFEED_DATA]: ['_wl_myfeed', '_wl_featured'],
  [GET_KID]: ['kid'],
  [UPDATE_WL_TODAY]: ['_wl_today', 'kidsPrograms'],
  [KIDS_PROGRAMS_SUCCESS]: ['_wl_today', 'kidsPrograms'],
  [GET_PROGRAM_HISTORY_SUCCESS]: ['updatedProgramHistoryCount', '_wl_today'],
  [UPDATE_HISTORY]: ['_wl_history', 'updatedCount', 'tdate'],
  [UPDATE_MAKE_NO_HISTORY]: ['_wl_makeNoHistory', 'updatMakeNoHistoryCount'],
  [UPDATE_TDATE]: ['tdate'],
  [UPDATE_CONTENT_HISTORY_TYPE]: ['updatedCount'],
  [IS_FULL_CATALOG]: ['isFullCatalog'],
  [UDPATE_HISTORY_COUNT]: ['tdate', 'updatedCount'],
  [UPDATE_MYFEED_HEALTHSTAT_MDATE]: ['myFeedHealthStatMdate'],
  [UPDATE_WL_VITALS_MDATE]: ['wlVitalsMdate'],
  [UPDATE_WL_TODAY_BY_INVITE]: ['_wl_today'],
  [UPDATE_KIDS_EMPTY_STATE]: ['kids', '_wl_kids', 'kidsLastFetchDatetime'],
  [UPDATE_KID_MATERIAL]: ['_wl_kids_material'],
} as const satisfies Replacements<KidsState>;

export type KidsAction =
  | ReplacingAction<KidsState, typeof REPLACED>
  | {
      type: typeof DEEPLINK_DATA;
      pageNameNaviagte: string;
      linkDta: LinkData;
      deepLinkUrl: string | null;
      deepLinkParent: string | null;
    }
  | { type: typeof KID_AWAITED; awaited?: AwaitedKid }
  | { type: typeof GET_KIDS_FAILED | typeof GET_PROGRAM_HISTORY_FAILED; error: unknown }
  | { type: typeof KIDS_PROGRAMS_FAILED; kidsProgramsError: unknown }
  | {
      type: typeof IS_ADD_CHILD | typeof IS_CHILD_ADDED | typeof EXPANDED_FEED | typeof VISIBLE_CALLOUT;
      payload: boolean;
    }
  | {
      type:
        | typeof CLEAR_DEEPLINK_DATA
        | typeof CLEAR_KID_VALUE
        | typeof CLEAR_KIDS_STATE
        | typeof POST_TODAY_PROGRAM_SUCCESS
        | typeof POST_TODAY_PROGRAM_FAILED
        | typeof ADD_KID_HISTORY_TYPE_SUCCESS
        | typeof ADD_KID_HISTORY_TYPE_FAILED
        | typeof UPDATE_KID_HISTORY_TYPE_SUCCESS
        | typeof UPDATE_KID_HISTORY_TYPE_FAILED;
    };

/** What an action changes; nothing for an action of another slice. */
function changes(state: KidsState, action: KidsAction): Partial<KidsState> {
  const replaced = replacedBy<KidsState>(REPLACED, action);
  if (replaced) return replaced;
  switch (action.type) {
    case DEEPLINK_DATA:
      return {
        pageNameNaviagte: action.pageNameNaviagte,
        deepLinkDta: action.linkDta,
        deepLinkUrl: action.deepLinkUrl,
        deepLinkParent: action.deepLinkParent,
      };
    case CLEAR_DEEPLINK_DATA:
      return { pageNameNaviagte: '', deepLinkDta: '', deepLinkUrl: '', deepLinkParent: '' };
    case CLEAR_KID_VALUE:
      return { kid: NO_KID };
    case KID_AWAITED:
      return { awaited: action.awaited };
    case CLEAR_KIDS_STATE:
      return {
        kids: initialState.kids,
        error: '',
        kid: NO_KID,
        kidsLastFetchDatetime: undefined,
        awaited: undefined,
        _wl_kids: initialState._wl_kids,
        _wl_myfeed: initialState._wl_myfeed,
        _wl_featured: initialState._wl_featured,
        _wl_kids_material: initialState._wl_kids_material,
        _wl_history: initialState._wl_history,
        _wl_today: initialState._wl_today,
        _wl_makeNoHistory: initialState._wl_makeNoHistory,
        kidsPrograms: initialState.kidsPrograms,
      };
    case POST_TODAY_PROGRAM_SUCCESS:
    case POST_TODAY_PROGRAM_FAILED: {
      const saved = action.type === POST_TODAY_PROGRAM_SUCCESS;
      return { postTodayProgramSuccess: saved, postTodayProgramFailed: !saved };
    }
    // Offline, the same failure comes with every refresh.
    case GET_KIDS_FAILED:
      return { error: reuse(state.error, action.error) };
    case KIDS_PROGRAMS_FAILED:
      return { kidsProgramsError: reuse(state.kidsProgramsError, action.kidsProgramsError) };
    case GET_PROGRAM_HISTORY_FAILED:
      return { programHistoryError: reuse(state.programHistoryError, action.error) };
    case ADD_KID_HISTORY_TYPE_SUCCESS:
    case ADD_KID_HISTORY_TYPE_FAILED: {
      const saved = action.type === ADD_KID_HISTORY_TYPE_SUCCESS;
      return { addHistoryTypeSuccess: saved, addHistoryTypeFailed: !saved };
    }
    case UPDATE_KID_HISTORY_TYPE_SUCCESS:
    case UPDATE_KID_HISTORY_TYPE_FAILED: {
      const saved = action.type === UPDATE_KID_HISTORY_TYPE_SUCCESS;
      return { updateHistoryTypeSuccess: saved, updateHistoryTypeFailed: !saved };
    }
    case IS_ADD_CHILD:
      return { isAddKidFlow: action.payload };
    case IS_CHILD_ADDED:
      return { isChildAdded: action.payload };
    case EXPANDED_FEED:
      return { isFeedExpanded: action.payload };
    case VISIBLE_CALLOUT:
      return { isVisiblePopover: action.payload };
    default:
      return {};
  }
}

export function kids(state = initialState, action: KidsAction): KidsState {
  return withFields(state, changes(state, action));
}

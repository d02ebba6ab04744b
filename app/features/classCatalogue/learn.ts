import type { Language } from '../../config/strings';
import {
  ADD_OR_UPDATE_TOPIC_PAGES,
  type BROWSE_CLASS_FETCH_FAILED,
  CLASSES_BOOKMARKS,
  CLASSES_POSITIONS_SUCCESS,
  CLEAR_CLASS_POSITIONS_MDATE,
  CLEAR_TOPIC_TAG,
  FETCH_BROWSE_CLASSES_SUCCESS,
  FETCH_GET_TOPIC_TAGS,
  FETCH_MY_CLASSES_SUCCESS,
  KID_CHANGED_DATE_TIME,
  NAVIGATE_TO_CAHT,
  PURCHASE_CARD_SCREEN,
  RESET_WL_LAST_CLASS,
  REWARD_CLICKED,
  SAVE_WL_LAST_CLASS,
  SHOW_ONDEMAND,
  SHOW_SHARE_POPUP,
  UPDATE_CLASS_REVIEWS,
  UPDATE_LANGUAGE,
  UPDATE_MYCLASSES_REVIEW_STATUS,
} from '../../core/actionTypes';
import { withFields } from '../../core/helpers/references';
import type { ClassReviewPrompt, Enrolments, ReviewStatus } from '../attendedClasses/records';
import type { ClassBookmark, ClassBrowseObject, RecentClassEntry, TopicPageRecord, TopicTagRecord } from './records';

/** Everything about classes that does not lie in the content database. */
export interface LearnState {
  /** The content of the explore tab; empty until the first answer. */
  lmsObj: ClassBrowseObject | Record<string, never>;
  /** The newest date in it: when it changes, screens load their sections again. */
  lmsObjMdate: string;
  topics: Record<number, TopicPageRecord>;
  topicTags: TopicTagRecord[];
  /** The server's last change of topic tags, and their number: sent with the next sync. */
  mdate: string;
  topicTagsSyncCount: number | '';
  /** The recently opened classes by their ids. */
  lastClass: Record<number, RecentClassEntry>;
  myClassesObj: Enrolments;
  myClassesObjMdate: string;
  kidUpdateTime: string;
  /** Classes that wait for the user's review. */
  classReviews: ClassReviewPrompt[];
  myClassesReviewStatus: ReviewStatus;
  classPositionsMdate: string;
  classesBookmarks: ClassBookmark[];
  updateClassesBookmarksDate: string;

  // Wishes that one screen leaves for the next.
  navigateToChatEnabled: boolean;
  shareClassPopup: boolean;
  showOndemandTab: boolean;
  isRewardClicked: boolean;
  isPurchaseScreen: boolean;
}

export type LearnAction =
  | { type: typeof FETCH_BROWSE_CLASSES_SUCCESS; lmsObj: ClassBrowseObject; lmsObjMdate: string }
  | { type: typeof UPDATE_LANGUAGE; language: Language }
  | { type: typeof ADD_OR_UPDATE_TOPIC_PAGES; payload: { classes_topic_id: number; data: TopicPageRecord } }
  | { type: typeof FETCH_GET_TOPIC_TAGS; topicTags: TopicTagRecord[]; mdate?: string; topicTagsSyncCount?: number }
  | { type: typeof SAVE_WL_LAST_CLASS; lastClass: LearnState['lastClass'] }
  | { type: typeof FETCH_MY_CLASSES_SUCCESS; myClassesObj: Enrolments; myClassesObjMdate: string }
  | { type: typeof KID_CHANGED_DATE_TIME; kidUpdateTime: string }
  | { type: typeof UPDATE_CLASS_REVIEWS; classReviews: ClassReviewPrompt[] }
  | { type: typeof UPDATE_MYCLASSES_REVIEW_STATUS; myClassesReviewStatus: ReviewStatus }
  | { type: typeof CLASSES_POSITIONS_SUCCESS; classPositionsMdate: string }
  | { type: typeof CLASSES_BOOKMARKS; classesBookmarks: ClassBookmark[]; updateClassesBookmarksDate: string }
  | {
      type:
        | typeof NAVIGATE_TO_CAHT
        | typeof SHOW_SHARE_POPUP
        | typeof SHOW_ONDEMAND
        | typeof REWARD_CLICKED
        | typeof PURCHASE_CARD_SCREEN;
      payload: boolean;
    }
  | {
      type:
        | typeof BROWSE_CLASS_FETCH_FAILED
        | typeof CLEAR_TOPIC_TAG
        | typeof RESET_WL_LAST_CLASS
        | typeof CLEAR_CLASS_POSITIONS_MDATE;
    };

const initialState: LearnState = {
  lmsObj: {},
  lmsObjMdate: '',
  topics: {},
  topicTags: [],
  mdate: '',
  topicTagsSyncCount: 0,
  lastClass: {},
  myClassesObj: {},
  myClassesObjMdate: '',
  kidUpdateTime: '',
  classReviews: [],
  myClassesReviewStatus: {},
  classPositionsMdate: '',
  classesBookmarks: [],
  updateClassesBookmarksDate: '',
  navigateToChatEnabled: false,
  shareClassPopup: false,
  showOndemandTab: false,
  isRewardClicked: false,
  isPurchaseScreen: false,
};

export function learn(state = initialState, action: LearnAction): LearnState {
  switch (action.type) {
    case FETCH_BROWSE_CLASSES_SUCCESS:
      return withFields(state, { lmsObj: action.lmsObj, lmsObjMdate: action.lmsObjMdate });
    case UPDATE_LANGUAGE:
      return withFields(state, { lmsObjMdate: '', myClassesObjMdate: '' }); // each language has lists of its own
    case ADD_OR_UPDATE_TOPIC_PAGES:
      return { ...state, topics: { ...state.topics, [action.payload.classes_topic_id]: action.payload.data } };
    case FETCH_GET_TOPIC_TAGS:
      return withFields(state, {
        topicTags: action.topicTags,
        mdate: action.mdate ?? '',
        topicTagsSyncCount: action.topicTagsSyncCount ?? '',
      });
    case CLEAR_TOPIC_TAG:
      return { ...state, topicTags: [], mdate: '', topicTagsSyncCount: 0 };
    case SAVE_WL_LAST_CLASS:
      return { ...state, lastClass: action.lastClass };
    case RESET_WL_LAST_CLASS:
      return { ...state, lastClass: {} };
    case FETCH_MY_CLASSES_SUCCESS:
      return withFields(state, { myClassesObj: action.myClassesObj, myClassesObjMdate: action.myClassesObjMdate });
    case KID_CHANGED_DATE_TIME:
      return { ...state, kidUpdateTime: action.kidUpdateTime };
    case UPDATE_CLASS_REVIEWS:
      return withFields(state, { classReviews: action.classReviews });
    case UPDATE_MYCLASSES_REVIEW_STATUS:
      return withFields(state, { myClassesReviewStatus: action.myClassesReviewStatus });
    case CLASSES_POSITIONS_SUCCESS:
      return withFields(state, { classPositionsMdate: action.classPositionsMdate });
    case CLEAR_CLASS_POSITIONS_MDATE:
      return withFields(state, { classPositionsMdate: '' });
    case CLASSES_BOOKMARKS:
      return {
        ...state,
        classesBookmarks: action.classesBookmarks,
        updateClassesBookmarksDate: action.updateClassesBookmarksDate,
      };
    case NAVIGATE_TO_CAHT:
      return withFields(state, { navigateToChatEnabled: action.payload });
    case SHOW_SHARE_POPUP:
      return withFields(state, { shareClassPopup: action.payload });
    case SHOW_ONDEMAND:
      return withFields(state, { showOndemandTab: action.payload });
    case REWARD_CLICKED:
      return withFields(state, { isRewardClicked: action.payload });
    case PURCHASE_CARD_SCREEN:
      return withFields(state, { isPurchaseScreen: action.payload });
    default:
      return state;
  }
}

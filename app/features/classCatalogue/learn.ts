import {
  ADD_OR_UPDATE_TOPIC_PAGES,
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
import type { AnyAppAction } from '../../core/store/types';
import type { ClassReviewPrompt, Enrolments, ReviewStatus } from '../attendedClasses/records';
import type { ClassBookmark, ClassBrowseObject, RecentClassEntry, TopicPageRecord, TopicTagRecord } from './records';

/** Everything about classes that does not lie in the content database. */
export interface LearnState {
  /** What the explore tab shows; empty until the first answer. */
  lmsObj: ClassBrowseObject | Record<string, never>;
  /** The newest date in it: screens load their sections anew when it changes. */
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

/** Wishes carry their value as `payload`. */
const WISHES: Record<string, keyof LearnState> = {
  [NAVIGATE_TO_CAHT]: 'navigateToChatEnabled',
  [SHOW_SHARE_POPUP]: 'shareClassPopup',
  [SHOW_ONDEMAND]: 'showOndemandTab',
  [REWARD_CLICKED]: 'isRewardClicked',
  [PURCHASE_CARD_SCREEN]: 'isPurchaseScreen',
};

export function learn(state = initialState, action: AnyAppAction): LearnState {
  const wish = WISHES[action.type];
  if (wish) return withFields(state, { [wish]: action.payload });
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
      return { ...state, topicTags: [] };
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
    default:
      return state;
  }
}

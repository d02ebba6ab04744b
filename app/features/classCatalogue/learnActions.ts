import * as types from '../../core/actionTypes';
import { dayjs } from '../../core/helpers/dates';
import type { ClassReviewPrompt, Enrolments, ReviewStatus } from '../attendedClasses/records';
import type { ClassBookmark, RecentClassEntry } from './records';

// Plain actions of the `learn` slice.

export const updateMyClassesObj = (myClassesObj: Enrolments, myClassesObjMdate: string) =>
  ({ type: types.FETCH_MY_CLASSES_SUCCESS, myClassesObj, myClassesObjMdate }) as const;
export const updateMyClassesReviewStatus = (myClassesReviewStatus: ReviewStatus) =>
  ({ type: types.UPDATE_MYCLASSES_REVIEW_STATUS, myClassesReviewStatus }) as const;
export const updateClassReviews = (classReviews: ClassReviewPrompt[]) =>
  ({ type: types.UPDATE_CLASS_REVIEWS, classReviews }) as const;
export const clearClassPositionsMdate = () => ({ type: types.CLEAR_CLASS_POSITIONS_MDATE }) as const;
export const classesBookmarksSuccess = (classesBookmarks: ClassBookmark[]) =>
  ({ type: types.CLASSES_BOOKMARKS, classesBookmarks, updateClassesBookmarksDate: String(dayjs().unix()) }) as const;
export const clearTopicTags = () => ({ type: types.CLEAR_TOPIC_TAG }) as const;
export const kidUpdatedDateTime = () =>
  ({ type: types.KID_CHANGED_DATE_TIME, kidUpdateTime: String(Date.now()) }) as const;

/** Replaces the whole map of recently opened classes. */
export const lastClassSaveId = (lastClass: Record<number, RecentClassEntry>) =>
  ({ type: types.SAVE_WL_LAST_CLASS, lastClass }) as const;
export const resetLastClassSaveId = () => ({ type: types.RESET_WL_LAST_CLASS }) as const;

// Wishes that one screen leaves for the next.
export const navigateToChat = (payload: boolean) => ({ type: types.NAVIGATE_TO_CAHT, payload }) as const;
export const showSharePopup = (payload: boolean) => ({ type: types.SHOW_SHARE_POPUP, payload }) as const;
export const showOndemandClasses = (payload: boolean) => ({ type: types.SHOW_ONDEMAND, payload }) as const;
export const rewardClicked = (payload: boolean) => ({ type: types.REWARD_CLICKED, payload }) as const;
export const purchaseCardScreen = (payload: boolean) => ({ type: types.PURCHASE_CARD_SCREEN, payload }) as const;

import { TODAY_DATE_FORMAT } from '../../config/constants';
import type { Language } from '../../config/strings';
import * as types from '../../core/actionTypes';
import { formatDate } from '../../core/helpers/dates';
import type { AppThunk } from '../../core/store/types';
import type { FailureSummary } from '../../data/failure';
import type { AttributionCode, OlderKidView, RemoteConfigValues, UserRecord } from './userRecords';

// Plain actions of the `user` slice.

export const clearAccountState = () => ({ type: types.CLEAR_ACCOUNT_VALUES }) as const;
export const getUserSuccess = (user: UserRecord) => ({ type: types.GET_USER_SUCCESS, user }) as const;
export const getUserFailed = (error: FailureSummary) => ({ type: types.GET_USER_FAILED, error }) as const;
export const setUserDetailes = (user: UserRecord, language: Language) =>
  ({ type: types.SET_USER_DETAILS, user, language }) as const;

export const addingUser = () => ({ type: types.ADDING_USER }) as const;
export const addUserFailed = () => ({ type: types.ADD_USER_FAILED }) as const;
export const editUserSuccess = () => ({ type: types.EDIT_USER_SUCCESS }) as const;
export const clearLoaderValues = () => ({ type: types.CLEAR_LADER_VALUES }) as const;

export const updatingPassword = () => ({ type: types.UPDATING_PASSWORD }) as const;
export const updatePasswordSuccess = () => ({ type: types.UPDATE_PASSWORD_SUCCESS }) as const;
export const updatePasswordFailed = () => ({ type: types.UPDATE_PASSWORD_FAILED }) as const;
export const clearPasswordValues = () => ({ type: types.CLEAR_PASSWORD_VALUES }) as const;

export const updateUserType = (payload: Record<string, number>) => ({ type: types.UPDATE_USER_TYPE, payload }) as const;
export const updateUtmAttributes = (utmAttributes: AttributionCode[]) =>
  ({ type: types.UPDATE_UTM_ATTRIBUTES, utmAttributes }) as const;
export const updateTeacherCodeAttributes = (teacherCodeAttribute: AttributionCode[]) =>
  ({ type: types.UPDATE_TEACHER_CODE_ATTRIBUTES, teacherCodeAttribute }) as const;

export const updateTipFavourite = (favourite_tips: { tip_id: number }[]) =>
  ({ type: types.UPDATE_FAVOURITE_TIPS, favourite_tips }) as const;
export const updateArticleFavourite = (favourite_articles: { article_id: number }[]) =>
  ({ type: types.UPDATE_FAVOURITE_ARTICLES, favourite_articles }) as const;
export const updateArticleFavouriteCount = (count: number) =>
  ({ type: types.UPDATE_FAVOURITE_ARTICLES_COUNT, count }) as const;
export const updateArticleFavouriteMdate = (mdate: number) =>
  ({ type: types.UPDATE_FAVOURITE_ARTICLES_MDATE, mdate }) as const;
export const articleFavouriteLoading = (payload: boolean) => ({ type: types.ARTICLE_FAVOURITE, payload }) as const;
export const tipsFavouriteLoading = (payload: boolean) => ({ type: types.TIPS_FAVOURITE, payload }) as const;
export const feedVideoFavouriteLoading = (payload: boolean) => ({ type: types.FEED_VIDEO_FAVOURITE, payload }) as const;

export const updateOlderKidViewCount =
  (view: OlderKidView): AppThunk =>
  (dispatch, getState) => {
    const olderKidViewCount = { ...getState().user.olderKidViewCount, [view]: 1 };
    dispatch({ type: types.OLDER_KID_VIEW_COUNT, olderKidViewCount });
  };
export const updatedTdPgmExpTileShownDate = () =>
  ({
    type: types.TD_PGM_EXP_TILE_SHOWN_DATE,
    tdPgmExpTileShownDate: formatDate(new Date(), TODAY_DATE_FORMAT),
  }) as const;

export const saveRemoteConfig = (remoteConfigValues: RemoteConfigValues) =>
  ({ type: types.SAVE_REMOTE_CONFIG, remoteConfigValues }) as const;
export const updateAppTracking = (appTrackingEnabled: boolean) =>
  ({ type: types.UPDATE_APP_TRACKING, appTrackingEnabled }) as const;

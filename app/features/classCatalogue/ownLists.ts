import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import { joinClasses, teacherIdsOf } from './joinClasses';
import { fetchClassMissingIds, fetchTeacherMissingIds } from './missingRecords';
import type { ClassBookmark, JoinedClass } from './records';

// Lists of class ids that come without dates: what is stored counts as current.

/** The bookmarked classes with all that is shown of them, also those that are no longer public. */
export const getBookmarkClasses =
  (bookmarks: ClassBookmark[]): AppThunk<Promise<JoinedClass[]>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const { learn, language } = getState();
    const ids = bookmarks.map(({ class_id }) => class_id);
    await fetchClassMissingIds(ids, await Database.getClassesBookmarkIds(ids), token);
    const rows = await Database.getClassesInfoByIds(ids, 'bookmark');
    const teacherIds = teacherIdsOf(rows);
    await fetchTeacherMissingIds(teacherIds, await Database.getTeachersByIds(teacherIds), token);
    return joinClasses(rows, { topicTags: learn.topicTags, language: language.language });
  };

/** The public ones of classes chosen by hand, with all that is shown of them. Their instructors are fetched anew. */
export const customClassesByIds =
  (ids: number[]): AppThunk<Promise<JoinedClass[]>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const { learn, language } = getState();
    await fetchClassMissingIds(ids, await Database.getClassByIds(ids), token);
    const rows = await Database.getClassesInfoByIds(ids, 'custom');
    await fetchTeacherMissingIds(teacherIdsOf(rows), [], token);
    return joinClasses(rows, { topicTags: learn.topicTags, language: language.language });
  };

/** The first page of the classes chosen by hand. */
export const fetchCustomClasses =
  (): AppThunk<Promise<{ customClasses: JoinedClass[] }>> => async (dispatch, getState) => {
    const [firstPage] = getState().learn.lmsObj.custom?.data ?? [];
    return { customClasses: firstPage?.length ? await dispatch(customClassesByIds(firstPage)) : [] };
  };

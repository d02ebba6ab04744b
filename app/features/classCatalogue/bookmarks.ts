import isEqual from 'fast-deep-equal';
import { strings } from '../../config/strings';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { inData, wholeList } from '../../data/answers/readers';
import { Http } from '../../data/http';
import { queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { readWithChanges, type Source } from '../../data/outbox/sources';
import { classesBookmarksSuccess } from './learnActions';
import { type ClassBookmark, classBookmark } from './records';

/** 1 or true bookmarks a class, 0 or false takes the bookmark away. */
export type ClassFavourite = 0 | 1 | boolean;

const classBookmarks: Source<ClassBookmark[]> = {
  name: 'class bookmarks',
  read: () => (_, getState) => {
    const { token } = signedIn(getState());
    const lang = getState().language.language;
    return Http.get('classes/bookmark', { lang }, { token, reads: inData(wholeList(classBookmark)) });
  },
};

export const getClassesBookmarks = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const reply = await dispatch(readWithChanges(classBookmarks));
  if (!reply.ok) return;
  if (!isEqual(getState().learn.classesBookmarks, reply.data)) dispatch(classesBookmarksSuccess(reply.data));
};

const isBookmarked = (bookmarks: ClassBookmark[], id: number) => bookmarks.some(({ class_id }) => class_id === id);

function withBookmark(bookmarks: ClassBookmark[], class_id: number, favorite: ClassFavourite): ClassBookmark[] {
  if (isBookmarked(bookmarks, class_id) === Boolean(favorite)) return bookmarks;
  return favorite ? [{ class_id }, ...bookmarks] : bookmarks.filter((bookmark) => bookmark.class_id !== class_id);
}

/** Shows a bookmark, or its end, at once. `classBookmarkUpdate` follows it. */
export const localClassBookmarkUpdate =
  (favorite: ClassFavourite, classId: number): AppThunk =>
  (dispatch, getState) => {
    dispatch(classesBookmarksSuccess(withBookmark(getState().learn.classesBookmarks, classId, favorite)));
  };

export const classBookmarkUpdate = queuedRequest({
  name: 'classBookmarkUpdate',
  key: ({ class_id }: { class_id: number; favorite: ClassFavourite }) => keyOf.class(class_id),
  each: false,
  source: classBookmarks,
  applyTo: (bookmarks, { class_id, favorite }) => withBookmark(bookmarks, class_id, favorite),
  fieldsOf: (bookmarks, change) => ({ favorite: isBookmarked(bookmarks, change.class_id) }),
  send: (body) => (_, getState) => Http.post('classes/bookmark', body, { token: signedIn(getState()).token }),
  settle: () => () => undefined,
  lost: () => strings('not_saved_bookmark'),
});

/** Puts a class on the user's list or takes it off: on screen at once, on the server as soon as it can be reached. */
export const updateClassBookmark =
  (favorite: 0 | 1, class_id: number): AppThunk =>
  (dispatch) => {
    dispatch(localClassBookmarkUpdate(favorite, class_id));
    dispatch(classBookmarkUpdate({ class_id, favorite }));
  };

import isEqual from 'fast-deep-equal';
import { type Language, strings } from '../../config/strings';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Http } from '../../data/http';
import { changedSince, now } from '../../data/outbox/changes';
import { queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf, withChanges } from '../../data/outbox/records';
import { classesBookmarksSuccess } from './learnActions';
import type { ClassBookmark } from './records';

/** 1 or true bookmarks a class, 0 or false takes the bookmark away. */
export type ClassFavourite = 0 | 1 | boolean;

export const getClassesBookmarks =
  (lang: Language): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { token } = signedIn(getState());
    const asked = now();
    const reply = await Http.get<{ data?: ClassBookmark[] }>('classes/bookmark', { lang }, { token });
    if (!reply.ok || !reply.data.data || signedIn(getState()).token !== token) return;
    const { classesBookmarks } = getState().learn;
    const changed = changedSince(asked, getState());
    const bookmarks = withChanges(reply.data.data, classesBookmarks, changed, ({ class_id }) => keyOf.class(class_id));
    if (!isEqual(classesBookmarks, bookmarks)) dispatch(classesBookmarksSuccess(bookmarks));
  };

/** Shows a bookmark, or its end, at once. `classBookmarkUpdate` follows it. */
export const localClassBookmarkUpdate =
  (favorite: ClassFavourite, classId: number): AppThunk =>
  (dispatch, getState) => {
    const { classesBookmarks } = getState().learn;
    const others = classesBookmarks.filter((bookmark) => bookmark.class_id !== classId);
    dispatch(classesBookmarksSuccess(favorite ? [{ class_id: classId }, ...others] : others));
  };

export const classBookmarkUpdate = queuedRequest({
  name: 'classBookmarkUpdate',
  key: (classId: number, _body: { class_id: number; favorite: ClassFavourite }) => keyOf.class(classId),
  send: (_classId, body) => (_, getState) => Http.post('classes/bookmark', body, { token: signedIn(getState()).token }),
  settle: () => () => undefined,
  lost: () => strings('not_saved_bookmark'),
});

/** Puts a class on the user's list or takes it off: on screen at once, on the server as soon as it can be reached. */
export const updateClassBookmark =
  (favorite: 0 | 1, class_id: number): AppThunk =>
  (dispatch) => {
    dispatch(localClassBookmarkUpdate(favorite, class_id));
    dispatch(classBookmarkUpdate(class_id, { class_id, favorite }));
  };

import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import type { ClassListMode, ClassRow } from '../../data/database/classes';
import type { DatedId } from '../../data/database/records';
import { customPages } from './browse';
import { entriesOf } from './catalogueEntries';
import { joinClasses, teacherIdsOf } from './joinClasses';
import { refreshClasses, refreshInstructors } from './missingRecords';
import type { ClassBookmark, ClassBrowseObject, ClassEntry, JoinedClass } from './records';

type Found = Promise<{ id: number }[]>;

interface Wanted {
  /** Which classes the app holds and need not fetch. */
  known: (ids: number[]) => Found;
  knownTeachers: (ids: number[], taught: ClassRow[]) => Found;
  /** Without it only public classes are found. */
  mode?: ClassListMode;
  /** Classes whose lessons show how far they were watched. */
  watched?: number[];
}

/**
 * Loads what is missing, then reads the classes in the order of their ids, with everything that screens show of them.
 */
const load =
  (ids: number[], { known, knownTeachers, mode, watched }: Wanted): AppThunk<Promise<JoinedClass[]>> =>
  async (_, getState) => {
    if (ids.length === 0) return [];
    const { token } = signedIn(getState());
    await refreshClasses(ids, await known(ids), token);
    const rows = await Database.getClassesInfoByIds(ids, mode);
    const teacherIds = teacherIdsOf(rows);
    await refreshInstructors(teacherIds, await knownTeachers(teacherIds, rows), token);
    const { learn, language } = getState();
    return joinClasses(rows, { topicTags: learn.topicTags, language: language.language, watched });
  };

/** Any stored version is good enough, because the ids come without dates. Classes that were not public may be now. */
const STORED: Wanted = {
  known: (ids) => Database.getClassesBookmarkIds(ids),
  knownTeachers: (ids) => Database.getTeachersByIds(ids),
};

/** @param mode without it only the public ones are found */
export const loadClasses = (ids: number[], mode?: ClassListMode) => load(ids, { ...STORED, mode });

/** The bookmarked classes, also those that are no longer public. */
export const getBookmarkClasses = (bookmarks: ClassBookmark[]) =>
  load(
    bookmarks.map(({ class_id }) => class_id),
    { ...STORED, mode: 'bookmark' },
  );

/**
 * The public ones among classes chosen by hand, with the dates that other rows of the catalogue give them. Instructors
 * without a confirmed date are loaded again.
 */
export const customClassesByIds =
  (ids: number[]): AppThunk<Promise<JoinedClass[]>> =>
  (dispatch, getState) => {
    const lmsObj: Partial<ClassBrowseObject> = getState().learn.lmsObj;
    const entries = entriesOf(lmsObj);
    const listed = new Set(entries.map(({ id }) => id));
    const known = async () => [
      ...(await Database.getClassByIdsAndMdate(ids, entries)),
      ...(await Database.getClassByIds(ids.filter((id) => !listed.has(id)))),
    ];
    const knownTeachers = (teacherIds: number[]) =>
      Database.getTeachersByIdsAndMdate(teacherIds, lmsObj.teachers ?? []);
    return dispatch(load(ids, { known, knownTeachers, mode: 'custom' }));
  };

/** The first page of the classes chosen by hand. */
export const fetchCustomClasses =
  (): AppThunk<Promise<{ customClasses: JoinedClass[] }>> => async (dispatch, getState) => {
    const [firstPage = []] = customPages(getState().learn.lmsObj);
    return { customClasses: await dispatch(customClassesByIds(firstPage)) };
  };

interface ListedOptions extends Pick<Wanted, 'mode' | 'watched'> {
  /** Instructors with their dates, beside those that the entries give. */
  teachers?: DatedId[];
}

/**
 * Classes with the dates that a list of the server gives: those that have changed since they were stored are loaded
 * again.
 */
export function loadListedClasses(
  ids: number[],
  entries: ClassEntry[],
  { teachers = [], ...options }: ListedOptions = {},
) {
  const dates = new Map(entries.map((entry) => [entry.id, entry.teachers_mdate]));
  const datesOf = (taught: ClassRow[]) =>
    taught.flatMap(({ id, classes_teacher_id }): DatedId[] => {
      const mdate = dates.get(id);
      return classes_teacher_id !== null && mdate ? [{ id: classes_teacher_id, mdate }] : [];
    });
  return load(ids, {
    ...options,
    known: () => Database.getClassByIdsAndMdate(ids, entries),
    knownTeachers: (teacherIds, taught) =>
      Database.getTeachersByIdsAndMdate(teacherIds, [...datesOf(taught), ...teachers]),
  });
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ON_DEMAND } from '../../config/constants';
import { reuse } from '../../core/helpers/references';
import { useAppDispatch } from '../../core/store/hooks';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import type { ClassScheduleRecord } from '../../data/database/records';
import { useRetry } from '../../data/useRetry';
import type { Enrolments } from '../attendedClasses/records';
import { loadClasses } from '../classCatalogue/loadClasses';
import { fetchClassMissingIds, noticingFailures } from '../classCatalogue/missingRecords';
import type { Lesson, OpenedClass } from '../classCatalogue/records';

/** A class with what its page shows of it. */
export interface ClassContent {
  classObj: OpenedClass;
  schedules: ClassScheduleRecord[];
  sessions: Lesson[];
}

/** What a list has handed over with the class. The search also finds classes that are no longer offered. */
const contentOf = (classObj: OpenedClass, isSearchResult = false): ClassContent => ({
  classObj,
  schedules: (!isSearchResult && classObj.schedules) || [],
  sessions: (!isSearchResult && classObj.sessions) || [],
});

/**
 * Dates and lessons as they are stored now: the record in a list may be hours old, or older than an enrolment. A class
 * from the search of the server is replaced by the record of the app, if that has a public one.
 */
export const loadContent =
  (opened: OpenedClass, isSearchResult: boolean): AppThunk<Promise<ClassContent>> =>
  async (dispatch) => {
    const [stored] = isSearchResult ? await dispatch(loadClasses([opened.id])) : [];
    if (isSearchResult && !stored) return contentOf(opened, true);
    const classObj = stored ?? opened;
    const [schedules, sessions] = await Promise.all([
      Database.getClassSchedulesInfo(classObj.id, classObj.type === ON_DEMAND),
      Database.getClassSessionsInfoByClassIds([classObj.id]),
    ]);
    return sessions.length > 0 ? { classObj, schedules, sessions } : contentOf(classObj);
  };

/** Stores the class as the server has it now: lists are hours old at times, and who books must see the present dates. */
const renew =
  (classId: number): AppThunk<Promise<{ isRenewed: boolean; hasFailed: boolean }>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const { loaded, hasFailed } = await noticingFailures(() => fetchClassMissingIds([classId], [], token));
    return { isRenewed: loaded.length > 0, hasFailed };
  };

/** Whether the user has enrolled in an on-demand class; the stored dates learn of it later than the list. */
export const isHeld = ({ classObj, schedules }: ClassContent, { ondemand = [], watching = [] }: Enrolments): boolean =>
  classObj.type === ON_DEMAND &&
  (schedules[0]?.purchasesBool === 1 || [...ondemand, ...watching].some(({ class_id }) => class_id === classObj.id));

/** The class that a page was opened with: at once as it was handed over, then with all that is known of it. */
export function useClassContent(opened: OpenedClass, isSearchResult: boolean) {
  const dispatch = useAppDispatch();
  const [content, setContent] = useState(() => contentOf(opened, isSearchResult));
  const [isTold, setTold] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const loading = useRef<Promise<ClassContent>>(undefined);
  /** Asks the server, and tells whether it has answered. */
  const ask = useRef(async () => true);
  const answered = useRef(Promise.resolve(true));

  const isFocused = useIsFocused();
  useRetry(hasFailed && isFocused, () => ask.current());
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another class begins anew
  useEffect(() => {
    setContent(contentOf(opened, isSearchResult));
    setTold(false);
  }, [opened.id]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: as above, and on the way back from an enrolment
  useEffect(() => {
    if (!isFocused) return;
    let isShown = true;
    const load = () => {
      const latest = dispatch(loadContent(opened, isSearchResult));
      loading.current = latest;
      latest.then((loaded) => {
        if (!isShown || loading.current !== latest) return;
        setContent((known) => reuse(known, loaded));
      });
      return latest;
    };
    load();
    const asking = async () => {
      const { isRenewed, hasFailed } = await dispatch(renew(opened.id));
      if (!isShown) return !hasFailed;
      if (isRenewed) await load();
      setFailed(hasFailed);
      setTold(!hasFailed);
      return !hasFailed;
    };
    ask.current = () => {
      answered.current = asking();
      return answered.current;
    };
    ask.current();
    return () => {
      isShown = false;
      loading.current = undefined;
    };
  }, [opened.id, isFocused]);

  return {
    content,
    /** All that is known of it; nothing when no date is stored and the server, asked once more, does not tell any. */
    loaded: async (): Promise<ClassContent | undefined> => {
      const stored = (await loading.current) ?? content;
      if (stored.schedules.length > 0) return stored;
      const isAnswered = await (hasFailed ? ask.current() : answered.current);
      return isAnswered ? ((await loading.current) ?? content) : undefined;
    },
    /** An on-demand class that nobody can enrol in any more. */
    isClosed: isTold && content.classObj.type === ON_DEMAND && content.schedules.length === 0,
  };
}

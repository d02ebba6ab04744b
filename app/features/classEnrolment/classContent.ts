import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ON_DEMAND } from '../../config/constants';
import { useAppDispatch } from '../../core/store/hooks';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import type { ClassScheduleRecord } from '../../data/database/records';
import type { Enrolments } from '../attendedClasses/records';
import { loadClasses } from '../classCatalogue/loadClasses';
import type { Lesson, OpenedClass } from '../classCatalogue/records';

/** A class with what its page shows of it. */
export interface ClassContent {
  classObj: OpenedClass;
  schedules: ClassScheduleRecord[];
  sessions: Lesson[];
}

/** What a list has handed over with the class. */
const contentOf = (classObj: OpenedClass): ClassContent => ({
  classObj,
  schedules: classObj.schedules ?? [],
  sessions: classObj.sessions ?? [],
});

/**
 * Dates and lessons as they are stored now: a list may have held its record for hours, and since an enrolment. What the
 * server's search has found gives way to the app's own record; without a public one it stays.
 */
export const loadContent =
  (opened: OpenedClass, isSearchResult: boolean): AppThunk<Promise<ClassContent>> =>
  async (dispatch) => {
    const [stored] = isSearchResult ? await dispatch(loadClasses([opened.id])) : [];
    const classObj = stored ?? opened;
    const [schedules, sessions] = await Promise.all([
      Database.getClassSchedulesInfo(classObj.id, classObj.type === ON_DEMAND),
      Database.getClassSessionsInfoByClassIds([classObj.id]),
    ]);
    return sessions.length > 0 ? { classObj, schedules, sessions } : contentOf(classObj);
  };

/** Whether the user has enrolled in an on-demand class; the stored dates learn of it later than the list. */
export const isHeld = ({ classObj, schedules }: ClassContent, { ondemand = [], watching = [] }: Enrolments): boolean =>
  classObj.type === ON_DEMAND &&
  (schedules[0]?.purchasesBool === 1 || [...ondemand, ...watching].some(({ class_id }) => class_id === classObj.id));

/** The class that a page was opened with: at once as it was handed over, then with all that is known of it. */
export function useClassContent(opened: OpenedClass, isSearchResult: boolean) {
  const dispatch = useAppDispatch();
  const [content, setContent] = useState(() => contentOf(opened));
  const loading = useRef<Promise<ClassContent>>(undefined);

  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another class begins anew
  useEffect(() => setContent(contentOf(opened)), [opened.id]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: as above, and on the way back from an enrolment
  useEffect(() => {
    if (!isFocused) return;
    const load = dispatch(loadContent(opened, isSearchResult));
    loading.current = load;
    load.then((loaded) => {
      if (loading.current === load) setContent(loaded);
    });
    return () => {
      loading.current = undefined;
    };
  }, [opened.id, isFocused]);

  return { content, loaded: async () => (await loading.current) ?? content };
}

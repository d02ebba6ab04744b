import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { commonProperties, sendToAll } from '../../../core/analytics/events';
import { report } from '../../../core/analytics/report';
import { reuse } from '../../../core/helpers/references';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { sessionOf } from '../../../core/store/session';
import type { AppThunk } from '../../../core/store/types';
import { useRetry } from '../../../data/useRetry';
import { deviceProperties } from '../../../platform/model';
import { getAgeTopics, recommendedKey, refreshCatalogue } from '../browse';
import {
  type ExploreSections,
  fetchBasicClassInfo,
  fetchEnrolledClasses,
  fetchGenericClasses,
  fetchRecentDynamicTopicClasses,
} from '../explore';
import { fetchCustomClasses, getBookmarkClasses } from '../loadClasses';
import { noticingFailures } from '../missingRecords';
import type { ClassBrowseObject } from '../records';
import { useLanguage } from '../useClassLook';
import { ownLists } from './ownLists';

type Step = () => AppThunk<Promise<ExploreSections>>;

/** Topics and ages are there at once, however long the instructors take. */
const fetchTopics = (): AppThunk<Promise<ExploreSections>> => async (_, getState) => {
  const { learn, kids } = getState();
  const lmsObj: Partial<ClassBrowseObject> = learn.lmsObj;
  return lmsObj.topics ? { topics: getAgeTopics(kids.kid, lmsObj), classes_by_age: lmsObj.classes_by_age } : {};
};

/** As the tab shows them from top to bottom. */
const STEPS: Step[] = [
  fetchTopics,
  fetchCustomClasses,
  () => fetchGenericClasses('recentlyAdded'),
  () => fetchGenericClasses('bookmarked'),
  fetchEnrolledClasses,
  () => fetchGenericClasses('trending'),
  () => fetchGenericClasses('highRated'),
  () => fetchGenericClasses('recommended'),
  () => fetchGenericClasses('upcoming'),
  () => fetchGenericClasses('ondemand'),
  () => fetchGenericClasses('private'),
  () => fetchGenericClasses('popular'),
  fetchRecentDynamicTopicClasses,
  () => fetchGenericClasses('watchAgain'),
];

const fetchBookmarkedClasses = (): AppThunk<Promise<ExploreSections>> => async (dispatch, getState) => ({
  bookmarkClasses: await dispatch(getBookmarkClasses(getState().learn.classesBookmarks)),
});

const SLOW = 2000;

/** Reports a start that parents had to wait for. */
const loadAnalytics =
  (start: number): AppThunk =>
  (_, getState) => {
    const renderTime = Date.now() - start;
    if (renderTime <= SLOW) return;
    const { user_id, app_version, date } = commonProperties(getState());
    sendToAll('wl_class_render_time', { user_id, app_version, date, renderTime, ...deviceProperties });
  };

/** Who opens the tab sees a catalogue no older than this. */
const FRESH = 30_000;

/** The browse for this child may have failed. @returns whether there is a catalogue now */
const browse = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const isMissing = () => {
    const { learn, kids } = getState();
    return !learn.lmsObj.recommended?.[recommendedKey(kids.kid)] && sessionOf(getState()) !== undefined;
  };
  if (!sessionOf(getState())) return true;
  await dispatch(refreshCatalogue(getState().language.language, getState().kids.kid, isMissing() ? 0 : FRESH));
  return !isMissing();
};

/** What a load depends on. A load that is asked for while another runs is only needed if this has changed. */
const readInputs = (): AppThunk<unknown[]> => (_, getState) => {
  const { learn, language, kids, network } = getState();
  return [language.language, kids.kid?.id, learn.lmsObj, learn.classesBookmarks, network.isConnected];
};

const isForSameChild = ([language, kid]: unknown[], other: unknown[]) => language === other[0] && kid === other[1];

interface Run {
  inputs: unknown[];
  /** False: another load has taken its place. */
  done: Promise<boolean>;
}

/** Where nothing has come there is a place for it again; what is there stays. */
const withoutGaps = ({ recommended = {}, ...sections }: ExploreSections): ExploreSections => ({
  ...withoutEmpty(sections),
  recommended: withoutEmpty(recommended),
});
const withoutEmpty = <L extends object>(lists: L) =>
  Object.fromEntries(Object.entries(lists).filter(([, list]) => list?.length > 0)) as L;

/**
 * The sections of the explore tab. They load side by side each time the tab comes into view, and when the catalogue,
 * the child or the connection changes under it; each shows as soon as it is there.
 */
export function useExploreSections() {
  const dispatch = useAppDispatch();
  const [sections, setSections] = useState<ExploreSections>({});
  const [loadedFor, setLoadedFor] = useState<string>();
  const [hasFailed, setFailed] = useState(false);
  const running = useRef<Run>(undefined);

  const merge = useCallback((part: ExploreSections, isLatest = true) => {
    setSections((known) => {
      const [older, newer] = isLatest ? [known, part] : [part, known];
      return reuse(known, { ...older, ...newer, recommended: { ...older.recommended, ...newer.recommended } });
    });
  }, []);

  const load = useCallback(
    (start?: number): Promise<boolean> => {
      const inputs = dispatch(readInputs());
      const current = running.current;
      if (current?.inputs.every((input, at) => input === inputs[at])) return current.done;

      const run: Run = { inputs, done: Promise.resolve(false) };
      const isCurrent = () => running.current === run;
      const take = async (step: Step) => {
        const part = await dispatch(step());
        // Until the latest load is through, one that it has replaced may fill what is still empty.
        if (running.current && isForSameChild(running.current.inputs, inputs)) merge(part, isCurrent());
        if (!isCurrent()) return;
        if (step === fetchBasicClassInfo && start) dispatch(loadAnalytics(start));
      };
      const runSteps = async () => {
        const steps = await noticingFailures(() => Promise.all([fetchBasicClassInfo, ...STEPS].map(take)));
        if (!isCurrent()) return false;
        running.current = undefined;
        setFailed(steps.hasFailed);
        return true;
      };
      running.current = run;
      run.done = runSteps();
      return run.done;
    },
    [dispatch, merge],
  );

  const refresh = useCallback(async () => {
    const hasCatalogue = await dispatch(browse());
    if (!hasCatalogue) setFailed(true);
    return hasCatalogue;
  }, [dispatch]);
  const loadAgain = async () => {
    const hasCatalogue = await refresh();
    await load();
    if (!hasCatalogue) setFailed(true); // what there was of it has loaded
  };
  useRetry(hasFailed, loadAgain);

  const focusedAt = useRef<number>(undefined);
  useFocusEffect(
    useCallback(() => {
      focusedAt.current = Date.now();
      dispatch(report('wl_classes_explore'));
      refresh();
    }, [dispatch, refresh]),
  );

  const isFocused = useIsFocused();
  const lmsObj = useAppSelector(({ learn }) => learn.lmsObj);
  const child = useAppSelector(({ kids }) => recommendedKey(kids.kid));
  const isConnected = useAppSelector(({ network }) => network.isConnected);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed catalogue is loaded anew, and what was out of reach
  useEffect(() => {
    if (!isFocused) return;
    let isInView = true;
    const start = focusedAt.current;
    focusedAt.current = undefined;
    load(start).then((isComplete) => {
      if (isComplete && isInView) setLoadedFor(child);
    });
    return () => {
      isInView = false;
    };
  }, [isFocused, lmsObj, child, isConnected, load]);

  const bookmarks = useAppSelector(({ learn }) => learn.classesBookmarks);
  const lastClass = useAppSelector(({ learn }) => learn.lastClass);
  const myClassesObj = useAppSelector(({ learn }) => learn.myClassesObj);
  const language = useLanguage();
  const shown = useMemo(
    () => ({
      ...sections,
      ...ownLists(sections, { classesBookmarks: bookmarks, lastClass, myClassesObj }, { child, language }),
    }),
    [sections, bookmarks, lastClass, myClassesObj, child, language],
  );

  return {
    sections: shown,
    /** False again as soon as another child is selected. */
    isLoaded: loadedFor === child,
    /** The server has not told all: the tab asks again by itself, or at once with this. */
    tryAgain: hasFailed
      ? () => {
          setFailed(false);
          setSections(withoutGaps);
          loadAgain();
        }
      : undefined,
    /** The user's whole list, with the classes that are no longer public. */
    reloadBookmarks: () => dispatch(fetchBookmarkedClasses()).then(merge),
  };
}

import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useReducer, useRef, useState } from 'react';
import { commonProperties, eventsFaceBook, eventsFireBase, eventsMixpanel } from '../../../core/analytics/events';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { useRetry } from '../../../data/useRetry';
import { showOndemandClasses } from '../../classCatalogue/learnActions';
import { noticingFailures } from '../../classCatalogue/missingRecords';
import { useLanguage } from '../../classCatalogue/useClassLook';
import { fetchMyClasses, type MyClassesView } from '../enrolledClasses';
import { isKnown, myClasses, oncePerClass } from '../enrolments';
import type { Enrolments } from '../records';
import { type SubTab, subTabFor } from './subTabs';

const reportCount =
  ({ active = [], past = [] }: Enrolments): AppThunk =>
  (_, getState) => {
    const class_ids = oncePerClass([...active, ...past]).map(({ class_id }) => class_id);
    const properties = { ...commonProperties(getState()), class_ids_count: class_ids.length };
    eventsMixpanel('wl_classes_count', { ...properties, class_ids });
    eventsFireBase('wl_classes_count', { ...properties, class_ids });
    eventsFaceBook('wl_classes_count', properties);
  };

interface Shown {
  view: MyClassesView;
  /** Changes with what the server says about the user's classes. */
  version: string;
}

/** The user's classes. They are read again when the list comes into view or something about them changes. */
export function useMyClasses() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const language = useLanguage();
  const enrolments = useAppSelector(({ learn }) => learn.myClassesObj);
  const version = useAppSelector(({ learn }) => `${learn.myClassesObjMdate} ${learn.classPositionsMdate}`);
  const [{ view, version: shownVersion }, setShown] = useState<Shown>({ view: {}, version: '' });
  const [isLoading, setLoading] = useState(true);
  const [subTab, setSubTab] = useState<SubTab>();
  const chosen = useRef<SubTab>(undefined);
  const [hasFailed, setFailed] = useState(false);
  const [attempt, tryAgain] = useReducer((count: number) => count + 1, 0);
  useRetry(hasFailed, tryAgain);

  const builds = useRef({ started: 0, shown: 0 });
  const isFilled = useRef(false);

  useEffect(() => {
    if (isFocused) return;
    chosen.current = undefined;
    builds.current.shown = builds.current.started; // what is still being built comes too late
  }, [isFocused]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt builds it anew
  useEffect(() => {
    if (!isFocused) return;
    if (!isKnown(enrolments)) {
      setLoading(true);
      dispatch(myClasses(language)).then((answer) => {
        setFailed(!answer);
        if (!answer || !isKnown(answer)) setLoading(false); // else they are built next
      });
      return;
    }
    builds.current.started += 1;
    const build = builds.current.started;
    setLoading(true);
    dispatch(reportCount(enrolments));
    const isLate = () => build <= builds.current.shown;
    const show = (built: MyClassesView) => {
      isFilled.current = true;
      setShown({ view: built, version });
      setSubTab(subTabFor(built, chosen.current));
    };
    const showStored = (stored: MyClassesView) => !isLate() && show(stored);
    const fetchView = () => dispatch(fetchMyClasses(enrolments, isFilled.current ? undefined : showStored));
    noticingFailures(fetchView).then((fetched) => {
      if (isLate()) return;
      builds.current.shown = build;
      setFailed(fetched.hasFailed);
      show(fetched.loaded);
      setLoading(build < builds.current.started);
    });
  }, [isFocused, enrolments, version, attempt, language, dispatch]);

  const choose = useCallback((tab: SubTab) => {
    chosen.current = tab;
    setSubTab(tab);
  }, []);
  /** The user comes back from an on-demand class, whose page may go a little later than this one comes. */
  const isWished = useAppSelector(({ learn }) => learn.showOndemandTab);
  useEffect(() => {
    if (!isFocused || !isWished) return;
    dispatch(showOndemandClasses(false));
    choose('onDemand');
  }, [isFocused, isWished, choose, dispatch]);
  return {
    view,
    version: shownVersion,
    isLoading,
    subTab,
    choose,
    /** The server has failed, and some classes may be missing. It is asked again now and then, or at once with this. */
    tryAgain: hasFailed ? tryAgain : undefined,
  };
}

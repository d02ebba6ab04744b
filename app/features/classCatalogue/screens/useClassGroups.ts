import { useCallback, useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '../../../core/store/hooks';
import { useRetry } from '../../../data/useRetry';
import { failedFetches } from '../missingRecords';
import { type ClassGroup, fetchClassGroups } from './classGroups';

interface Loaded {
  /** Undefined until they are loaded. */
  classes?: ClassGroup[];
  /** The server has failed: there may be more. */
  hasFailed: boolean;
}

/**
 * The classes of a page with the dates to book, once more when the server has failed. Those of an earlier choice that
 * come late are dropped.
 *
 * @param all otherwise a long list is cut
 */
export function useClassGroups(ids: number[], all = false) {
  const dispatch = useAppDispatch();
  const [{ classes, hasFailed }, setLoaded] = useState<Loaded>({ hasFailed: false });
  const wanted = ids.join();
  const latest = useRef(wanted);
  const load = useCallback(async () => {
    const failed = failedFetches();
    const loaded = await dispatch(fetchClassGroups(wanted === '' ? [] : wanted.split(',').map(Number), all));
    if (latest.current === wanted) setLoaded({ classes: loaded, hasFailed: failedFetches() > failed });
  }, [dispatch, wanted, all]);
  const begin = useCallback(() => {
    latest.current = wanted;
    setLoaded({ hasFailed: false });
    load();
  }, [load, wanted]);
  useEffect(begin, [begin]);
  useRetry(hasFailed, load);
  return { classes, tryAgain: hasFailed ? begin : undefined };
}

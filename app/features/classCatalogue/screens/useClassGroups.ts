import { useCallback, useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '../../../core/store/hooks';
import { useRetry } from '../../../data/useRetry';
import { noticingFailures } from '../missingRecords';
import { type ClassGroup, fetchClassGroups } from './classGroups';

interface Loaded {
  /** Undefined until they are loaded. */
  classes?: ClassGroup[];
  /** The server has failed: there may be more. */
  hasFailed: boolean;
}

/**
 * The classes of a page with the dates that can be booked. If the server fails, it asks again. Late answers for an
 * earlier choice are ignored.
 *
 * @param all otherwise a long list is cut
 */
export function useClassGroups(ids: number[], all = false) {
  const dispatch = useAppDispatch();
  const [{ classes, hasFailed }, setLoaded] = useState<Loaded>({ hasFailed: false });
  const wanted = ids.join();
  const latest = useRef(wanted);
  const load = useCallback(async () => {
    const classIds = wanted === '' ? [] : wanted.split(',').map(Number);
    const fetched = await noticingFailures(() => dispatch(fetchClassGroups(classIds, all)));
    if (latest.current === wanted) setLoaded({ classes: fetched.loaded, hasFailed: fetched.hasFailed });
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

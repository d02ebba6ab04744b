import { useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { createPager, type Page } from './pager';

interface UsePagerOptions<T> {
  /** What the list holds (a tag, a child, a sorting): another value begins another list. */
  list: string | number;
  pageSize: number;
  load: (offset: number) => Promise<Page<T> | undefined>;
  first?: Page<T>;
}

/** A list that loads page after page. The first page is asked for at once, unless it is given. */
export function usePager<T>({ list, pageSize, load, first }: UsePagerOptions<T>) {
  const [round, setRound] = useState(0);
  const latest = useRef({ load, first });
  latest.current = { load, first };

  // biome-ignore lint/correctness/useExhaustiveDependencies: each list and each round has a pager of its own
  const pager = useMemo(
    () =>
      createPager<T>({ pageSize, load: latest.current.load, first: round === 0 ? latest.current.first : undefined }),
    [list, pageSize, round],
  );
  const state = useSyncExternalStore(pager.subscribe, pager.state);

  useEffect(() => {
    if (pager.state().rows.length === 0) pager.loadMore();
  }, [pager]);

  return { ...state, loadMore: pager.loadMore, reload: () => setRound((number) => number + 1) };
}

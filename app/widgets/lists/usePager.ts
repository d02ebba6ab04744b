import { useEffect, useMemo, useRef, useSyncExternalStore } from 'react';
import { createPager, type Page } from './pager';

interface UsePagerOptions<T> {
  /** What is in the list (a tag, a child, an order). Another value starts another list. */
  list: string | number;
  /** What the list is made from. Another value updates the list, while the old rows stay. */
  source?: unknown;
  pageSize: number;
  load: (offset: number) => Promise<Page<T> | undefined>;
  first?: Page<T>;
}

/** A list that loads page after page. The first page is asked for at once, unless it is given. */
export function usePager<T>({ list, source, pageSize, load, first }: UsePagerOptions<T>) {
  const latest = useRef({ load, first });
  latest.current = { load, first };

  // biome-ignore lint/correctness/useExhaustiveDependencies: each list has a pager of its own
  const pager = useMemo(
    () => createPager<T>({ pageSize, load: (offset) => latest.current.load(offset), first: latest.current.first }),
    [list, pageSize],
  );
  const state = useSyncExternalStore(pager.subscribe, pager.state);

  const begun = useRef<typeof pager>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another source is read anew
  useEffect(() => {
    if (begun.current === pager) pager.renew();
    else if (pager.state().rows.length === 0) pager.loadMore();
    begun.current = pager;
  }, [pager, source]);

  return { ...state, loadMore: pager.loadMore, renew: pager.renew };
}

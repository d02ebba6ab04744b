export interface Page<T> {
  rows: readonly T[];
  /** How many entries the server sent, including those that are not shown. */
  received: number;
  /** Whether there are more, if the server says so. Otherwise there are if the page was full. */
  more?: boolean;
}

export interface PagerState<T> {
  rows: readonly T[];
  loading: boolean;
  /** The last page could not be loaded. `loadMore` tries it again. */
  failed: boolean;
  hasMore: boolean;
}

interface PagerOptions<T> {
  pageSize: number;
  /** Resolves to nothing when the request has failed. */
  load: (offset: number) => Promise<Page<T> | undefined>;
  /** The first page, if it is known already. */
  first?: Page<T>;
}

/** A list that grows page by page. A new list needs a new pager, so that late answers cannot get into it. */
export function createPager<T>({ pageSize, load, first }: PagerOptions<T>) {
  const follows = ({ received, more = received >= pageSize }: Page<T>) => more;
  let offset = first?.received ?? 0;
  let state: PagerState<T> = {
    rows: first?.rows ?? [],
    loading: false,
    failed: false,
    hasMore: first ? follows(first) : true,
  };
  const listeners = new Set<() => void>();
  const set = (changed: Partial<PagerState<T>>) => {
    state = { ...state, ...changed };
    for (const listener of listeners) listener();
  };

  let turn = 0;
  let isOutdated = false;
  /** Adds to the rows `known` what follows them, up to an offset at least, and shows it all at once. */
  const bring = async (known: readonly T[], from: number, upTo: number) => {
    turn += 1;
    const own = turn;
    set({ loading: true });
    let rows = known;
    let received = from;
    let hasMore = true;
    do {
      const page = await load(received).catch(() => undefined);
      if (own !== turn) return;
      if (!page) return set({ loading: false, failed: true });
      rows = [...rows, ...page.rows];
      received += page.received;
      hasMore = follows(page);
    } while (hasMore && received < upTo);
    offset = received;
    isOutdated = false;
    set({ rows, loading: false, failed: false, hasMore });
  };
  const renew = () => {
    isOutdated = true;
    return bring([], 0, offset);
  };

  return {
    state: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    async loadMore() {
      if (state.loading) return;
      if (isOutdated) await renew();
      else if (state.hasMore) await bring(state.rows, offset, offset);
    },
    /** Loads again as much as there is. The old rows stay until everything has come. */
    renew,
  };
}

export interface Page<T> {
  rows: readonly T[];
  /** How many entries the server sent, with those that became no row. */
  received: number;
  /** Whether others follow, where the server says so; else a full page tells it. */
  more?: boolean;
}

export interface PagerState<T> {
  rows: readonly T[];
  loading: boolean;
  /** The last page did not come; the next call of `loadMore` asks for it again. */
  failed: boolean;
  hasMore: boolean;
}

interface PagerOptions<T> {
  pageSize: number;
  /** Gives nothing when the request failed. */
  load: (offset: number) => Promise<Page<T> | undefined>;
  /** The first page, where whoever opened the list had it already. */
  first?: Page<T>;
}

/** One list that grows page by page. A list that begins anew is a new pager, so that late answers reach only the old. */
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

  return {
    state: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    async loadMore() {
      if (state.loading || !state.hasMore) return;
      set({ loading: true });
      const page = await load(offset).catch(() => undefined);
      if (!page) return set({ loading: false, failed: true });
      offset += page.received;
      set({ rows: [...state.rows, ...page.rows], loading: false, failed: false, hasMore: follows(page) });
    },
  };
}

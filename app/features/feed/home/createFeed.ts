import { commonProperties, sendToAll } from '../../../core/analytics/events';
import { reuse } from '../../../core/helpers/references';
import type { AppDispatch, AppThunk } from '../../../core/store/types';
import type { KidRecord } from '../../children/records';
import { assemblePage } from './assemblePage';
import { askForPage, featuredItems, feedDay, storedPage, storePage } from './feedPages';
import type { FeedEntry } from './feedRecords';
import { repairTables } from './repairTables';

export interface FeedView {
  entries: readonly FeedEntry[];
  /** A further page is on its way. */
  isLoading: boolean;
  /** "missing": the server has not answered, and nothing is stored that could be shown meanwhile. */
  state: 'awaited' | 'here' | 'missing';
}

const NOTHING: FeedView = { entries: [], isLoading: false, state: 'awaited' };

/** After this time a feed of another day is shown until the server answers. Today's is most likely still current. */
const PATIENCE = 1000;

const reportPage =
  (page: number): AppThunk =>
  (_, getState) => {
    if (page <= 3) sendToAll(`wl_feed_refresh_${page}`, commonProperties(getState()));
  };

/**
 * The home feed of one child at a time. It grows page by page. What is shown stays until there is something newer, also
 * while the server cannot be reached.
 *
 * @param onNewTop other items than before stand at the top
 */
export function createFeed(dispatch: AppDispatch, onNewTop: () => void) {
  let view = NOTHING;
  let pages: FeedEntry[][] = [];
  let child: KidRecord | undefined;
  /** Results of older loads are dropped. */
  let load = 0;
  /** The first page of the current load. */
  let first: 'awaited' | 'came' | 'failed' = 'awaited';
  let hasMore = false;

  const listeners = new Set<() => void>();
  const show = (changed: Partial<FeedView>) => {
    view = reuse(view, { ...view, entries: pages.flat(), ...changed });
    for (const listener of listeners) listener();
  };
  const put = (at: number, entries: FeedEntry[]) => {
    pages = [...pages.slice(0, at), entries, ...pages.slice(at + 1)];
    show({ state: 'here' });
  };

  async function assemble(kid: KidRecord, at: number, isCurrent: () => boolean, place = put) {
    const take = (entries: FeedEntry[]) => isCurrent() && place(at, entries);
    const above = at === 0 ? dispatch(featuredItems(kid.id)) : [];
    const entries = await dispatch(assemblePage([...above, ...dispatch(storedPage(kid.id, at))], take));
    take(entries);
    return entries;
  }

  /** Loads the feed from its first page on. @param anew shows nothing of the old one any more */
  async function begin(kid: KidRecord, anew: boolean) {
    load += 1;
    const own = load;
    const isCurrent = () => own === load;
    child = kid;
    first = 'awaited';
    hasMore = false;
    if (anew) pages = [];
    show(anew ? NOTHING : { isLoading: false });

    let early: Promise<unknown> | undefined;
    const showStored = () => {
      const isWaiting = () => isCurrent() && first === 'awaited';
      const hasNothing = isWaiting() && pages.length === 0;
      if (hasNothing && dispatch(storedPage(kid.id, 0)).length > 0) early = assemble(kid, 0, isWaiting);
    };
    const isOfToday = dispatch(storedPage(kid.id, 0))[0]?.day === feedDay(kid);
    const timer = setTimeout(showStored, isOfToday ? 0 : PATIENCE);
    const answer = await dispatch(askForPage(kid, 0));
    clearTimeout(timer);
    if (!isCurrent()) return;
    hasMore = Boolean(answer?.items.length);
    const isNew = Boolean(answer && hasMore && dispatch(storePage(kid.id, 0, answer)));
    if (!isNew) await early;
    if (answer) dispatch(repairTables());

    const place = (at: number, entries: FeedEntry[]) => {
      const isFirst = first === 'awaited';
      const replaces = isFirst && isNew && pages.length > 0;
      if (isFirst) first = answer ? 'came' : 'failed';
      if (replaces) pages = [];
      put(at, entries);
      if (replaces) onNewTop();
    };
    if (early && !isNew && isCurrent()) place(0, pages[0] ?? []);
    else {
      const count = isNew ? 1 : Math.max(1, pages.length);
      for (let at = 0; at < count && isCurrent(); at += 1) await assemble(kid, at, isCurrent, place);
    }
    if (!isCurrent() || view.entries.length > 0) return;
    if (hasMore) await loadMore();
    else if (!answer) show({ state: 'missing' });
  }

  async function loadMore() {
    const kid = child;
    const at = pages.length;
    if (!kid || at === 0 || view.isLoading || first === 'awaited' || (first === 'came' && !hasMore)) return;
    const own = load;
    const isCurrent = () => own === load;
    show({ isLoading: true });
    // without the first page only what was stored with the old one fits
    const answer = first === 'came' ? await dispatch(askForPage(kid, at)) : undefined;
    if (!isCurrent()) return;
    if (answer?.items.some(({ order }) => order === 1)) {
      await begin(kid, false); // the server's feed has started over
      return;
    }
    if (answer) {
      hasMore = answer.items.length > 0;
      dispatch(storePage(kid.id, at, answer));
    }
    const isStored = dispatch(storedPage(kid.id, at)).length > 0;
    const added = isStored ? await assemble(kid, at, isCurrent) : undefined;
    if (!isCurrent()) return;
    show({ isLoading: false });
    if (added) dispatch(reportPage(at));
    if (added?.length === 0) await loadMore(); // the list has not grown and would not ask again
  }

  return {
    view: () => view,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    begin,
    loadMore,
    /** Asks once more for a first page that has not come. */
    async retry() {
      if (child && first === 'failed') await begin(child, false);
    },
    /** Drops whatever is still on its way. */
    end() {
      load += 1;
    },
  };
}

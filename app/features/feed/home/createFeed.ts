import type { AppDispatch } from '../../../core/store/types';
import type { KidRecord } from '../../children/records';
import { type FeedView, NOTHING, openChildFeed } from './childFeed';

/** The home feed: that of one child at a time. */
export function createFeed(dispatch: AppDispatch) {
  let view = NOTHING;
  let feed: ReturnType<typeof openChildFeed> | undefined;

  const listeners = new Set<() => void>();
  const show = (next: FeedView) => {
    view = next;
    for (const listener of listeners) listener();
  };

  return {
    view: () => view,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    /**
     * Shows a child's feed, and nothing of an older one any more.
     *
     * @returns whether no picture had to be waited for
     */
    begin(child: KidRecord): Promise<boolean> {
      const own = openChildFeed(dispatch, child, (next) => own === feed && show(next));
      feed = own;
      show(NOTHING);
      return own.renew();
    },
    /** Brings what is shown up to date. */
    async reload(child: KidRecord) {
      await feed?.renew(child);
    },
    async loadMore() {
      await feed?.loadMore();
    },
    /** Looks again for what the pages shown lack. */
    async complete() {
      await feed?.complete();
    },
    /** The reader has passed the first cards, or comes back to them. */
    async makeRoom() {
      await feed?.makeRoom();
    },
    /** Asks once more for what has not come. To be called again and again, and when the connection is back. */
    async retry(isConnectedAgain = false) {
      if (feed?.hasFailed()) await feed.renew();
      else await feed?.fillGaps(isConnectedAgain);
    },
    /** Drops whatever is still on its way. */
    end() {
      feed = undefined;
    },
  };
}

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
     * Shows the feed of a child, and nothing of the one before.
     *
     * @returns whether it did not have to wait for pictures
     */
    begin(child: KidRecord): Promise<boolean> {
      const own = openChildFeed(dispatch, child, (next) => own === feed && show(next));
      feed = own;
      show(NOTHING);
      return own.renew();
    },
    /** Updates what is shown. */
    async reload(child: KidRecord) {
      await feed?.renew(child);
    },
    async loadMore() {
      await feed?.loadMore();
    },
    /** Tries again to load missing content. */
    async complete() {
      await feed?.complete();
    },
    /** The reader has passed the first cards, or comes back to them. */
    async makeRoom() {
      await feed?.makeRoom();
    },
    /** Tries again what has failed. To be called regularly, and when the connection is back. */
    async retry(isConnectedAgain = false) {
      if (feed?.hasFailed()) await feed.renew();
      else await feed?.fillGaps(isConnectedAgain);
    },
    /** Ignores everything that is still being loaded. */
    end() {
      feed = undefined;
    },
  };
}

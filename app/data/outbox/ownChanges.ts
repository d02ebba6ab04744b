import { sessionOf } from '../../core/store/session';
import type { RootState } from '../../core/store/types';
import type { QueuedName } from './network';

/**
 * Keeps track of what the user changes in one list of the server. A refresh of that list which left the server before a
 * change would take it back on screen.
 *
 * @param name the request that makes the changes, when it may wait for the connection
 */
export function ownChanges(name?: QueuedName) {
  let underWay = 0;
  let lastEnd = 0;
  return {
    /** For the request of a change. */
    async during<T>(request: Promise<T>): Promise<T> {
      underWay += 1;
      try {
        return await request;
      } finally {
        underWay -= 1;
        lastEnd = Date.now();
      }
    },

    /** Whether an answer asked for at this time, in milliseconds since 1970, may lack a change. */
    since(askedAt: number, state: RootState): boolean {
      const user = sessionOf(state)?.userId;
      const waiting = state.network.actionQueue.some((entry) => entry.function === name && entry.user === user);
      return underWay > 0 || lastEnd >= askedAt || waiting;
    },
  };
}

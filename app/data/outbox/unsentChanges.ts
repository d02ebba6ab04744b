import { sessionOf } from '../../core/store/session';
import type { RootState } from '../../core/store/types';

/** A request that changes a child, under way or just ended. */
interface Change {
  user: number;
  kid: number;
  /** Undefined while the request is under way. */
  endedAt?: number;
}

let changes: Change[] = [];

const KEPT_MS = 120_000; // no answer is older than this

/** Notes that a request which changes a child is on its way; the result notes its end. */
export function changeStarted(user: number, kid: number): () => void {
  const change: Change = { user, kid };
  const now = Date.now();
  changes = [...changes.filter(({ endedAt }) => endedAt === undefined || now - endedAt < KEPT_MS), change];
  return () => {
    change.endedAt = Date.now();
  };
}

/**
 * The children with changes that an answer of the server may not know yet. Such an answer would undo what the parent
 * just did, so their local lists are kept; the next refresh brings the server's.
 *
 * A child whose record is not stored yet, as right after a sign-in, has no local lists to keep.
 *
 * @param sentAt when the request was sent whose answer is about to be stored, in milliseconds since 1970
 */
export function kidsWithUnsentChanges(state: RootState, sentAt: number): Set<number> {
  const user = sessionOf(state)?.userId;
  const waiting = state.network.actionQueue.filter((entry) => entry.user === user).map((entry) => entry.kid);
  const running = changes
    .filter((change) => change.user === user && (change.endedAt === undefined || change.endedAt > sentAt))
    .map((change) => change.kid);
  return new Set([...waiting, ...running].filter((kid) => kid !== undefined && kid in state.kids._wl_kids) as number[]);
}

import { sessionOf } from '../../core/store/session';
import type { RootState } from '../../core/store/types';
import type { QueueEntry } from './network';
import type { QueuedAction, QueuedCreator } from './queuedRequest';

/** The creators of requests by name, from which their entries are made into requests again. */
export type Creators = Record<string, (() => QueuedCreator) | undefined>;

let made = 0;

export function entryOf({ meta }: QueuedAction, user: number): QueueEntry {
  made += 1;
  const id = `${Date.now()}-${made}`;
  return { id, function: meta.name, args: meta.args, user, key: meta.key, kid: meta.kid };
}

type SavedEntry = Pick<QueueEntry, 'function' | 'args'> & Partial<QueueEntry>;

function complete(saved: SavedEntry, user: number, selectedKid: unknown, creator: QueuedCreator): QueueEntry {
  let request = creator(...saved.args);
  // earlier versions did not name the child: it was the selected one, and is now the next argument
  const isOlder = request.recipe.kid !== undefined && request.meta.kid === undefined;
  if (isOlder) request = creator(...saved.args, selectedKid);
  return { ...saved, ...entryOf(request, user) };
}

/**
 * The queue as the last run has left it. An entry without a user belongs to who is signed in. One of a request that is
 * not known, or cannot be made, is left out.
 */
export function completeQueue(state: RootState, creators: Creators): QueueEntry[] {
  const { kid } = state.kids;
  return (state.network.actionQueue as SavedEntry[]).flatMap((saved) => {
    const user = saved.user ?? sessionOf(state)?.userId;
    const creator = creators[saved.function]?.();
    if (user === undefined || !creator) return [];
    try {
      return [complete(saved, user, kid.id, creator)];
    } catch {
      return [];
    }
  });
}

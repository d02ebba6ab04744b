import type { RootState } from '../../core/store/types';
import type { QueueEntry, SentRequest } from './network';
import type { QueuedAction } from './queuedRequest';
import { isKnown, requestOf } from './requests';
import { isForgotten } from './sent';

let made = 0;

export function entryOf({ meta }: QueuedAction, user: number): QueueEntry {
  made += 1;
  const { name, ...rest } = meta;
  return { id: `${Date.now()}-${made}`, function: name, user, ...rest };
}

/** A change that takes the place of an earlier one: of a record's single fields both hold, the later one first. */
export function joined(earlier: object, later: object): object {
  const [before, now] = [earlier, later] as { set?: object }[];
  return before?.set && now?.set ? { ...now, set: { ...before.set, ...now.set } } : later;
}

/** The keys of a saved entry may have had another form. Undefined for a request that is not known, or cannot be made. */
function renewed<E extends QueueEntry>(saved: E): E | undefined {
  if (!isKnown(saved)) return undefined;
  try {
    const { key, movedFrom, kid } = requestOf(saved).meta;
    return { ...saved, key, movedFrom, kid };
  } catch {
    return undefined;
  }
}

interface SavedQueue {
  entries: QueueEntry[];
  sent: SentRequest[];
  /** What this version cannot send. */
  lost: QueueEntry[];
}

/** The queue as the last run has left it. What was under way then has had no answer. */
export function savedQueue({ network }: RootState): SavedQueue {
  const known = <E extends QueueEntry>(saved: E[]) => saved.flatMap((entry) => renewed(entry) ?? []);
  return {
    entries: known(network.actionQueue),
    sent: known(network.sent).filter((request) => !isForgotten(network, request)),
    lost: network.actionQueue.filter((entry) => !renewed(entry)),
  };
}

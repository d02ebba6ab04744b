import isEqual from 'fast-deep-equal';
import { AT_WORK } from '../../config/constants';
import { sessionOf } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import { type NetworkState, type QueueEntry, requestDequeued, type Try } from './network';
import type { AnyRecipe, QueuedAction } from './queuedRequest';

/** After a day nobody takes up again what a form has told as not saved. */
const FORGOTTEN = 86_400_000;

/** How long the server may be at work on a request after a moment. A clock that was set far back tells nothing. */
export function workAfter(moment: number, { at, isOver }: Pick<Try, 'at' | 'isOver'>): number {
  const since = moment - at;
  return isOver || since < -AT_WORK ? 0 : Math.max(0, AT_WORK - since);
}

/** How long the server may still be at work on a request that has had no answer. */
export const workLeft = (tried: Pick<Try, 'at' | 'isOver'>): number => workAfter(Date.now(), tried);

type Keyed = Pick<QueueEntry, 'user' | 'key' | 'instead'>;

/** Whether two requests change the same record. */
export function isSameRecord(one: Keyed, other: Keyed): boolean {
  const keys = [other.key, other.instead];
  return (
    one.user === other.user && (keys.includes(one.key) || (one.instead !== undefined && keys.includes(one.instead)))
  );
}

/** Whether a request changes the record of an older try, or what the server has taken for that since. */
export const isChangedBy = (tried: Try, other: Keyed): boolean =>
  isSameRecord(tried, other) || (tried.later !== undefined && isSameRecord(tried.later, other));

/** Whether a request changes what an earlier one of its kind makes or changes. */
export const goesOnWith = (later: QueueEntry, earlier: QueueEntry): boolean =>
  later.function === earlier.function && [later.key, later.instead].includes(earlier.key);

/** Whether its screen has got an entry back as not sent: it is the user's to try again. */
export const isGivenBack = ({ actionQueue }: NetworkState, { entry }: Try): boolean =>
  !actionQueue.some(({ id }) => id === entry);

/** The tries of a request that its screen has got back as not sent, whatever it was to change of its record. */
export function givenBack(state: RootState, { meta }: QueuedAction): Try[] {
  const { network } = state;
  const user = sessionOf(state)?.userId;
  return network.tries.filter(
    (tried) =>
      tried.function === meta.name && tried.key === meta.key && tried.user === user && isGivenBack(network, tried),
  );
}

/**
 * Takes a request of the same name about the same record out of the queue. Sent after all, with what takes it back behind
 * it, it would do away with what somebody else has entered there meanwhile.
 *
 * @returns false when there is none, when the server may have got something of it, or when it also removes another record
 */
export const withdrawUnsent =
  ({ meta }: QueuedAction): AppThunk<boolean> =>
  (dispatch, getState) => {
    const { network } = getState();
    const user = sessionOf(getState())?.userId;
    const ofRecord = network.actionQueue.filter((entry) => isSameRecord(entry, { ...meta, user: user ?? 0 }));
    const [waiting] = ofRecord;
    if (!waiting || ofRecord.length > 1 || waiting.function !== meta.name) return false;
    const hasLeft = network.tries.some((tried) => isChangedBy(tried, waiting));
    if (hasLeft || waiting.instead !== undefined) return false;
    dispatch(requestDequeued(waiting.id));
    return true;
  };

/**
 * The earlier tries without an answer of what a request is about to send. Where each one counts these are its own, and
 * those of the same entry that a form had got back.
 */
export function earlierTries(network: NetworkState, sent: QueueEntry, { each }: AnyRecipe): Try[] {
  const isSame = (earlier: Try) => earlier.function === sent.function && isEqual(earlier.change, sent.change);
  return network.tries.filter((earlier) => {
    if (earlier.entry === sent.id) return true;
    if (earlier.later || !isSameRecord(earlier, sent)) return false;
    return !each || (isGivenBack(network, earlier) && isSame(earlier));
  });
}

export const isForgotten = (network: NetworkState, tried: Try): boolean =>
  isGivenBack(network, tried) && Math.abs(Date.now() - tried.at) > FORGOTTEN;

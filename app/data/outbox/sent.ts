import isEqual from 'fast-deep-equal';
import { ANSWER_AGE, AT_WORK } from '../../config/constants';
import { sessionOf } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import { type NetworkState, type QueueEntry, requestDequeued, type SentRequest } from './network';
import type { AnyRecipe, KnownOfTry, QueuedAction } from './queuedRequest';
import { isSameRecord, ofSameRecord } from './records';

/** After a day nobody takes up again what a form has told as not saved. */
const FORGOTTEN = 86_400_000;

/** Milliseconds between two moments. A clock that was set far back meanwhile tells nothing: it counts as long ago. */
export const between = (earlier: number, later: number) =>
  later - earlier < -AT_WORK ? Number.POSITIVE_INFINITY : later - earlier;

type Left = Pick<SentRequest, 'leftAt' | 'isOver'>;

/** Whether the server could still be at work on a request at a moment. */
export const mayArriveAt = (moment: number, { leftAt, isOver }: Left): boolean =>
  !isOver && between(leftAt, moment) < AT_WORK;

/** How long an answer may still lack what a request without an answer has made. */
export const doubtLeft = ({ leftAt, isOver }: Left): number =>
  isOver ? 0 : Math.max(0, AT_WORK + ANSWER_AGE - between(leftAt, Date.now()));

/** Whether its screen was told that sending failed: it is the user's to try again. */
export const wasReturned = ({ actionQueue, sent }: NetworkState, { entry }: SentRequest): boolean =>
  !actionQueue.some(({ id }) => id === entry) &&
  !sent.some((request) => request.entry === entry && request.takenAt !== undefined);

export const isForgotten = (network: NetworkState, request: SentRequest): boolean =>
  (request.takenAt !== undefined || wasReturned(network, request)) && Math.abs(Date.now() - request.leftAt) > FORGOTTEN;

/** What was sent of a request and came back to its screen as not sent, whatever it was to change of its record. */
export function returnedRequests(state: RootState, { meta }: QueuedAction): SentRequest[] {
  const { network } = state;
  const user = sessionOf(state)?.userId;
  return network.sent.filter(
    (request) =>
      request.function === meta.name &&
      request.key === meta.key &&
      request.user === user &&
      wasReturned(network, request),
  );
}

/**
 * The earlier tries of what is about to be sent.
 *
 * @param isNew a second try would count or stand there twice: then also what its screen was told had failed
 */
export function earlierTries({ network }: RootState, entry: QueueEntry, { each }: AnyRecipe, isNew: boolean) {
  const isTriedAgain = (request: SentRequest) =>
    isNew &&
    request.function === entry.function &&
    isSameRecord(request, entry) &&
    wasReturned(network, request) &&
    (!each || isEqual(request.change, entry.change));
  return network.sent.filter((request) => request.entry === entry.id || isTriedAgain(request));
}

/** What tells whether a try has arrived, beside its change. */
export const knownOf = (
  { network }: RootState,
  { id, key, user, function: name, change, before }: SentRequest,
): KnownOfTry => ({
  user,
  before,
  alike: network.sent
    .filter((other) => other.id !== id && other.takenAt !== undefined && other.key === key && other.user === user)
    .filter((other) => other.function === name && isEqual(other.change, change))
    .map((other) => other.before),
});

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
    const request = { ...meta, user: sessionOf(getState())?.userId ?? 0 };
    const waiting = network.actionQueue.filter((entry) => isSameRecord(entry, request));
    const [only] = waiting;
    if (!only || waiting.length > 1 || only.function !== meta.name || only.movedFrom !== undefined) return false;
    if (ofSameRecord(network.sent, only).length > 0) return false;
    dispatch(requestDequeued(only.id));
    return true;
  };

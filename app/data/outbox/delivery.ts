import { sessionOf } from '../../core/store/session';
import type { AppDispatch, GetState } from '../../core/store/types';
import { pause } from '../../platform/inTime';
import { isNotYet } from '../failure';
import type { Failure, Reply } from '../http';
import { Callers } from './callers';
import { isCutOff } from './connection';
import { entryOf, joined } from './entries';
import type { lostChanges } from './lostChanges';
import { type QueueEntry, requestChanged, requestDequeued, requestQueued } from './network';
import { QUEUED, type QueuedAction } from './queuedRequest';
import { goesOnWith, ofSameRecord } from './records';
import { requestOf } from './requests';
import { type Sent, sendRequest } from './sendRequest';

/** Between the starts of two waiting requests. */
const RELEASE_INTERVAL = 200;
/** A request that the server could not take rests so long, then twice as long each time. */
const FIRST_REST = 2000;
const LONGEST_REST = 5 * 60_000;
/**
 * A request is given up when the server has failed to take it for so long, and then so often once more: the app may have
 * been closed for most of that time, and opened in a bad moment.
 */
const PATIENCE = { ms: 3 * 86_400_000, times: 10 };

/**
 * Brings the queue to the server. While online a request leaves at once, but never before an earlier one about the same
 * record has ended. What has waited for the connection is sent one after the other.
 *
 * @param losses told of a request that the server has refused, or failed to take for days, unless a screen tells
 */
export function delivery(dispatch: AppDispatch, getState: GetState, losses: ReturnType<typeof lostChanges>) {
  const callers = new Callers();
  const running = new Set<string>();
  /** Requests that rest after a failure, and what ends the rest. */
  const resting = new Map<string, ReturnType<typeof setTimeout>>();
  let releasing = false;

  const currentUser = () => sessionOf(getState())?.userId;
  const queueOf = (user: number | undefined) => getState().network.actionQueue.filter((entry) => entry.user === user);
  const find = (id: string) => getState().network.actionQueue.find((entry) => entry.id === id);

  /** What waits for a record, in its order. */
  const sameRecord = (entry: QueueEntry) => ofSameRecord(getState().network.actionQueue, entry);

  function endRest(id: string) {
    clearTimeout(resting.get(id));
    resting.delete(id);
  }

  function restFor(id: string, ms: number) {
    const wakeUp = () => {
      resting.delete(id);
      release();
    };
    endRest(id);
    resting.set(id, setTimeout(wakeUp, ms));
  }

  /** Lets a request rest. False: it has failed for days. */
  function rest({ id, failing }: QueueEntry): boolean {
    const since = failing?.since ?? Date.now();
    const times = (failing?.times ?? 0) + 1;
    const overdue = Date.now() - since >= PATIENCE.ms ? (failing?.overdue ?? 0) + 1 : 0;
    if (overdue >= PATIENCE.times) return false;
    dispatch(requestChanged(id, { failing: { since, times, overdue } }));
    restFor(id, Math.min(FIRST_REST * 2 ** (times - 1), LONGEST_REST));
    return true;
  }

  /** Whoever waits for a request that stays in the queue goes on. */
  const answerWaiting = (entry: QueueEntry) => {
    for (const { id } of sameRecord(entry)) callers.answer(id, QUEUED);
  };

  /** The request that goes on with what another one makes: nothing else was asked of the record in between. */
  function laterThan(entry: QueueEntry, { recipe }: QueuedAction): QueueEntry | undefined {
    const record = sameRecord(entry);
    const next = record[record.findIndex(({ id }) => id === entry.id) + 1];
    return next && !recipe.each && goesOnWith(next, entry) ? next : undefined;
  }

  /**
   * Whether a request can be sent in place of the one before it. One that also removes another record is needed itself,
   * and a screen that gets its own back as not saved must not take along what was said to be kept.
   */
  const isEnough = (later: QueueEntry, earlier: QueueEntry) =>
    earlier.movedFrom === undefined && callers.hasScreen(later.id) === callers.hasScreen(earlier.id);

  /** Keeps a request that has not got through for another try. False: this was its last one. */
  async function keep(entry: QueueEntry, request: QueuedAction, { why }: Failure): Promise<boolean> {
    const later = laterThan(entry, request);
    if (later && isEnough(later, entry)) {
      callers.move(entry.id, later.id);
      dispatch(requestChanged(later.id, { change: joined(entry.change, later.change) }));
      dispatch(requestDequeued(entry.id));
      return true;
    }
    const cutOff = why === 'no-network' && dispatch(isCutOff());
    if (callers.hasScreen(entry.id)) return false;
    if (why === 'signed-out')
      restFor(entry.id, LONGEST_REST); // or until the user signs in again
    else if (cutOff) answerWaiting(entry); // the others wait until it is known whether there is a connection
    if (why !== 'signed-out' && !(await cutOff) && !rest(entry)) return false;
    answerWaiting(entry);
    return true;
  }

  /** What a waiting request was to make is there by now: it changes that. */
  function noteMade(entry: QueueEntry, request: QueuedAction, made: unknown) {
    const { recipe } = request;
    const later = laterThan(entry, request);
    if (!later || !recipe.source || !recipe.onceCreated) return;
    dispatch(requestChanged(later.id, { change: recipe.onceCreated(later.change, made) }));
  }

  async function end(entry: QueueEntry, request: QueuedAction, reply: Reply) {
    if (!find(entry.id)) return; // dropped while the connection was looked at
    const isTold = callers.hasScreen(entry.id);
    dispatch(requestDequeued(entry.id));
    if (reply.ok) noteMade(entry, request, reply.data);
    if (currentUser() !== entry.user) {
      if (!reply.ok) losses.add(entry, request);
      return; // an answer that arrives after its user has signed out changes nothing else
    }
    const result = await dispatch(request.recipe.settle(reply, request.meta.change));
    callers.answer(entry.id, result);
    if ((!reply.ok || result === 'FAILED') && !isTold) losses.add(entry, request);
  }

  /** Goes on with what has become of a try. */
  async function follow(entry: QueueEntry, request: QueuedAction, sent: Sent) {
    if (sent === 'overtaken') {
      dispatch(requestDequeued(entry.id));
      losses.showOthers(entry);
    } else if ('wait' in sent) {
      restFor(entry.id, sent.wait);
      answerWaiting(entry);
    } else if (!isNotYet(sent) || !(await keep(entry, request, sent))) {
      await end(entry, request, sent);
    }
  }

  async function attempt(entry: QueueEntry) {
    running.add(entry.id);
    endRest(entry.id);
    try {
      const request = requestOf(entry);
      const sent: Sent = await dispatch(sendRequest(entry, request));
      const now = find(entry.id);
      if (now) await follow(now, request, sent); // else dropped meanwhile, with its account or child
    } catch {
      // a request that cannot be made must not hold up the others for good
      if (find(entry.id)) losses.add(entry);
      dispatch(requestDequeued(entry.id));
    }
    running.delete(entry.id);
    answerStopped();
    goOn(entry);
  }

  /** Goes on with a record, at once while somebody waits for it, and with the rest of the queue. */
  function goOn(entry: QueueEntry) {
    const waiting = sameRecord(entry);
    const [first] = waiting;
    if (first && mayLeave(first) && waiting.some(({ id }) => callers.has(id))) attempt(first);
    release();
  }

  const mayLeave = (entry: QueueEntry) =>
    getState().network.isConnected &&
    currentUser() === entry.user &&
    !sameRecord(entry).some(({ id }) => running.has(id));

  /** The oldest request that may leave now. */
  function next(): QueueEntry | undefined {
    const queue = queueOf(currentUser());
    const isFirst = (entry: QueueEntry) => sameRecord(entry)[0] === entry;
    return queue.find((entry) => !resting.has(entry.id) && isFirst(entry) && mayLeave(entry));
  }

  async function release() {
    if (releasing) return;
    releasing = true;
    for (let entry = next(); entry; entry = next()) {
      const atLeast = pause(RELEASE_INTERVAL);
      await attempt(entry);
      await atLeast;
    }
    releasing = false;
  }

  /** Whoever waits for a request that cannot leave goes on without its result. */
  function answerStopped() {
    for (const id of callers.ids()) {
      const entry = find(id);
      if (entry && entry.user !== currentUser()) callers.answer(id, undefined);
      else if (running.has(id)) continue;
      else if (!entry) callers.answer(id, undefined);
      else if (!getState().network.isConnected) callers.answer(id, QUEUED);
    }
  }

  return {
    /** Takes a request into the queue. Resolves to its result, or to "QUEUED" when it has to wait. */
    accept(request: QueuedAction, user: number): Promise<unknown> {
      const entry = entryOf(request, user);
      // without a connection a screen gets nothing back: what it sends is kept at once
      const result = callers.add(entry.id, request.isAwaited && getState().network.isConnected);
      const last = request.recipe.each ? undefined : sameRecord(entry).at(-1);
      const isReplaced = last && !running.has(last.id) && goesOnWith(entry, last) && isEnough(entry, last);
      const replaced = isReplaced ? last : undefined;
      if (replaced) callers.move(replaced.id, entry.id);
      const change = replaced ? joined(replaced.change, entry.change) : entry.change;
      dispatch(requestQueued({ ...entry, change }, replaced?.id));
      goOn(entry);
      return result;
    },

    /** The connection is back, or a user: nothing rests any longer. */
    resume() {
      for (const id of resting.keys()) endRest(id);
      release();
    },

    answerStopped,
  };
}

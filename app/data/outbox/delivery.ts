import { sessionOf } from '../../core/store/session';
import type { AppDispatch, GetState } from '../../core/store/types';
import type { Failure, Reply } from '../http';
import { Callers } from './callers';
import { changeEnded, tryFailed } from './changes';
import { type Creators, entryOf } from './entries';
import { connectionChanged, type QueueEntry, requestDequeued, requestNoted, requestQueued } from './network';
import { QUEUED, type QueuedAction } from './queuedRequest';

/** Between the starts of two waiting requests. */
const RELEASE_INTERVAL = 200;
/** A request that the server could not take rests so long, then twice as long each time. */
const FIRST_REST = 2000;
const LONGEST_REST = 5 * 60_000;
/** A request is given up when the server has failed to take it for so long, and so often. */
const PATIENCE = { ms: 3 * 86_400_000, times: 10 };

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** No word on the request itself: the server, or the way to it, is in trouble. */
const isNotYet = (reply: Reply): reply is Failure =>
  !reply.ok && (reply.why !== 'refused' || reply.status === 408 || reply.status === 429);

/** A try that may have arrived is one of the same message, or of the same record. */
const doubtOf = ({ meta, recipe }: QueuedAction) =>
  `${meta.name} ${recipe.each ? JSON.stringify(meta.args) : meta.key}`;

/**
 * Brings the queue to the server. While online a request leaves at once, but never before an earlier one about the same
 * record has ended. What has waited for the connection is sent one after the other.
 *
 * @param onLost told of a request that the server has refused, or failed to take for days, unless a screen tells
 */
export function delivery(
  dispatch: AppDispatch,
  getState: GetState,
  creators: Creators,
  onLost: (entry: QueueEntry, request?: QueuedAction) => void,
) {
  const callers = new Callers();
  const running = new Set<string>();
  /** Requests that rest after a failure, and what ends the rest. */
  const resting = new Map<string, ReturnType<typeof setTimeout> | undefined>();
  /** What the failed request of a screen leaves for the user's next try. */
  const doubts = new Map<string, QueueEntry['sent']>();
  let releasing = false;

  const currentUser = () => sessionOf(getState())?.userId;
  const queueOf = (user: number | undefined) => getState().network.actionQueue.filter((entry) => entry.user === user);
  const find = (id: string) => getState().network.actionQueue.find((entry) => entry.id === id);
  const sameRecord = ({ user, key }: QueueEntry) => queueOf(user).filter((entry) => entry.key === key);

  function endRest(id: string) {
    clearTimeout(resting.get(id));
    resting.delete(id);
  }

  /** Lets a request rest. False: it has failed for days. */
  function rest({ id, failing }: QueueEntry): boolean {
    const since = failing?.since ?? Date.now();
    const times = (failing?.times ?? 0) + 1;
    if (times >= PATIENCE.times && Date.now() - since >= PATIENCE.ms) return false;
    dispatch(requestNoted(id, { failing: { since, times } }));
    const wakeUp = () => {
      resting.delete(id);
      release();
    };
    resting.set(id, setTimeout(wakeUp, Math.min(FIRST_REST * 2 ** (times - 1), LONGEST_REST)));
    return true;
  }

  /** Sends a request, for the first time or once more. */
  async function send({ recipe, meta }: QueuedAction, { id, sent }: QueueEntry): Promise<Reply> {
    if (recipe.sendAgain) {
      if (sent) return dispatch(recipe.sendAgain(sent.before, ...meta.args));
      const before = recipe.before && (await dispatch(recipe.before(...meta.args)));
      dispatch(requestNoted(id, { sent: { before } }));
    }
    return dispatch(recipe.send(...meta.args));
  }

  /** Keeps a request that has not got through for another try. False: this was its last one. */
  function keep(id: string, request: QueuedAction, { why }: Failure): boolean {
    tryFailed();
    if (why === 'no-network') dispatch(connectionChanged(false)); // so that the next good probe reports a change
    const entry = find(id);
    if (!entry) return false;
    const isLater = (other: QueueEntry) => other.id !== id && other.function === entry.function;
    const later = request.recipe.each ? undefined : sameRecord(entry).find(isLater);
    if (later) {
      callers.move(id, later.id);
      if (entry.sent) dispatch(requestNoted(later.id, { sent: entry.sent }));
      dispatch(requestDequeued(id));
      return true;
    }
    if (callers.hasScreen(id)) {
      if (entry.sent) doubts.set(doubtOf(request), entry.sent);
      return false;
    }
    if (why === 'signed-out') resting.set(id, undefined);
    else if (why !== 'no-network' && !rest(entry)) return false;
    for (const waiting of sameRecord(entry)) callers.answer(waiting.id, QUEUED);
    return true;
  }

  async function end(entry: QueueEntry, request: QueuedAction, reply: Reply) {
    if (!find(entry.id)) return; // dropped meanwhile, with its account or child
    const isTold = callers.hasScreen(entry.id);
    dispatch(requestDequeued(entry.id));
    changeEnded(entry);
    if (currentUser() !== entry.user) {
      if (!reply.ok) onLost(entry, request);
      return; // an answer that arrives after its user has signed out changes nothing else
    }
    const result = await dispatch(request.recipe.settle(reply, ...request.meta.args));
    callers.answer(entry.id, result);
    if ((!reply.ok || result === 'FAILED') && !isTold) onLost(entry, request);
  }

  async function attempt(entry: QueueEntry) {
    running.add(entry.id);
    endRest(entry.id);
    try {
      const creator = creators[entry.function]?.();
      if (!creator) throw new Error(`There is no request ${entry.function}`);
      const request = creator(...entry.args);
      const reply = await send(request, entry);
      if (!isNotYet(reply) || !keep(entry.id, request, reply)) await end(entry, request, reply);
    } catch {
      // a request that cannot be made must not hold up the others for good
      if (find(entry.id)) onLost(entry);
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

  const mayLeave = ({ id, user }: QueueEntry) =>
    getState().network.isConnected && currentUser() === user && !running.has(id);

  /** The oldest request that may leave now. */
  function next(): QueueEntry | undefined {
    const queue = queueOf(currentUser());
    const isFirst = (entry: QueueEntry) => queue.find(({ key }) => key === entry.key) === entry;
    return queue.find((entry) => mayLeave(entry) && !resting.has(entry.id) && isFirst(entry));
  }

  async function release() {
    if (releasing) return;
    releasing = true;
    for (let entry = next(); entry; entry = next()) {
      const started = Date.now();
      await attempt(entry);
      await pause(started + RELEASE_INTERVAL - Date.now());
    }
    releasing = false;
  }

  /** Whoever waits for a request that cannot leave goes on without its result. */
  function answerStopped() {
    for (const id of callers.ids()) {
      if (running.has(id)) continue;
      const entry = find(id);
      if (!entry || entry.user !== currentUser()) callers.answer(id, undefined);
      else if (!getState().network.isConnected) callers.answer(id, QUEUED);
    }
  }

  return {
    /** Takes a request into the queue. Resolves to its result, or to "QUEUED" when it has to wait. */
    accept(request: QueuedAction, user: number): Promise<unknown> {
      const entry = entryOf(request, user);
      const earlier = request.recipe.each ? [] : sameRecord(entry).filter((other) => other.function === entry.function);
      const replaced = earlier.find(({ id }) => !running.has(id));
      // by the time this one leaves, the one under way may have made the record
      const sent = replaced?.sent ?? doubts.get(doubtOf(request)) ?? (earlier.length > 0 ? {} : undefined);
      doubts.delete(doubtOf(request));

      const result = callers.add(entry.id, request.isAwaited);
      if (replaced) callers.move(replaced.id, entry.id);
      dispatch(requestQueued(sent ? { ...entry, sent } : entry, replaced?.id));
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

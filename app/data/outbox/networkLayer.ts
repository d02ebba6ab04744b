import type { Middleware } from 'redux';
import { LOGIN_SUCCESS } from '../../core/actionTypes';
import { sessionOf } from '../../core/store/session';
import type { AppDispatch, RootState } from '../../core/store/types';
import type { Reply } from '../http';
import { connectionReported } from './connection';
import { CONNECTION_CHANGED, connectionChanged, type QueueEntry, requestDequeued, requestQueued } from './network';
import { isQueuedAction, QUEUED, type QueuedAction, type QueuedCreator } from './queuedRequest';
import { changeStarted } from './unsentChanges';

/** Between the starts of two waiting requests. */
const RELEASE_INTERVAL = 200;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Runs the requests that may wait for the connection: at once while online, else they are kept in the queue and sent
 * one after the other, oldest first, when the connection returns. A POST must have ended before the PUT of the same
 * record starts, so two are never under way together.
 *
 * @param revive the creators by name, from which waiting requests are built again
 */
export function networkLayer(revive: Record<string, (() => QueuedCreator) | undefined>): Middleware {
  return (store) => {
    const dispatch = store.dispatch as AppDispatch;
    const getState = store.getState as () => RootState;
    /** Callers that wait for a request which was queued behind others while online. */
    const callers = new WeakMap<QueueEntry, (result: unknown) => void>();
    let releasing = false;

    const currentUser = () => sessionOf(getState())?.userId;
    const waitingOf = (user: number | undefined) => getState().network.actionQueue.find((entry) => entry.user === user);

    function enqueue({ meta }: QueuedAction, user: number): QueueEntry {
      const entry: QueueEntry = { function: meta.name, args: meta.args, user, key: meta.key, kid: meta.kid };
      dispatch(requestQueued(entry));
      return entry;
    }

    async function send({ recipe, meta }: QueuedAction, user: number): Promise<Reply> {
      const ended = meta.kid === undefined ? undefined : changeStarted(user, meta.kid);
      try {
        return await dispatch(recipe.send(...meta.args));
      } finally {
        ended?.();
      }
    }

    /** An answer that arrives after its user has signed out changes nothing. */
    async function settle({ recipe, meta }: QueuedAction, reply: Reply, user: number) {
      return currentUser() === user ? dispatch(recipe.settle(reply, ...meta.args)) : undefined;
    }

    async function runNow(action: QueuedAction, user: number) {
      const reply = await send(action, user);
      if (!reply.ok && reply.why === 'no-network') {
        dispatch(connectionChanged(false)); // so that the next good probe reports a change and releases the queue
        if (action.recipe.whenCutOff === 'queue') {
          enqueue(action, user);
          return QUEUED;
        }
      }
      return settle(action, reply, user);
    }

    /** A request that cannot be made, as one of another version, must not hold up the others for good. */
    function skip(entry: QueueEntry): boolean {
      dispatch(requestDequeued(entry));
      return true;
    }

    /** @returns whether the queue may go on */
    async function releaseOne(entry: QueueEntry, user: number): Promise<boolean> {
      const creator = revive[entry.function]?.();
      if (!creator) return skip(entry);
      const action = creator(...entry.args);
      const reply = await send(action, user);
      if (!reply.ok && (reply.why === 'no-network' || reply.why === 'signed-out')) {
        if (reply.why === 'no-network') dispatch(connectionChanged(false));
        return false;
      }
      dispatch(requestDequeued(entry));
      const result = await settle(action, reply, user);
      callers.get(entry)?.(result);
      return true;
    }

    async function release() {
      if (releasing) return;
      releasing = true;
      const user = currentUser();
      try {
        for (let entry = waitingOf(user); entry && user !== undefined; entry = waitingOf(user)) {
          const started = Date.now();
          if (!getState().network.isConnected || currentUser() !== user) break;
          const current = entry;
          if (!(await releaseOne(current, user).catch(() => skip(current)))) break;
          await pause(started + RELEASE_INTERVAL - Date.now());
        }
      } finally {
        releasing = false;
        // whoever still waits behind the others goes on as if offline
        for (const entry of getState().network.actionQueue) callers.get(entry)?.(QUEUED);
        if (currentUser() !== user && waitingOf(currentUser())) release();
      }
    }

    return (next) => (action) => {
      if (isQueuedAction(action)) {
        const user = currentUser();
        if (user === undefined) return next(action); // the server refuses it, and its own failure handling applies
        const { isConnected } = getState().network;
        if (isConnected && !waitingOf(user)) return runNow(action, user);
        const entry = enqueue(action, user);
        if (!isConnected) return Promise.resolve(QUEUED);
        const result = new Promise((resolve) => callers.set(entry, resolve));
        release();
        return result;
      }
      const result = next(action);
      const type = (action as { type?: string }).type;
      if (type === CONNECTION_CHANGED) connectionReported(getState().network.isConnected);
      if (type === CONNECTION_CHANGED || type === LOGIN_SUCCESS) {
        if (getState().network.isConnected && waitingOf(currentUser())) release();
      }
      return result;
    };
  };
}

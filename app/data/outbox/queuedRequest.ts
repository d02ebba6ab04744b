import { sessionOf } from '../../core/store/session';
import type { AppDispatch, AppThunk, GetState, RootState } from '../../core/store/types';
import type { Reply } from '../http';
import type { QueuedName } from './network';

/** What `dispatch` gives back for a request that waits: for the connection, or for a server in trouble. */
export const QUEUED = 'QUEUED';
export type Queued = typeof QUEUED;

// biome-ignore lint/suspicious/noExplicitAny: a recipe of any arguments; creators keep their exact types
export interface Recipe<A extends any[], D, R> {
  name: QueuedName;
  /** The record that it changes. Requests about one record go out one after the other, whatever their names. */
  key: (...args: A) => unknown[];
  /** Each one counts. Otherwise a later one takes the place of one that waits under the same name and key. */
  each?: true;
  /** The child whose lists this request changes. */
  kid?: (...args: A) => number | undefined;
  /** A screen waits for the answer and keeps what was typed: a failure is its to tell, and the user tries again. */
  awaited?: true;
  /** Sends the request; reads the token and whatever else it needs from the store when it runs. */
  send: (...args: A) => AppThunk<Promise<Reply<D>>>;
  /**
   * For what would count twice: sends it again, unless an earlier try has arrived after all.
   *
   * @param before what `before` gave ahead of the first try
   */
  sendAgain?: (before: unknown, ...args: A) => AppThunk<Promise<Reply<D>>>;
  before?: (...args: A) => AppThunk<Promise<unknown>>;
  /** Turns the answer into actions and into the result for the caller. Not run for a request that waits on. */
  settle: (reply: Reply<D>, ...args: A) => AppThunk<R | Promise<R>>;
  /** What the user has lost when the server refuses it and no screen tells; without it nobody is told. */
  lost?: (...args: A) => string;
}

/**
 * A change of the user's. The network layer of the store keeps it as plain data until the server has answered, also
 * through a restart.
 */
export interface QueuedAction<R = unknown> {
  /** Undefined when the user has signed out before the answer. */
  (dispatch: AppDispatch, getState: GetState): Promise<R | Queued | undefined>;
  interceptInOffline: true;
  meta: { retry: true; name: QueuedName; args: unknown[]; key: string; kid?: number };
  isAwaited: boolean;
  // biome-ignore lint/suspicious/noExplicitAny: see Recipe
  recipe: Recipe<any, any, R>;
}

// biome-ignore lint/suspicious/noExplicitAny: see Recipe
export type QueuedCreator<A extends any[] = any[], R = unknown> = (...args: A) => QueuedAction<R>;

/**
 * Makes the creator of a queued request.
 *
 *     export const deleteVitals = queuedRequest({
 *       name: 'deleteVitals',
 *       key: (kidId: number, _id: number, date: string) => ['growth', kidId, date],
 *       kid: (kidId) => kidId,
 *       send: (kidId, _id, date) => (_, getState) =>
 *         Http.delete(`kids/${kidId}/vitalsByDate/${date}`, {}, { token: signedIn(getState()).token }),
 *       settle: (reply, kidId, id) => (dispatch) => { … },
 *     });
 */
// biome-ignore lint/suspicious/noExplicitAny: see Recipe
export function queuedRequest<A extends any[], D, R>(recipe: Recipe<A, D, R>): QueuedCreator<A, R> {
  return (...args) => {
    // The store's network layer takes these before they run as steps; without it (a bare test store) they just run.
    const step = async (dispatch: AppDispatch) => {
      const reply = await dispatch(recipe.send(...args));
      return dispatch(recipe.settle(reply, ...args));
    };
    return Object.assign(step, {
      interceptInOffline: true as const,
      meta: {
        retry: true as const,
        name: recipe.name,
        args,
        key: JSON.stringify(recipe.key(...args)),
        kid: recipe.kid?.(...args),
      },
      isAwaited: recipe.awaited ?? false,
      recipe,
    });
  };
}

/** The same request without a screen that waits for it: it is kept until the server has answered. */
export const unawaited = <R>(action: QueuedAction<R>): QueuedAction<R> => Object.assign(action, { isAwaited: false });

export const isQueuedAction = (action: unknown): action is QueuedAction =>
  typeof action === 'function' && 'interceptInOffline' in action;

/** Whether one of the user's requests of the same name about the same record is under way or waits. */
export function isQueued(state: RootState, { meta }: QueuedAction): boolean {
  const user = sessionOf(state)?.userId;
  return state.network.actionQueue.some(
    (entry) => entry.function === meta.name && entry.key === meta.key && entry.user === user,
  );
}

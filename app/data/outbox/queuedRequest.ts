import type { AppDispatch, AppThunk, GetState } from '../../core/store/types';
import type { Reply } from '../http';
import type { QueuedName } from './network';

/** What `dispatch` gives back for a request that waits for the connection. */
export const QUEUED = 'QUEUED';
export type Queued = typeof QUEUED;

// biome-ignore lint/suspicious/noExplicitAny: a recipe of any arguments; creators keep their exact types
export interface Recipe<A extends any[], D, R> {
  name: QueuedName;
  /** Requests with the same name and key replace each other while they wait; without one all are kept. */
  key?: (...args: A) => unknown[];
  /** The child whose lists this request changes. */
  kid?: (...args: A) => number | undefined;
  /**
   * What happens when it finds no connection although the app believed to be online: it waits as if made offline, or
   * its failure is reported to the screen.
   */
  whenCutOff: 'queue' | 'report';
  /** Sends the request; reads the token and whatever else it needs from the store when it runs. */
  send: (...args: A) => AppThunk<Promise<Reply<D>>>;
  /** Turns the answer into actions and into the result for the caller. Not run for a request that waits on. */
  settle: (reply: Reply<D>, ...args: A) => AppThunk<R | Promise<R>>;
}

/**
 * A request that must not be lost while offline. The network layer of the store runs it, or keeps it as plain data
 * until the connection returns.
 */
export interface QueuedAction<R = unknown> {
  (dispatch: AppDispatch, getState: GetState): Promise<R | Queued>;
  interceptInOffline: true;
  meta: { retry: true; name: QueuedName; args: unknown[]; key?: string; kid?: number };
  // biome-ignore lint/suspicious/noExplicitAny: see Recipe
  recipe: Recipe<any, any, R>;
}

// biome-ignore lint/suspicious/noExplicitAny: see Recipe
export type QueuedCreator<A extends any[] = any[], R = unknown> = (...args: A) => QueuedAction<R>;

/**
 * Makes the creator of a queueable request.
 *
 *     export const deleteVitals = queuedRequest({
 *       name: 'deleteVitals',
 *       key: (kidId: number, _id: number, date: string) => [kidId, date],
 *       kid: (kidId) => kidId,
 *       whenCutOff: 'queue',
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
        key: recipe.key && JSON.stringify(recipe.key(...args)),
        kid: recipe.kid?.(...args),
      },
      recipe,
    });
  };
}

export const isQueuedAction = (action: unknown): action is QueuedAction =>
  typeof action === 'function' && 'interceptInOffline' in action;

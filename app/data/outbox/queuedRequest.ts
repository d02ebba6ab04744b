import type { Savable } from '../../core/store/mergeSavedState';
import { sessionOf } from '../../core/store/session';
import type { AppDispatch, AppThunk, GetState, RootState } from '../../core/store/types';
import type { Reply } from '../http';
import type { QueuedName, QueueEntry, SentRequest } from './network';
import type { Key } from './records';
import type { Source } from './sources';

/** What `dispatch` gives back for a request that waits: for the connection, or for a server in trouble. */
export const QUEUED = 'QUEUED';
export type Queued = typeof QUEUED;

/** The fields of a record, by their names. */
export type Fields = Record<string, unknown>;

interface Common<C, D, R> {
  name: QueuedName;
  /**
   * What it changes, among the records of the child. Requests that change the same fields share a key, whatever their
   * names: they go out one after the other, and of those that were undone only the last is sent again. Other fields of
   * the same record have a key of their own.
   */
  key: (change: C) => Key;
  /** Another record whose place that one takes, as the day from which an entry moves. */
  movedFrom?: (change: C) => Key | undefined;
  /** Each one counts. Otherwise a later one takes the place of one that waits under the same name and key. */
  each?: boolean;
  /** The child whose lists this request changes. */
  kid?: (change: C) => number | undefined;
  /** A screen waits for the answer and keeps what was typed: a failure is its to tell, and the user tries again. */
  awaited?: true;
  /** Turns the answer into actions and into the result for the caller. Not run for a request that waits on. */
  settle: (reply: Reply<D>, change: C) => AppThunk<R | Promise<R>>;
  /** What the user has lost when the server refuses it and no screen tells; null: the app has sent it by itself. */
  lost?: ((change: C) => string) | null;
}

/** Fields like `songs: Partial<Songs>`. */
type PartialIn<C> = {
  [K in keyof C]-?: C[K] extends object ? (Partial<C[K]> extends C[K] ? K : never) : never;
}[keyof C];

/**
 * What nobody may forget to say. Single fields of a record stand under `set`, and the later change joins the earlier. Any
 * other request says whether each one counts; if not, the last one must say all that can be changed of its record.
 */
type Said<C> = C extends { set: object }
  ? { each?: false; lost: unknown }
  : { each: [PartialIn<C>] extends [never] ? boolean : true; lost: unknown };

/** What is entered about a child goes with the child, and its loss names it. */
type OfKid<C> = C extends { kidId: number } ? { kid: unknown } : unknown;

/** A change waits through restarts. Asked for where one holds a date or the like, which would come back as a text. */
type Plain<C> = [C] extends [Savable<C>] ? unknown : { changeIsPlainData: never };

/** Sends the request; reads the token and whatever else it needs from the store when it runs. */
type Send<C, D> = (change: C) => AppThunk<Promise<Reply<D>>>;

/** No answer of the server's shows what it changes. */
interface Hidden<C, D> {
  source: null;
  send: Send<C, D>;
  sendWhole?: undefined;
}

export interface KnownOfTry extends Pick<SentRequest, 'user' | 'before'> {
  /** What was there before each equal one that the server has taken shortly before: it may not have been seen yet. */
  alike: unknown[];
}

interface Created<C, D, T> {
  /** What was there before the first try; a failed reply when it cannot be had: then nothing is sent. */
  before?: (change: C) => AppThunk<unknown | Promise<unknown>>;
  /**
   * For what would count or stand there twice: the answer that an earlier try must have had, if it has arrived.
   *
   * @param tried what was sent; it may have been corrected since
   */
  findCreated?: (there: T, tried: C, known: KnownOfTry) => D | undefined;
  /** Whether a second try would count or stand there twice; with `findCreated` and without this each one would. */
  isNew?: (change: C) => boolean;
  /** The change of something new as a change of what the server has made of it. */
  onceCreated?: (change: C, created: D) => C;
}

/** How answers show what it changes. */
type Laid<C, T> =
  | {
      /**
       * Lays the change over an answer, which may know it already: so it shows while it waits, outlasts an older answer,
       * and is sent with what others have changed meanwhile.
       */
      applyTo: (there: T, change: C) => T;
      /**
       * The record's fields in an answer, those that can be `set` by the same names: by these it is known whether somebody
       * else has changed it. None where there is no such record.
       */
      fieldsOf: (there: T, change: C) => Fields | undefined;
    }
  /** Its screen draws by itself what has not arrived. */
  | { applyTo: null; fieldsOf?: undefined };

/** The API takes the whole record: it is sent as the server holds it at that moment, with the change laid over it. */
interface Whole<C, D, T> {
  sendWhole: (there: T, change: C) => AppThunk<Promise<Reply<D>>>;
  send?: undefined;
}

interface Part<C, D> {
  send: Send<C, D>;
  sendWhole?: undefined;
}

type Shown<C, D, T> = {
  /** What the server tells of the records that it changes. */
  source: Source<T> | ((change: C) => Source<T>);
} & Created<C, D, T> &
  Laid<C, T> &
  (Whole<C, D, T> | Part<C, D>);

/**
 * All that the app must know of a request that changes what a user has entered.
 *
 * The change is plain data that is saved by the names of its fields. It holds what this user has changed, and of a record
 * that others change, too, only those fields, under `set`: of two changes that wait the later one joins the earlier.
 */
export type Recipe<C, D, R, T> = Common<C, D, R> & Said<C> & OfKid<C> & Plain<C> & (Hidden<C, D> | Shown<C, D, T>);

// biome-ignore lint/suspicious/noExplicitAny: any recipe; creators keep their exact types
export type AnyRecipe = Common<any, any, any> & (Hidden<any, any> | Shown<any, any, any>);

/**
 * A change of the user's. The network layer of the store keeps it as plain data until the server has answered, also
 * through a restart.
 */
export interface QueuedAction<R = unknown> {
  /** Undefined when the user has signed out before the answer. */
  (dispatch: AppDispatch, getState: GetState): Promise<R | Queued | undefined>;
  /** By this the network layer knows it, online, too. */
  interceptInOffline: true;
  meta: Pick<QueueEntry, 'change' | 'key' | 'movedFrom' | 'kid' | 'isRepeated'> & { name: QueuedName };
  isAwaited: boolean;
  recipe: AnyRecipe;
}

// biome-ignore lint/suspicious/noExplicitAny: any change
export type QueuedCreator<C = any, R = unknown> = (change: C) => QueuedAction<R>;

/**
 * Makes the creator of a queued request.
 *
 *     export const deleteVitals = queuedRequest({
 *       name: 'deleteVitals',
 *       key: ({ date }: GrowthDay) => keyOf.growth(date),
 *       each: false,
 *       ...inKid(({ kidId }: GrowthDay) => kidId, {
 *         applyTo: (kid, { date }) => ({ ...kid, vitals: withoutDay(kid.vitals, date) }),
 *         fieldsOf: ({ vitals }, { date }) => measuredOn(vitals, date),
 *       }),
 *       send: ({ kidId, date }) => (_, getState) =>
 *         Http.delete(`kids/${kidId}/vitalsByDate/${date}`, {}, { token: signedIn(getState()).token }),
 *       settle: (reply) => (dispatch) => { … },
 *       lost: ({ date }) => strings('not_saved_growth', { day: date }),
 *     });
 */
export function queuedRequest<C extends object, D, R, T>(recipe: Recipe<C, D, R, T>): QueuedCreator<C, R> {
  return (change) => {
    // The store's network layer takes these before they run as steps; signed out, they just run and are refused.
    const step = async (dispatch: AppDispatch) => {
      const reply: Reply<D> = recipe.send
        ? await dispatch(recipe.send(change))
        : { ok: false, why: 'signed-out', status: 401 };
      return dispatch(recipe.settle(reply, change));
    };
    const kid = recipe.kid?.(change);
    const keyed = (key: Key) => JSON.stringify(kid === undefined ? key : [kid, ...key]);
    const movedFrom = recipe.movedFrom?.(change);
    return Object.assign(step, {
      interceptInOffline: true as const,
      meta: {
        name: recipe.name,
        change,
        key: keyed(recipe.key(change)),
        movedFrom: movedFrom && keyed(movedFrom),
        kid,
      },
      isAwaited: recipe.awaited ?? false,
      recipe,
    });
  };
}

/** The same request without a screen that waits for it: it is kept until the server has answered. */
export const unawaited = <R>(action: QueuedAction<R>): QueuedAction<R> => Object.assign(action, { isAwaited: false });

/** The same request once more, after another phone has undone it. */
export const repeated = (action: QueuedAction): QueuedAction =>
  Object.assign(unawaited(action), { meta: { ...action.meta, isRepeated: true as const } });

/** What the server tells of the record of a change; undefined where no answer shows it. */
export function sourceOf(recipe: AnyRecipe, change: object): Source<unknown> | undefined {
  const { source } = recipe;
  return (typeof source === 'function' ? source(change) : source) ?? undefined;
}

export const isQueuedAction = (action: unknown): action is QueuedAction =>
  typeof action === 'function' && 'interceptInOffline' in action;

/** Whether one of the user's requests of the same name about the same record is under way or waits. */
export function isQueued(state: RootState, { meta }: QueuedAction): boolean {
  const user = sessionOf(state)?.userId;
  return state.network.actionQueue.some(
    (entry) => entry.function === meta.name && entry.key === meta.key && entry.user === user,
  );
}

import isEqual from 'fast-deep-equal';
import { sessionOf, signedIn } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import type { Failure, Reply } from '../http';
import { isOnScreen } from './callers';
import { markMoment } from './moments';
import { type QueueEntry, type Try, triesEnded } from './network';
import { sourceOf } from './queuedRequest';
import { isKnown, recipeOf } from './requests';
import { earlierTries, isGivenBack } from './tries';

/** An answer of the server's that shows what users change. */
export interface Source<T> {
  /** Sources of the same name are one, also when each change makes its own. */
  name: string;
  /** Asks for it as the server holds it. Whoever shows it reads it with `readWithChanges`. */
  read: () => AppThunk<Promise<Reply<T>>>;
}

/** More than can end while an answer is on its way. */
const KEPT = 500;

let ended: { entry: QueueEntry; at: number }[] = [];

/** The server has taken a change; an answer that was asked for before may lack it. */
export function changeTaken(entry: QueueEntry) {
  ended = [...ended.slice(-KEPT), { entry, at: markMoment() }];
}

const overlaid = <T>(there: T, source: Source<T>, entry: QueueEntry): T => {
  const recipe = isKnown(entry) ? recipeOf(entry) : undefined;
  return recipe?.source && sourceOf(recipe, entry.change)?.name === source.name
    ? recipe.over(there, entry.change)
    : there;
};

/** Whether an answer shows a change, or would show nothing else with it. */
export const shows = <T>(source: Source<T>, there: T, entry: QueueEntry): boolean =>
  isEqual(overlaid(there, source, entry), there);

/**
 * An answer with all that the user has changed and it may lack. What a screen still waits for shows once the server has
 * taken it.
 *
 * @param asked the moment at which it was asked for
 */
export function withChanges<T>(source: Source<T>, there: T, asked: number, state: RootState): T {
  const user = sessionOf(state)?.userId;
  const taken = ended.filter(({ at }) => at > asked).map(({ entry }) => entry);
  const waiting = state.network.actionQueue.filter(({ id }) => !isOnScreen(id));
  return [...taken, ...waiting]
    .filter((entry) => entry.user === user)
    .reduce((told, entry) => overlaid(told, source, entry), there);
}

/** Asks for what the user is to see: what the server holds, with all that it may not know yet. */
export const readWithChanges =
  <T>(source: Source<T>): AppThunk<Promise<Reply<T>>> =>
  async (dispatch, getState) => {
    const asked = markMoment();
    const reply = await dispatch(source.read());
    return reply.ok ? { ...reply, data: withChanges(source, reply.data, asked, getState()) } : reply;
  };

/** For so long one answer tells of all tries before it. */
const SHARED = 2000;

interface Look {
  token: string;
  asked: number;
  at: number;
  reply: Promise<Reply>;
}

const looks = new Map<string, Look>();

let lastUnanswered = 0;

/** A try has ended without an answer: only what is asked for from now on can tell of it. */
export function tryUnanswered() {
  lastUnanswered = markMoment();
}

/** A refusal to tell is none of the change. */
const unknown = (reply: Failure): Failure => (reply.why === 'refused' ? { ok: false, why: 'timeout' } : reply);

/** What the server holds, to see what has become of a try. A bad moment may leave many in doubt: they share one answer. */
export const look =
  <T>(source: Source<T>): AppThunk<Promise<Reply<T>>> =>
  async (dispatch, getState) => {
    const { token } = signedIn(getState());
    let last = looks.get(source.name);
    const age = Date.now() - (last?.at ?? 0);
    if (!last || last.token !== token || last.asked < lastUnanswered || age < 0 || age > SHARED) {
      last = { token, asked: markMoment(), at: Date.now(), reply: dispatch(source.read()) };
      looks.set(source.name, last);
    }
    const reply = (await last.reply) as Reply<T>;
    return reply.ok ? reply : unknown(reply);
  };

/** What the server holds at this moment, for a change to be laid over it. */
export const readNow =
  <T>(source: Source<T>): AppThunk<Promise<Reply<T>>> =>
  async (dispatch) => {
    const reply = await dispatch(source.read());
    return reply.ok ? reply : unknown(reply);
  };

/**
 * What screens have got back as not sent, and an answer shows after all. From now on the same entry is another one.
 *
 * @returns these changes, to be taken from where they wait for another try
 */
export const takeArrived =
  <T>(source: Source<T>, there: T): AppThunk<object[]> =>
  (dispatch, getState) => {
    const { network } = getState();
    const user = sessionOf(getState())?.userId;
    const hasArrived = (tried: Try) => {
      const recipe = isKnown(tried) ? recipeOf(tried) : undefined;
      if (!recipe?.source || !recipe.arrived || sourceOf(recipe, tried.change)?.name !== source.name) return false;
      // what has been sent again meanwhile must find it, too
      const isTriedAgain = network.actionQueue.some(
        (entry) => entry.function === tried.function && earlierTries(network, entry, recipe).includes(tried),
      );
      return !isTriedAgain && recipe.arrived(there, tried.change, tried) !== undefined;
    };
    const arrived = network.tries.filter(
      (tried) => tried.user === user && isGivenBack(network, tried) && hasArrived(tried),
    );
    if (arrived.length > 0) dispatch(triesEnded(arrived.map(({ id }) => id)));
    return arrived.map(({ change }) => change);
  };

import { type Session, sessionOf, signedIn } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import type { Failure, Reply } from '../http';
import { isOnScreen } from './callers';
import { markMoment } from './moments';
import { type QueueEntry, type SentRequest, sentForgotten } from './network';
import { type AnyRecipe, type Fields, repeated, sourceOf } from './queuedRequest';
import { ofSameRecord } from './records';
import { isKnown, recipeOf, requestOf } from './requests';
import { earlierTries, knownOf, wasReturned } from './sent';
import { judge, withThread } from './threads';

/** An answer of the server's that shows what users change. */
export interface Source<T> {
  /** Sources of the same name are one, also when each change makes its own. */
  name: string;
  /** Asks for it as the server holds it. Whoever shows it reads it with `readWithChanges`. */
  read: () => AppThunk<Promise<Reply<T>>>;
}

/** The answer that came last, by the name of its source: what this phone knows before a change leaves. */
const lastAnswers = new Map<string, { token: string; there: unknown }>();

const shownBy =
  ({ name }: Source<never>, user: number | undefined) =>
  (request: QueueEntry): boolean => {
    const recipe = request.user === user && isKnown(request) ? recipeOf(request) : undefined;
    return recipe !== undefined && sourceOf(recipe, request.change)?.name === name;
  };

/** Requests by the records that they change. */
function byRecord<R extends QueueEntry>(requests: R[]): R[][] {
  const [first] = requests;
  if (!first) return [];
  const own = ofSameRecord(requests, first);
  return [own, ...byRecord(requests.filter((request) => !own.includes(request)))];
}

/** An answer with all that a user has changed and it may lack. What a screen still waits for shows once it is taken. */
function withChanges<T>(source: Source<T>, there: T, { network }: RootState, user: number | undefined): T {
  const waiting = network.actionQueue.filter(({ id }) => !isOnScreen(id));
  const changes = [...network.sent, ...waiting].filter(shownBy(source as Source<never>, user));
  return byRecord(changes).reduce(withThread, there);
}

/** Sends again what was undone, and forgets what is certain. */
const lookBack =
  <T>(source: Source<T>, there: T, asked: number): AppThunk =>
  (dispatch, getState) => {
    const { network } = getState();
    const isShown = shownBy(source as Source<never>, sessionOf(getState())?.userId);
    for (const sent of byRecord(network.sent.filter(isShown))) {
      if (sent.some((request) => ofSameRecord(network.actionQueue, request).length > 0)) continue; // changed again
      const { undone, isOver } = judge(there, sent, asked);
      if (undone) dispatch(repeated(requestOf({ function: undone.request.function, change: undone.change })));
      else if (isOver) dispatch(sentForgotten(sent.map(({ id }) => id)));
    }
  };

/** An answer as the user is to see it: with all that it may not know yet. @param asked when it was asked for */
export const brought =
  <T>(source: Source<T>, there: T, asked: number): AppThunk<T> =>
  (dispatch, getState) => {
    const { userId, token } = signedIn(getState());
    lastAnswers.set(source.name, { token, there });
    dispatch(lookBack(source, there, asked));
    return withChanges(source, there, getState(), userId);
  };

/** Asks for what the user is to see. Such a refresh also serves as the last look at what has been sent. */
export const readWithChanges =
  <T>(source: Source<T>): AppThunk<Promise<Reply<T>>> =>
  async (dispatch) => {
    const asked = Date.now();
    const reply = await dispatch(source.read());
    return reply.ok ? { ...reply, data: dispatch(brought(source, reply.data, asked)) } : reply;
  };

/** A refusal to tell is none of the change. */
const unknown = (reply: Failure): Failure => (reply.why === 'refused' ? { ok: false, why: 'timeout' } : reply);

/** For so long one answer tells of all tries before it: a bad moment may leave many in doubt. */
const SHARED = 2000;

const looks = new Map<string, { token: string; asked: number; at: number; reply: Promise<Reply> }>();
let lastUnanswered = 0;

/** A try has ended without an answer: only what is asked for from now on can tell of it. */
export function tryUnanswered() {
  lastUnanswered = markMoment();
}

/**
 * What the server tells, perhaps from an older copy, before something is sent.
 *
 * @param isFresh asks anew in any case: a change is to be laid over it
 */
export const look =
  <T>(source: Source<T>, isFresh = false): AppThunk<Promise<Reply<T>>> =>
  async (dispatch, getState) => {
    const { token } = signedIn(getState());
    let last = looks.get(source.name);
    const age = Date.now() - (last?.at ?? 0);
    if (isFresh || !last || last.token !== token || last.asked < lastUnanswered || age < 0 || age > SHARED) {
      last = { token, asked: markMoment(), at: Date.now(), reply: dispatch(source.read()) };
      looks.set(source.name, last);
    }
    const reply = (await last.reply) as Reply<T>;
    if (reply.ok) lastAnswers.set(source.name, { token, there: reply.data });
    return reply.ok ? reply : unknown(reply);
  };

/** An answer with what the server has taken of a user's changes lately. */
export const withTaken = <T>(source: Source<T>, there: T, { network }: RootState, user: number): T =>
  byRecord(network.sent.filter(shownBy(source as Source<never>, user))).reduce(withThread, there);

/** What the server holds at this moment, for a change to be laid over it. */
export const readNow =
  <T>(source: Source<T>): AppThunk<Promise<Reply<T>>> =>
  async (dispatch, getState) => {
    const { userId } = signedIn(getState());
    const reply = await dispatch(source.read());
    return reply.ok ? { ...reply, data: withTaken(source, reply.data, getState(), userId) } : unknown(reply);
  };

/** What this phone knows of the record of a change before that leaves; undefined where it knows nothing. */
export function knownBefore(recipe: AnyRecipe, change: object, { token }: Session): Fields | undefined {
  const last = lastAnswers.get(sourceOf(recipe, change)?.name ?? '');
  if (last?.token !== token || !recipe.source || !recipe.fieldsOf) return undefined;
  return recipe.fieldsOf(last.there, change) ?? {};
}

/**
 * What screens were told had failed, and an answer shows after all. From now on the same entry is another one.
 *
 * @returns these changes, to be taken from where they wait for another try
 */
export const takeArrived =
  <T>(source: Source<T>, there: T): AppThunk<object[]> =>
  (dispatch, getState) => {
    const { network } = getState();
    const hasArrived = (request: SentRequest) => {
      const recipe = recipeOf(request);
      // what has been sent again meanwhile must find it, too
      const isTriedAgain = network.actionQueue.some(
        (entry) =>
          entry.function === request.function && earlierTries(getState(), entry, recipe, true).includes(request),
      );
      return (
        !isTriedAgain &&
        recipe.source &&
        recipe.findCreated?.(there, request.change, knownOf(getState(), request)) !== undefined
      );
    };
    const arrived = network.sent
      .filter(shownBy(source as Source<never>, sessionOf(getState())?.userId))
      .filter((request) => wasReturned(network, request) && hasArrived(request));
    if (arrived.length > 0) dispatch(sentForgotten(arrived.map(({ id }) => id)));
    return arrived.map(({ change }) => change);
  };

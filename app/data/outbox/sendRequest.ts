import isEqual from 'fast-deep-equal';
import { sessionOf, signedIn } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import { atMost } from '../../platform/inTime';
import { isUnheard } from '../failure';
import type { Failure, Reply, Success } from '../http';
import { hasEnded, lostAnswer } from '../lostAnswer';
import { isOnScreen } from './callers';
import { type QueueEntry, requestSent, type SentRequest, sentForgotten } from './network';
import { type AnyRecipe, type QueuedAction, sourceOf } from './queuedRequest';
import { ofSameRecord } from './records';
import { requestOf } from './requests';
import { doubtLeft, earlierTries, knownOf } from './sent';
import { knownBefore, look, type Source, tryUnanswered, withTaken } from './sources';
import { leftToDo, setByOthers, withoutOthers } from './threads';

/**
 * The answer, or for how long the request must wait, since the server may still be at work on an earlier try. "overtaken":
 * somebody else has changed the record since an earlier try.
 */
export type Sent = Reply | { wait: number } | 'overtaken';

let save: (() => Promise<void>) | undefined;

/** @param own writes the state to the device at once */
export function provideSaving(own: typeof save) {
  save = own;
}

/** A device that is busy must not hold up what its user waits for. */
const SAVED_WITHIN = 500;

/** Who closes the app while something is on its way finds it at the next start: then it must be known that it has left. */
const whenSaved = () =>
  atMost(
    SAVED_WITHIN,
    Promise.resolve(save?.()).catch(() => undefined),
  );

const GIVEN_UP: Failure = { ok: false, why: 'aborted' };
const ARRIVED: Success<unknown> = { ok: true, status: 200, data: {} };

/** Whether a second try would count or stand there twice. */
const createsAnew = (recipe: AnyRecipe, change: object) =>
  recipe.source && recipe.findCreated && recipe.isNew?.(change) !== false ? recipe : undefined;

/** What has become of the earlier tries of what is made anew: one has made it, or something that it now corrects. */
function createdBefore(
  recipe: AnyRecipe,
  change: object,
  earlier: SentRequest[],
  there: unknown,
  state: RootState,
): Success<unknown> | { wait: number } | { change: object } {
  const creating = createsAnew(recipe, change);
  for (const request of earlier) {
    const data = creating?.findCreated?.(there, request.change, knownOf(state, request));
    if (data === undefined) continue;
    const isAsWanted = !creating?.onceCreated || isEqual(request.change, change);
    return isAsWanted ? { ...ARRIVED, data } : { change: creating?.onceCreated?.(change, data) };
  }
  const wait = Math.max(...earlier.map(doubtLeft));
  return wait > 0 ? { wait } : { change };
}

/** Notes what has become of a request, and with it of its earlier tries. @param isDone the server is done with it */
const noteEnd =
  (recipe: AnyRecipe, own: SentRequest, reply: Reply, isDone: boolean): AppThunk =>
  (dispatch, getState) => {
    if (isUnheard(reply)) {
      tryUnanswered();
      if (isDone) dispatch(requestSent({ ...own, isOver: true }));
      return;
    }
    const tries = getState().network.sent.filter(({ entry }) => entry === own.entry);
    const isKept = reply.ok && recipe.source && (recipe.applyTo || recipe.each);
    const creating = createsAnew(recipe, own.change);
    // an earlier try of a change may still come late, and undo a later one
    const forgotten = tries.filter((request) => !isKept || (creating && request.id !== own.id));
    if (forgotten.length > 0) dispatch(sentForgotten(forgotten.map(({ id }) => id)));
    if (!isKept) return;
    const change = creating?.onceCreated?.(own.change, reply.data) ?? own.change;
    const { key, movedFrom } = requestOf({ function: own.function, change }).meta;
    dispatch(requestSent({ ...own, change, key, movedFrom, takenAt: Date.now(), ...(isDone && { isOver: true }) }));
  };

/** What is left of a request whose earlier tries have had no answer. */
const restOf =
  (entry: QueueEntry, recipe: AnyRecipe, earlier: SentRequest[], there: unknown): AppThunk<Sent | { change: object }> =>
  (dispatch, getState) => {
    const { change } = entry;
    const last = earlier.at(-1) as SentRequest;
    const thread = ofSameRecord(getState().network.sent, entry);
    if (createsAnew(recipe, change)) {
      const result = createdBefore(recipe, change, earlier, there, getState());
      if ('ok' in result) dispatch(noteEnd(recipe, last, result, false));
      // what a parent enters once more is the last word
      const isOwnTry = last.entry === entry.id;
      if (!('ok' in result) && isOwnTry && !withoutOthers(there, entry, setByOthers(there, thread))) return 'overtaken';
      return result;
    }
    const rest = leftToDo(there, entry, thread);
    if (rest === 'overtaken') return rest;
    if (rest !== 'arrived') return { change: rest };
    dispatch(noteEnd(recipe, last, ARRIVED, false));
    return {
      ...ARRIVED,
      data: (recipe.source && recipe.findCreated?.(there, change, knownOf(getState(), last))) ?? {},
    };
  };

/** The answer that a request without one must have had, if it has arrived: a screen waits to be told. */
const answerTo =
  (recipe: AnyRecipe, own: SentRequest, reply: Reply): AppThunk<Promise<object | undefined>> =>
  async (dispatch, getState) => {
    const source = sourceOf(recipe, own.change);
    if (!source || !recipe.source) return undefined;
    const find = async () => {
      const there = await dispatch(source.read());
      if (!there.ok) return undefined;
      const thread = ofSameRecord(getState().network.sent, own);
      const entry = { ...own, id: own.entry };
      const isNew = createsAnew(recipe, own.change) !== undefined;
      if (!isNew && leftToDo(there.data, entry, thread) !== 'arrived') return undefined;
      return recipe.findCreated?.(there.data, own.change, knownOf(getState(), own)) ?? (isNew ? undefined : {});
    };
    return lostAnswer(find, hasEnded(reply));
  };

/** The whole record as it is to be: as the server holds it, with what it has taken from this phone lately, and the change. */
const inWhole =
  (
    recipe: AnyRecipe,
    change: object,
    source: Source<unknown> | undefined,
    there: unknown,
    user: number,
  ): AppThunk<unknown> =>
  (_, getState) => {
    const present = source ? withTaken(source, there, getState(), user) : there;
    return recipe.source && recipe.applyTo ? recipe.applyTo(present, change) : present;
  };

const isFailure = (before: unknown): before is Failure => (before as Reply | undefined)?.ok === false;

/**
 * Sends a request. What was tried before is looked up first: it may have arrived, or somebody else have been there since.
 * Each try is noted and saved before it leaves.
 */
export const sendRequest =
  (entry: QueueEntry, { recipe }: QueuedAction): AppThunk<Promise<Sent>> =>
  async (dispatch, getState) => {
    const source = sourceOf(recipe, entry.change) as Source<unknown> | undefined;
    const earlier = earlierTries(getState(), entry, recipe, createsAnew(recipe, entry.change) !== undefined);
    const there =
      source && (recipe.sendWhole || earlier.length > 0)
        ? await dispatch(look(source, recipe.sendWhole !== undefined))
        : undefined;
    if (there && !there.ok) return there;

    let { change } = entry;
    if (there && earlier.length > 0) {
      const rest = dispatch(restOf(entry, recipe, earlier, there.data));
      if (rest === 'overtaken') dispatch(sentForgotten(earlier.map(({ id }) => id)));
      if (rest === 'overtaken' || !('change' in rest)) return rest;
      change = rest.change;
    }
    const tried = earlier.find((request) => request.entry === entry.id);
    const before = tried
      ? tried.before
      : recipe.source && recipe.before
        ? await dispatch(recipe.before(change))
        : knownBefore(recipe, change, signedIn(getState()));
    if (isFailure(before)) return before;

    const { failing: _, ...plain } = entry;
    const leftAt = Date.now();
    const own: SentRequest = { ...plain, id: `${entry.id} ${leftAt}`, entry: entry.id, change, leftAt, before };
    dispatch(requestSent(own));
    if (save && source) await whenSaved();
    const isDropped = !getState().network.actionQueue.some(({ id }) => id === entry.id);
    // the request takes the token of whoever is signed in when it leaves
    if (isDropped || sessionOf(getState())?.userId !== entry.user) {
      dispatch(sentForgotten([own.id]));
      return GIVEN_UP;
    }
    const request = recipe.sendWhole
      ? recipe.sendWhole(dispatch(inWhole(recipe, change, source, there?.data, entry.user)), change)
      : recipe.send(change);
    const reply: Reply = await dispatch(request);
    const data = isUnheard(reply) && isOnScreen(entry.id) ? await dispatch(answerTo(recipe, own, reply)) : undefined;
    const told: Reply = data ? { ok: true, status: 200, data } : reply;
    dispatch(noteEnd(recipe, own, told, data ? hasEnded(reply) : reply.ok || hasEnded(reply)));
    return told;
  };

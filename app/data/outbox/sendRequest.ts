import isEqual from 'fast-deep-equal';
import { sessionOf } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { atMost } from '../../platform/inTime';
import { isUnheard } from '../failure';
import type { Failure, Reply } from '../http';
import { hasEnded, lostAnswer } from '../lostAnswer';
import { isOnScreen } from './callers';
import { lookAfter, stopLooking } from './collisions';
import { joined } from './entries';
import { type QueueEntry, type Try, triesEnded, tryNoted } from './network';
import { type AnyRecipe, type QueuedAction, sourceOf, unawaited } from './queuedRequest';
import { requestOf } from './requests';
import { look, readNow, type Source, shows, tryUnanswered } from './sources';
import { earlierTries, isChangedBy, workAfter, workLeft } from './tries';

/** The answer, or for how long the request must wait: the server may still be at work on an earlier try. */
export type Sent = Reply | { wait: number };

/** What has become of the earlier tries: one has made what the request wants, or something that it now corrects. */
const earlierResult =
  (recipe: AnyRecipe, change: object, earlier: Try[]): AppThunk<Promise<Sent | { change: object }>> =>
  async (dispatch) => {
    const source = sourceOf(recipe, change);
    if (!source || !recipe.source || !recipe.arrived || recipe.isNew?.(change) === false) return { change };
    const wait = Math.max(...earlier.map(workLeft));
    const there = await dispatch(look(source));
    if (!there.ok) return there;
    for (const tried of earlier) {
      const made = recipe.arrived(there.data, tried.change, tried);
      if (made === undefined) continue;
      const isAsWanted = !recipe.corrected || isEqual(tried.change, change);
      return isAsWanted ? { ok: true, status: 200, data: made } : { change: recipe.corrected?.(change, made) };
    }
    return wait > 0 ? { wait } : { change };
  };

let save: (() => Promise<void>) | undefined;

/** @param own writes the state to the device at once */
export function provideSaving(own: typeof save) {
  save = own;
}

/** A device that is busy must not hold up what its user waits for. */
const SAVED_WITHIN = 500;

/** Who closes the app while something is on its way finds it at the next start: then it must be known that it has left. */
export const whenSaved = () =>
  atMost(
    SAVED_WITHIN,
    Promise.resolve(save?.()).catch(() => undefined),
  );

/** What was sent once more is looked after no longer: else two parents who differ would never come to an end. */
const sentAgain = new WeakSet<object>();

const GIVEN_UP: Failure = { ok: false, why: 'aborted' };

const leave =
  (
    { id, function: name, key, instead, user }: QueueEntry,
    recipe: AnyRecipe,
    change: object,
    note: (held?: object) => Promise<unknown> | undefined,
  ): AppThunk<Promise<Reply>> =>
  async (dispatch, getState) => {
    const isDropped = () => !getState().network.actionQueue.some((entry) => entry.id === id);
    /** The request takes the token of whoever is signed in when it leaves. */
    const isAnother = () => sessionOf(getState())?.userId !== user;
    const earlier = stopLooking(key);
    if (instead) stopLooking(instead);
    if (recipe.send) {
      const saving = note();
      if (saving) await saving;
      return isAnother() ? GIVEN_UP : dispatch(recipe.send(change));
    }
    const source = sourceOf(recipe, change) as Source<unknown>;
    const there = await dispatch(readNow(source));
    if (!there.ok) return there;
    if (isDropped()) return GIVEN_UP;
    const held = (now: unknown) => recipe.held?.(now, change);
    await note(held(there.data));
    if (isAnother()) return GIVEN_UP;
    const reply = await dispatch(recipe.sendWhole(recipe.over(there.data, change), change));
    const { set } = change as { set?: object };
    if (reply.ok && set && !sentAgain.has(change)) {
      const again = (lost: object) => {
        const once = { ...change, set: lost };
        sentAgain.add(once);
        dispatch(unawaited(requestOf({ function: name, change: once })));
      };
      dispatch(lookAfter(key, { source, held, set, before: held(there.data), earlier, again }));
    }
    return reply;
  };

/** The answer that a try without one must have had, if it has arrived: a screen waits to tell. */
const answerTo =
  (recipe: AnyRecipe, own: Try, reply: Reply): AppThunk<Promise<object | undefined>> =>
  async (dispatch) => {
    const source = sourceOf(recipe, own.change);
    if (!source || !recipe.source) return undefined;
    const find = async () => {
      const there = await dispatch(source.read());
      if (!there.ok || !shows(source, there.data, own)) return undefined;
      return recipe.arrived ? recipe.arrived(there.data, own.change, own) : {};
    };
    return lostAnswer(find, hasEnded(reply));
  };

/**
 * Keeps what is known of a request's tries once this one has ended.
 *
 * @param mayCome the record is as wanted, but perhaps it was before: this try can still arrive
 */
const noteEnd =
  ({ each }: AnyRecipe, own: Try, reply: Reply, mayCome: boolean): AppThunk =>
  (dispatch, getState) => {
    const isAnswered = reply.ok || reply.why === 'refused';
    if (!isAnswered) {
      tryUnanswered();
      if (hasEnded(reply)) dispatch(tryNoted({ ...own, isOver: true }));
      return;
    }
    if (!mayCome) dispatch(triesEnded([own.id]));
    if (!reply.ok) return;
    const { at, before: _, entry: id, ...taken } = own;
    for (const tried of getState().network.tries.filter((other) => isChangedBy(other, own))) {
      const isSame = tried.function === own.function && isEqual(tried.change, own.change);
      const { later } = tried;
      // of single fields all that were taken since must hold
      const change = later?.function === own.function ? joined(later.change, own.change) : own.change;
      const isHarmless = each ? isSame : workAfter(at, tried) === 0 && isEqual(change, own.change);
      if (isHarmless) dispatch(triesEnded([tried.id]));
      else if (!each && (later || !isSame)) dispatch(tryNoted({ ...tried, later: { ...taken, id, change } }));
    }
  };

const isFailure = (before: unknown): before is Failure => (before as Reply | undefined)?.ok === false;

/**
 * Sends a request. Where a second one would count twice it first looks whether an earlier try has arrived. Each try is
 * noted before it leaves.
 */
export const sendRequest =
  (entry: QueueEntry, { recipe, meta }: QueuedAction): AppThunk<Promise<Sent>> =>
  async (dispatch, getState) => {
    const earlier = earlierTries(getState().network, entry, recipe).filter(
      (tried) => tried.function === entry.function,
    );
    // with nothing to look up it leaves at once
    const result = earlier.length > 0 ? await dispatch(earlierResult(recipe, meta.change, earlier)) : meta;
    if (!('change' in result)) {
      if ('ok' in result && result.ok) dispatch(triesEnded(earlier.map(({ id }) => id)));
      return result;
    }
    const known = earlier.find((tried) => tried.entry === entry.id);
    const before = known
      ? known.before
      : recipe.source && recipe.before && (await dispatch(recipe.before(meta.change)));
    if (isFailure(before)) return before;
    let own: Try | undefined;
    const isMade = recipe.source && recipe.arrived && recipe.isNew?.(result.change) !== false;
    const note = (held?: object) => {
      const { failing: _, ...plain } = entry;
      const at = Date.now();
      const first = known ? before : (held ?? before);
      own = { ...plain, id: `${entry.id} ${at}`, entry: entry.id, change: result.change, at, before: first };
      dispatch(tryNoted(own));
      return isMade && save ? whenSaved() : undefined;
    };
    const reply = await dispatch(leave(entry, recipe, result.change, note));
    if (!own) return reply;
    const data = isUnheard(reply) && isOnScreen(entry.id) ? await dispatch(answerTo(recipe, own, reply)) : undefined;
    const told: Reply = data ? { ok: true, status: 200, data } : reply;
    dispatch(noteEnd(recipe, own, told, data !== undefined && !isMade && !hasEnded(reply)));
    return told;
  };

import isEqual from 'fast-deep-equal';
import type { AppThunk } from '../../core/store/types';
import type { Failure, Reply } from '../http';
import { joined } from './entries';
import { type QueueEntry, type Try, triesEnded, tryNoted } from './network';
import { type AnyRecipe, type QueuedAction, sourceOf } from './queuedRequest';
import { look, readNow, type Source, tryUnanswered } from './sources';
import { earlierTries, isSameRecord, workAfter, workLeft } from './tries';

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

const leave =
  (recipe: AnyRecipe, change: object, note: () => void): AppThunk<Promise<Reply>> =>
  async (dispatch) => {
    if (recipe.send) {
      note();
      return dispatch(recipe.send(change));
    }
    const there = await dispatch(readNow(sourceOf(recipe, change) as Source<unknown>));
    if (!there.ok) return there;
    note();
    return dispatch(recipe.sendWhole(recipe.over(there.data, change), change));
  };

/** A gateway gives up before the server does. */
const GATEWAYS = [502, 504];

/** Keeps what is known of a request's tries once this one has ended. */
const noteEnd =
  ({ each }: AnyRecipe, own: Try, reply: Reply): AppThunk =>
  (dispatch, getState) => {
    const isAnswered = reply.ok || reply.why === 'refused';
    if (!isAnswered) {
      tryUnanswered();
      const isOver = 'status' in reply && !GATEWAYS.includes(reply.status);
      if (isOver) dispatch(tryNoted({ ...own, isOver }));
      return;
    }
    dispatch(triesEnded([own.id]));
    if (!reply.ok) return;
    const { at, before: _, entry: id, ...taken } = own;
    for (const tried of getState().network.tries.filter((other) => isSameRecord(other, own))) {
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
    const note = () => {
      const { failing: _, ...plain } = entry;
      const at = Date.now();
      own = { ...plain, id: `${entry.id} ${at}`, entry: entry.id, change: result.change, at, before };
      dispatch(tryNoted(own));
    };
    const reply = await dispatch(leave(recipe, result.change, note));
    if (own) dispatch(noteEnd(recipe, own, reply));
    return reply;
  };

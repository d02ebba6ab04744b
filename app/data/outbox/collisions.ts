import isEqual from 'fast-deep-equal';
import { sessionOf } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { look, type Source } from './sources';

// The API takes records whole. When two phones save one at the same moment, each has read it before the other's change, and
// the later one takes back what the earlier has changed. So whoever has saved one looks once more.

/** So long another phone may need from reading a record to saving it. */
const AT_ONCE = 10_000;
/** By then the other parent can have seen what was saved here: what stands there as before may well be meant so. */
const TOO_LATE = 30_000;

/** What this phone has saved of a record, by the names of its fields. */
type Saved = Record<string, { from: unknown; to: unknown }>;
type Fields = Record<string, unknown> | undefined;

interface Waiting {
  saved: Saved;
  timer?: ReturnType<typeof setTimeout>;
}

const waiting = new Map<string, Waiting>();

/** This phone changes the record again. @returns what it has saved of it shortly before */
export function stopLooking(key: string): Saved | undefined {
  const { saved, timer } = waiting.get(key) ?? {};
  clearTimeout(timer);
  waiting.delete(key);
  return saved;
}

/** The fields that are as they were before. A record that is gone was deleted, which no other change does. */
function takenBack(saved: Saved, now: Fields): object {
  const lost = Object.entries(saved).filter(
    ([name, { from, to }]) => now && isEqual(now[name], from) && !isEqual(now[name], to),
  );
  return Object.fromEntries(lost.map(([name, { to }]) => [name, to]));
}

interface Looked<T> {
  set: object;
  /** The record as the server held it before. */
  before: object | undefined;
  source: Source<T>;
  /** The record in an answer of the source. */
  held: (there: T) => object | undefined;
  /** What `stopLooking` has given back. */
  earlier: Saved | undefined;
  /** Gets the fields that another phone has taken back. */
  again: (lost: object) => void;
}

/** Looks after a record that this phone has saved whole. */
export const lookAfter =
  <T>(key: string, { set, before, source, held, earlier, again }: Looked<T>): AppThunk =>
  (dispatch, getState) => {
    const user = sessionOf(getState())?.userId;
    const began = Date.now();
    const changed = Object.entries(set).map(([name, to]) => [name, { from: (before as Fields)?.[name], to }]);
    const own: Waiting = { saved: { ...earlier, ...Object.fromEntries(changed) } };
    const isTimely = () => Math.abs(Date.now() - began) < TOO_LATE && user === sessionOf(getState())?.userId;
    const lookNow = async () => {
      const there = isTimely() ? await dispatch(look(source)) : undefined; // a phone may have slept since
      if (waiting.get(key) !== own) return; // changed again meanwhile
      if (there && !there.ok && isTimely()) return plan();
      waiting.delete(key);
      const lost = there?.ok && isTimely() ? takenBack(own.saved, held(there.data) as Fields) : {};
      if (Object.keys(lost).length > 0) again(lost);
    };
    const plan = () => {
      own.timer = setTimeout(lookNow, AT_ONCE);
    };
    waiting.set(key, own);
    plan();
  };

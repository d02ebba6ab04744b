import type { CategoryEntry } from '../../config/catalogue/categories';
import type { MilestoneGroup } from '../../config/catalogue/milestoneGroups';
import type { PlaceEntry } from '../../config/catalogue/places';
import { WL_MAX_AGE, WL_MIN_AGE } from '../../config/constants';
import type { HistoryByKid, HistoryEntry } from '../children/records';
import { activitiesBetween } from './catalogueIndex';
import type { ExerciseRecord } from './exercises';

export interface AgeBand {
  age_start: number;
  age_end: number;
}

/** What the activities of a list have in common. */
export type CatalogueItem =
  | { kind: 'category'; item: CategoryEntry }
  | { kind: 'places'; item: PlaceEntry }
  | { kind: 'milestone'; item: MilestoneGroup }
  | { kind: 'age'; item: AgeBand };

/** The child whose age and marks narrow a list down. Without an age it counts as newborn. */
export interface ForKid {
  id?: number;
  /** Whole months. */
  age?: number;
}

type Window = [first: number, last: number];

/** The months of age whose activities suit a child, both ends included. */
export function ageWindow(kind: 'category' | 'places' | 'milestone', age = 0): Window {
  if (age <= 1) return [0, 1];
  if (kind === 'milestone') {
    if (age > 36) return [31, 36];
    return [Math.max(0, age - (age <= 24 ? 4 : 5)), age];
  }
  const months = age <= 22 ? 1 : age <= 24 ? 2 : age <= 30 ? 3 : 4;
  return [age - months, age];
}

/** Names are compared in both languages: after a change of language the old catalogue stays until the new one comes. */
export function isOf({ kind, item }: CatalogueItem, activity: ExerciseRecord): boolean {
  if (kind === 'age') return true;
  if (kind === 'category') return Object.values(item.language).includes(activity.category);
  return activity[item.name] === 1;
}

// An activity without an order comes last. Two such ones give no number, and the month decides.
const inOrder = (activities: ExerciseRecord[]) =>
  [...activities].sort((a, b) => (a.order ?? Infinity) - (b.order ?? Infinity) || a.month - b.month);

interface Swap {
  /** The months to look through for others, the nearest first. */
  months: number[];
  /** The activities of a month that may replace others. */
  candidates: (month: number) => ExerciseRecord[];
  /** Which of the candidates, sorted, goes in first. */
  take: 'first' | 'last';
}

/** Replaces marked activities by others. If there are not enough, the marked ones are only removed. */
function swap(list: ExerciseRecord[], marked: ExerciseRecord[], { months, candidates, take }: Swap): ExerciseRecord[] {
  const found: ExerciseRecord[] = [];
  for (const month of months) {
    found.push(...candidates(month));
    if (found.length >= marked.length) break;
  }
  const others = found.length >= marked.length ? inOrder(found) : [];
  const swapped = list.flatMap((activity) => {
    if (!marked.includes(activity)) return activity;
    return (take === 'first' ? others.shift() : others.pop()) ?? [];
  });
  // rather the marked activities than none
  return swapped.length > 0 ? swapped : list;
}

const range = (from: number, to: number) =>
  Array.from({ length: Math.abs(to - from) + 1 }, (_, at) => from + (to < from ? -at : at));

/**
 * The activities of a category, a place, a milestone group or an age band. For a child they are those of its age, with
 * easier ones for what was too difficult and harder ones for what was too easy.
 */
export function getActivityCalculation(
  of: CatalogueItem | undefined,
  catalogue: readonly ExerciseRecord[],
  history: HistoryByKid = {},
  kid?: ForKid,
): ExerciseRecord[] {
  if (!of) return [];
  if (of.kind === 'age') return activitiesBetween(catalogue, of.item.age_start, of.item.age_end);

  const [first, last] = kid ? ageWindow(of.kind, kid.age) : [WL_MIN_AGE, WL_MAX_AGE];
  const between = (from: number, to: number) =>
    activitiesBetween(catalogue, from, to).filter((activity) => isOf(of, activity));
  const pool = inOrder(between(first, last));
  if (!kid) return pool;

  const entries = kid.id === undefined ? {} : (history[kid.id] ?? {});
  const carries = (mark: (entry: HistoryEntry) => number) => (activity: ExerciseRecord) => {
    const entry = entries[activity.id];
    return entry?.content_id === activity.id && mark(entry) > 0;
  };
  const isTooDifficult = carries(({ h }) => h);
  const isTooEasy = carries(({ a }) => a);
  const difficult = pool.filter(isTooDifficult);
  const easy = pool.filter(isTooEasy);

  let list = pool;
  if (difficult.length > 0) {
    const easier: Swap = {
      months: first > 0 ? range(first - 1, 0) : [],
      candidates: (month) => between(month, month).filter((activity) => !isTooDifficult(activity)),
      take: 'last',
    };
    list = inOrder(swap(list, difficult, easier));
  }
  if (easy.length > 0) {
    const harder: Swap = {
      months: last < 36 ? range(last + 1, 37) : [],
      candidates: (month) =>
        between(month, month).filter((activity) => !isTooEasy(activity) && !isTooDifficult(activity)),
      take: 'first',
    };
    const once = swap(list, easy, harder);
    // the easier activities may have been marked as too easy before
    const again = once === list ? [] : once.filter(isTooEasy);
    list = inOrder(again.length > 0 ? swap(once, again, harder) : once);
  }
  return list;
}

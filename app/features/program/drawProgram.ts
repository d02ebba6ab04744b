import { _wl_categories, type CategoryEntry } from '../../config/catalogue/categories';
import type { HistoryByKid } from '../children/records';
import type { ExerciseRecord } from './exercises';
import { getActivityCalculation } from './getActivityCalculation';
import { DAILY_GOAL } from './progress';

/** Draws evenly from 0 up to, but not including, 1. */
export type Random = () => number;

/** The same sequence for the same text. */
export function randomFrom(seed: string): Random {
  let state = 0;
  for (const letter of seed) state = (Math.imul(state, 31) + letter.charCodeAt(0)) | 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

export interface ProgramInput {
  kidId: number;
  /** Whole months. */
  age: number;
  /** The first month of the child's age window. */
  startMonth: number;
  /** The categories with activities for the child, in the order of their table. */
  categories: readonly CategoryEntry[];
  /** The activities that are offered. */
  catalogue: readonly ExerciseRecord[];
  history: HistoryByKid;
  /** Ids of activities that are not to come again. */
  excluded: readonly number[];
}

interface Share {
  category: CategoryEntry;
  candidates: ExerciseRecord[];
  /** How many of the candidates the program takes. */
  picks: number;
}

// The shares do not always add up: after so many rounds a day may be an activity longer or shorter.
const MAX_PASSES = 100;

const [, GROSS_MOTOR, FINE_MOTOR, COGNITIVE] = _wl_categories;

/** Up or down at random; a whole number stays. */
export const rand_round = (x: number, random: Random): number => (random() < 0.5 ? Math.floor(x) : Math.ceil(x));

/** Only three categories give and take, each in its third of the draws. */
function mayChange({ category }: Share, draw: number): boolean {
  switch (category.id) {
    case GROSS_MOTOR?.id:
      return draw < 0.3333;
    case FINE_MOTOR?.id:
      return draw > 0.3333 && draw < 0.6666;
    case COGNITIVE?.id:
      return draw > 0.6666;
    default:
      return false;
  }
}

/** Brings the sum of the shares to the target, one activity at a time. */
function adjust(shares: Share[], target: number, random: Random) {
  let missing = target - shares.reduce((sum, { picks }) => sum + picks, 0);
  const step = Math.sign(missing);
  for (let pass = 0; pass < MAX_PASSES && missing !== 0; pass += 1) {
    for (const share of shares) {
      const draw = Math.round(random() * 100) / 100;
      if (missing === 0 || share.picks <= 0 || share.picks >= shares.length || !mayChange(share, draw)) continue;
      share.picks += step;
      missing -= step;
    }
  }
}

/** One of the candidates whose title has not come yet. */
function drawn(candidates: ExerciseRecord[], titles: Set<string>, random: Random): ExerciseRecord | undefined {
  const free = candidates.filter(({ title }) => !titles.has(title));
  return free[Math.floor(random() * free.length)];
}

/** The youngest play a little less. */
export const activitiesADay = (startMonth: number) => (startMonth === 0 ? 7 : 8);

/**
 * Chooses the activities of a day at random. Each category gets a share by the number of its activities, and no title
 * comes twice. They are returned one by one, so that those before an error can be kept.
 */
export function* drawProgram(input: ProgramInput, random: Random): Generator<ExerciseRecord> {
  const { kidId, age, startMonth, categories, catalogue, history, excluded } = input;
  const shares = categories.map((category): Share => {
    const suitable = getActivityCalculation({ kind: 'category', item: category }, catalogue, history, {
      id: kidId,
      age,
    });
    return { category, candidates: suitable.filter(({ id }) => !excluded.includes(id)), picks: 0 };
  });
  const count = shares.reduce((sum, { candidates }) => sum + candidates.length, 0);
  if (count === 0) return;

  const target = activitiesADay(startMonth);
  for (const share of shares) share.picks = rand_round((share.candidates.length / count) * target, random);
  adjust(shares, target, random);

  const titles = new Set<string>();
  for (const { candidates, picks } of shares) {
    for (let pick = 0; pick < picks; pick += 1) {
      const activity = drawn(candidates, titles, random);
      if (!activity) break;
      titles.add(activity.title);
      yield activity;
    }
  }

  // Shares rounded down to nothing may leave a day on which the goal cannot be reached.
  const all = shares.flatMap(({ candidates }) => candidates);
  while (titles.size < DAILY_GOAL) {
    const activity = drawn(all, titles, random);
    if (!activity) return;
    titles.add(activity.title);
    yield activity;
  }
}

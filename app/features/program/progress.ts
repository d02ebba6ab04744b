import type { HistoryEntry, ProgramDay } from '../children/records';

/** A child's marks by activity. */
export type Entries = Record<number, HistoryEntry>;

/** The activities a parent is to do in a day. */
export const DAILY_GOAL = 5;
const PER_ACTIVITY = 100 / DAILY_GOAL;

export const isDoneOn = (entry: HistoryEntry | undefined, day: string): boolean => Boolean(entry?.d?.includes(day));

export const isRated = (entry: HistoryEntry | undefined): boolean => (entry?.a ?? 0) > 0 || (entry?.h ?? 0) > 0;

/** How much of the daily goal is reached. More activities than the goal give more than 100. */
export function completion(
  program: ProgramDay | undefined,
  entries: Entries | undefined,
  counts: (entry: HistoryEntry | undefined) => boolean,
): number {
  return PER_ACTIVITY * (program ?? []).filter((id) => counts(entries?.[id])).length;
}

/** Today an activity also counts when it was found too easy or too difficult. */
export const completionOfToday = (program: ProgramDay | undefined, entries: Entries | undefined, today: string) =>
  completion(program, entries, (entry) => isDoneOn(entry, today) || isRated(entry));

export const completionOfPast = (program: ProgramDay | undefined, entries: Entries | undefined, day: string) =>
  completion(program, entries, (entry) => isDoneOn(entry, day));

import { restingDays } from '../children/marks';
import { activitiesOf } from '../children/programDays';
import type { HistoryEntry } from '../children/records';
import type { ExerciseRecord } from '../program/exercises';
import type { ActivitySection } from './catalogueLists';

/** What one child's marks say about activities, by the activity's id. */
export type KidHistory = Record<number, HistoryEntry>;

export interface Completion {
  /** "YYYY-MM-DD" */
  day: string;
  activityId: number;
}

/** Each activity that was ever done with the day on which it was done last, the newest first. */
export function completions(history: KidHistory = {}): Completion[] {
  const done = Object.values(history).filter(({ d }) => d);
  return done
    .map(({ d, content_id }) => ({ day: d.split(',').sort().at(-1) ?? '', activityId: content_id }))
    .sort((a, b) => (a.day === b.day ? a.activityId - b.activityId : a.day < b.day ? 1 : -1));
}

/** All that was ever done, in a section for each day. */
export function completedByDay(catalogue: readonly ExerciseRecord[], history?: KidHistory): ActivitySection[] {
  const days = new Map<string, number[]>();
  for (const { day, activityId } of completions(history)) days.set(day, [...(days.get(day) ?? []), activityId]);
  return [...days]
    .map(([title, ids]) => ({ title, data: activitiesOf(ids, catalogue) }))
    .filter(({ data }) => data.length > 0);
}

/** The lists of the history, by the mark that brings an activity there. */
export type HistoryList = 'favorites' | 'archived' | 'advanced';

export function getHistory(
  catalogue: readonly ExerciseRecord[],
  history: KidHistory = {},
): Record<HistoryList, ExerciseRecord[]> {
  const marked = (isListed: (entry: HistoryEntry) => boolean) =>
    catalogue.filter(({ id }) => history[id] && isListed(history[id]));
  const bookmarkedOn = ({ id }: ExerciseRecord) => history[id]?.fd ?? '';
  return {
    favorites: marked(({ f, a }) => f === 1 && a !== 1).sort((a, b) => {
      const [first, second] = [bookmarkedOn(a), bookmarkedOn(b)];
      return first === second ? 0 : first < second ? 1 : -1;
    }),
    archived: marked(({ a }) => a === 1),
    advanced: marked(({ h, hd }) => h === 1 && restingDays(hd) > 0),
  };
}

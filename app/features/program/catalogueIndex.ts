import type { ExerciseRecord } from './exercises';

/** Keeps a value that was derived from a list, as long as the list exists. */
function derived<T>(derive: (list: readonly ExerciseRecord[]) => T) {
  const known = new WeakMap<readonly ExerciseRecord[], T>();
  return (list: readonly ExerciseRecord[]): T => {
    const value = known.get(list) ?? derive(list);
    known.set(list, value);
    return value;
  };
}

/** The activities that are offered. */
export const publicActivities = derived((catalogue) => catalogue.filter((activity) => activity?.public === 1));

const byMonth = derived((catalogue) => {
  const months = new Map<number, ExerciseRecord[]>();
  for (const activity of catalogue) {
    const month = months.get(activity.month);
    if (month) month.push(activity);
    else months.set(activity.month, [activity]);
  }
  return months;
});

/** The activities for the months of age from `first` to `last`, by month. */
export function activitiesBetween(catalogue: readonly ExerciseRecord[], first: number, last: number): ExerciseRecord[] {
  const months = byMonth(catalogue);
  const found: ExerciseRecord[] = [];
  for (let month = first; month <= last; month += 1) found.push(...(months.get(month) ?? []));
  return found;
}

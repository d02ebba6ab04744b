import { _wl_categories } from '../../config/catalogue/categories';
import type { ExerciseRecord } from '../program/exercises';

/** The first activity of each title. */
export function withoutRepeats(activities: readonly ExerciseRecord[]): ExerciseRecord[] {
  const titles = new Set<string>();
  return activities.filter(({ title }) => !titles.has(title) && titles.add(title));
}

export interface ActivitySection {
  title: string;
  data: ExerciseRecord[];
}

const AREAS_OF_DEVELOPMENT = _wl_categories.slice(1, 8);

/** The activities by area of development. Those of other categories are left out. */
export const byCategory = (activities: readonly ExerciseRecord[]): ActivitySection[] =>
  AREAS_OF_DEVELOPMENT.flatMap(({ language }) => {
    const data = activities.filter(({ category }) => category === language.en || category === language.es);
    return data[0] ? { title: data[0].category, data } : [];
  });

/** Activities sorted by their title in the language of the user. Those without a title come last. */
export function byTitle(activities: readonly ExerciseRecord[], language: string): ExerciseRecord[] {
  const titleOf = (activity: ExerciseRecord) => (language === 'es' ? activity.title_es : activity.title);
  return [...activities].sort((a, b) => {
    const [first, second] = [titleOf(a), titleOf(b)];
    if (!first || !second) return Number(!first) - Number(!second);
    return first < second ? -1 : Number(first > second);
  });
}

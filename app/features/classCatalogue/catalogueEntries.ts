import type { ClassFields } from '../../data/database/records';
import type { ClassBrowseObject, ClassEntry } from './records';

/** The sections that are nothing but a list of classes, by the names that the explore tab loads them under. */
export const LISTS = {
  recentlyAdded: 'recentlyAddedClasses',
  highRated: 'high_rated',
  trending: 'trendingClasses',
  private: 'private',
  popular: 'popular',
  upcoming: 'upcoming',
  ondemand: 'ondemand',
  watchAgain: 'watchAgainClasses',
} as const;

/** All classes that the catalogue names, with their dates. */
export const entriesOf = ({ recommended, ...lmsObj }: Partial<ClassBrowseObject>): ClassEntry[] => [
  ...Object.values(recommended ?? {}).flat(),
  ...Object.values(LISTS).flatMap((list) => lmsObj[list] ?? []),
  ...(lmsObj.enrolledClasses ?? []),
];

/** The ids of a JSON list; anything else counts as none. */
export function idsIn(text: string | null | undefined): number[] {
  try {
    const ids = JSON.parse(text || '[]');
    return Array.isArray(ids) ? [...new Set(ids.map(Number))] : [];
  } catch {
    return [];
  }
}

/** Whether the catalogue holds a class. Its lists name the first of many, its topics and ages all. */
export const isInCatalogue = (
  lmsObj: Partial<ClassBrowseObject>,
  { id, classes_topic_id: topic }: Pick<ClassFields, 'id' | 'classes_topic_id'>,
): boolean =>
  entriesOf(lmsObj).some((entry) => entry.id === id) ||
  [...(lmsObj.topics ?? []).filter((entry) => entry.classes_topic_id === topic), ...(lmsObj.classes_by_age ?? [])].some(
    ({ classes_ids }) => idsIn(classes_ids).includes(id),
  );

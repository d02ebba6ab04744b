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

import { ON_DEMAND } from '../../../config/constants';
import type { Language } from '../../../config/strings';
import type { Enrolments } from '../../attendedClasses/records';
import type { ExploreSections } from '../explore';
import type { LearnState } from '../learn';
import type { JoinedClass } from '../records';
import { loadedClasses } from './matchingClasses';

type OwnLists = Pick<ExploreSections, 'bookmarkClasses' | 'recentlyViewedClasses' | 'enrolledClasses'>;

/** The later first; what the server has not dated yet is the newest. */
const byDate = (a = '9999', b = '9999') => b.localeCompare(a);

/** Whether the user still has the place in a class that the catalogue names; it learns later of one given up. */
const isHeld =
  ({ active, past = [] }: Enrolments) =>
  ({ type, classes_schedule_id }: JoinedClass) =>
    !active ||
    type === ON_DEMAND ||
    [...active, ...past].some((held) => held.classes_schedule_id === classes_schedule_id);

/**
 * The lists that the user changes while the tab loads, or on other pages: the store tells which classes are on them. A
 * class that is on one since a moment ago stands in another section.
 */
export function ownLists(
  sections: ExploreSections,
  { classesBookmarks, lastClass, myClassesObj }: Pick<LearnState, 'classesBookmarks' | 'lastClass' | 'myClassesObj'>,
  { child, language }: { child: string; language: Language },
): OwnLists {
  const { customClasses = [], dynamicTopicClassRes = [] } = sections;
  const shown = [...customClasses, ...dynamicTopicClassRes, ...loadedClasses(sections, child)];
  const known = new Map(shown.map((row) => [row.id, row]));
  const classesOf = (ids: number[]): JoinedClass[] => ids.flatMap((id) => known.get(id) ?? []);
  const bookmarks = [...classesBookmarks].sort((a, b) => byDate(a.cdate, b.cdate));
  const viewed = Object.values(lastClass)
    .filter((entry) => entry.language === language)
    .sort((a, b) => byDate(a.date, b.date));
  return {
    enrolledClasses: sections.enrolledClasses?.filter(isHeld(myClassesObj)),
    bookmarkClasses: sections.bookmarkClasses && classesOf(bookmarks.map(({ class_id }) => class_id)),
    recentlyViewedClasses: sections.recentlyViewedClasses && classesOf(viewed.map(({ id }) => id)),
  };
}

import { firstOfEach } from '../../../core/helpers/groups';
import { searchable } from '../../../core/helpers/texts';
import type { ClassType } from '../../../data/database/records';
import { ofType } from '../cardRules';
import type { ExploreSections } from '../explore';
import type { JoinedClass } from '../records';

/** The tabs of the search, in their order. */
export const RESULT_TYPES: ClassType[] = ['live', 'on-demand', 'private'];

/** Nested records do not count. */
const asText = (value: unknown): string =>
  value === null || ['string', 'number', 'boolean'].includes(typeof value) ? searchable(String(value)) : '';

/** The classes that hold a text anywhere in their fields, each once. */
export function matchingClasses<C extends { id: number }>(classes: C[], text: string): C[] {
  const wanted = searchable(text);
  const holdsText = (record: C) => Object.values(record).some((value) => asText(value).includes(wanted));
  return firstOfEach(classes, ({ id }) => id).filter(holdsText);
}

/** The first kind of class that was found. */
export const firstTypeFound = (classes: { type: ClassType }[]): ClassType =>
  RESULT_TYPES.find((type) => ofType(classes, type).length > 0) ?? 'live';

/** The classes of the tab for the selected child, in the order in which they are searched. */
export const loadedClasses = (sections: ExploreSections, child: string): JoinedClass[] =>
  [
    sections.upcoming,
    sections.recommended?.[child],
    sections.private,
    sections.ondemand,
    sections.trendingClasses,
    sections.recentlyAddedClasses,
    sections.high_rated,
    sections.popular,
    sections.enrolledClasses,
    sections.watchAgainClasses,
    sections.recentlyViewedClasses,
    sections.bookmarkClasses,
  ].flatMap((list) => list ?? []);

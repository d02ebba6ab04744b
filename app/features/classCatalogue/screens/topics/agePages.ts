import type { RootState } from '../../../../core/store/types';
import { _wl_calculateAge } from '../../../children/ages';
import { selectedKid } from '../../../children/selectors';
import type { TopicSubPage } from '../../records';

/** The months by which a topic's page is chosen: from the date of birth alone, 0 without a child. */
export function monthsOfKid(state: RootState): number {
  const kid = selectedKid(state);
  return _wl_calculateAge(kid && state.kids._wl_kids[kid.id]?.dob);
}

/** The first page whose ages ("7-12") hold the child's; without one the first of all. */
export function findAgeIndex(months: number, pages: { age: string }[]): number {
  const found = pages.findIndex(({ age }) => {
    // a hyphen between the numbers reads as a minus sign
    const [from, to] = (age.match(/-?\d+/g) ?? []).map(Number);
    return from !== undefined && to !== undefined && from <= months && months <= Math.abs(to);
  });
  return Math.max(found, 0);
}

/** "First months: settling in" in its two lines. */
export function titleLines(title: string): [string, string] {
  const [first = '', second = ''] = title.split(':');
  return [`${first.trim()}:`, second.trim()];
}

/** The numbers in a text like "12, 15". */
export const listedIds = (text: string | null | undefined): number[] => [
  ...new Set((text ?? '').split(',').flatMap((item) => (/^\s*\d+\s*$/.test(item) ? Number(item) : []))),
];

type Section = TopicSubPage['sections'][number];

/** The classes of a section, each with its next date. */
export function classesOf<C extends { id: number }>({ classes_ids }: Section, classes: C[]): C[] {
  const left = new Set(listedIds(classes_ids));
  return classes.filter(({ id }) => left.delete(id));
}

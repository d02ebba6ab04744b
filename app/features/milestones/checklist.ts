import { _wl_categories } from '../../config/catalogue/categories';
import { withSections } from './catalogueActions';
import type { MilestoneMonth, MilestoneRecord, MilestoneSection } from './milestones';
import { MONTH_ENTRIES } from './months';

const HIGHLIGHTS = ['Other Development Highlights', 'Otros aspectos destacados del desarrollo'];

/** Highlights are only shown; they cannot be ticked. */
export const isOtherDevelopment = (category: string): boolean => HIGHLIGHTS.includes(category);

/** The place of a category among the sections, by its name in either language. */
export function getMilestoneId(name: string): number {
  if (isOtherDevelopment(name)) return 11;
  if (name === 'Social') return 7;
  const entry = _wl_categories.find(({ id, language }) => id > 0 && (name === language.en || name === language.es));
  return entry?.id ?? 12;
}

/**
 * The milestones that the checklist shows for a month, or for three months together. Then the order of the latest month
 * counts, and a milestone that is in several of them is listed once, as in the earliest.
 */
export function getMilestoneData(catalogue: readonly MilestoneMonth[], index: number): MilestoneSection[] {
  const months = (MONTH_ENTRIES[index]?.months ?? []).map(
    (month) => catalogue.find(({ key }) => key === month) ?? { key: month, data: [] },
  );
  const all = months.reduce((earlier, month) => withSections(month, earlier), { key: 0, data: [] });
  return all.data
    .filter(({ data }) => data.length > 0)
    .map((section) => ({ ...section, data: section.data.filter(({ is_public }) => is_public === 1) }))
    .sort((a, b) => getMilestoneId(a.title) - getMilestoneId(b.title));
}

export const percentageOf = (reached: number, total: number): number => (total > 0 ? (100 * reached) / total : 0);

/** The public milestones with the ids of a list as in "1,6", in its order. */
export function milestonesById(catalogue: readonly MilestoneMonth[], ids: string | undefined): MilestoneRecord[] {
  const all = catalogue.flatMap(({ data }) => data.flatMap((section) => section.data));
  return (ids ?? '')
    .split(',')
    .flatMap((id) => all.filter((milestone) => milestone.id === Number.parseInt(id, 10) && milestone.is_public === 1));
}

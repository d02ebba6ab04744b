import type { Language } from '../../../config/strings';
import { countedAge } from '../../children/ages';
import type { KidRecord } from '../../children/records';
import type { KidsMilestonesState } from '../kidsMilestones';
import type { MilestoneMonth } from '../milestones';
import { MONTH_ENTRIES } from '../months';
import { isReached } from '../selectors';
import { type Counts, categoryIdOf, countIn, reportCategories, wholePercentage } from './categories';

/** What a child has reached. */
export interface MilestoneReachedStats {
  total: number;
  /** In the month that is reported for the child's age, by category. */
  categories: Counts;
  months: Counts;
}

/** The public milestones of a month. */
export interface MilestoneMonthCounts {
  total: number;
  categories: Counts;
}

/** Ages from 25 months on are reported by the first month of their three. */
export const reportMonth = (age: number): number =>
  MONTH_ENTRIES.find(({ months }) => months.includes(age))?.months[0] ?? age;

export function _wl_kidStatsMilestones(
  kidsMilestones: KidsMilestonesState,
  kids: Record<number, KidRecord>,
  kidId: number | undefined,
): MilestoneReachedStats {
  const stats: MilestoneReachedStats = { total: 0, categories: {}, months: {} };
  if (kidId === undefined) return stats;
  const month = reportMonth(countedAge(kids[kidId]));
  for (const record of Object.values(kidsMilestones[kidId] ?? {}).filter(isReached)) {
    stats.total += 1;
    countIn(stats.months, record.month);
    if (record.month === month) countIn(stats.categories, categoryIdOf(record.category || record.category_es));
  }
  return stats;
}

/** By month. Sections that are no area of development do not count. */
export function _wl_milestonesCount(catalogue: readonly MilestoneMonth[]): Record<number, MilestoneMonthCounts> {
  const count = ({ data }: MilestoneMonth): MilestoneMonthCounts => {
    const counts: MilestoneMonthCounts = { total: 0, categories: {} };
    for (const section of data) {
      const category = categoryIdOf(section.title);
      if (category === undefined) continue;
      const shown = section.data.filter(({ is_public }) => is_public === 1).length;
      counts.categories[category] = shown;
      counts.total += shown;
    }
    return counts;
  };
  return Object.fromEntries(catalogue.map((month) => [month.key, count(month)]));
}

/** The percentage that the child has reached of the milestones of its month, by category. */
export function milestonesByCategory(
  age: number,
  language: Language,
  reached: MilestoneReachedStats,
  counts: Record<number, MilestoneMonthCounts>,
) {
  const month = counts[reportMonth(age)];
  return reportCategories(age, language).map((category) => {
    const value = wholePercentage(reached.categories[category.id] ?? 0, month?.categories[category.id] ?? 0);
    return { ...category, value };
  });
}

/** The percentage of each month. Where three months are shown together, the average of those that have milestones. */
export function monthValues(reached: MilestoneReachedStats, counts: Record<number, MilestoneMonthCounts>) {
  return MONTH_ENTRIES.map(({ label, months }) => {
    const filled = months.filter((month) => counts[month]?.total);
    const sum = filled.reduce(
      (total, month) => total + wholePercentage(reached.months[month] ?? 0, counts[month]?.total ?? 0),
      0,
    );
    return { label, value: Math.round(sum / Math.max(filled.length, 1)) };
  });
}

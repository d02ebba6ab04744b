import { TODAY_DATE_FORMAT } from '../../../config/constants';
import type { Language } from '../../../config/strings';
import { dayjs, formatDate } from '../../../core/helpers/dates';
import { capitalize } from '../../../widgets/capitalize';
import { activitiesOf } from '../../children/programDays';
import type { HistoryByKid, ProgramDay } from '../../children/records';
import type { ExerciseRecord } from '../../program/exercises';
import { type Counts, categoryIdOf, countIn, reportCategories, wholePercentage } from './categories';

/** Activities a week: five a day. */
export const WEEKLY_TARGET = 35;
const WEEKS = 7;

/** How a child's weeks went. */
export interface ActivityWeekStats {
  /** Completions per week, this one last. */
  weeks: number[];
  /** This week's completions. */
  categories: Counts;
}

/** This week's daily programs. */
export interface ProgramWeekCounts {
  total: number;
  categories: Counts;
}

/** The Mondays with which the reported weeks begin, this week's first. After years there are thousands of days to sort in. */
function mondays(): string[] {
  const monday = dayjs().subtract((dayjs().day() || 7) - 1, 'day');
  return Array.from({ length: WEEKS }, (_, ago) => formatDate(monday.subtract(ago, 'week'), TODAY_DATE_FORMAT));
}

const categoryOf = (id: number, catalogue: readonly ExerciseRecord[]) => {
  const [activity] = activitiesOf([id], catalogue);
  return activity && categoryIdOf(activity.category);
};

export function _wl_kidStats(
  history: HistoryByKid,
  kidId: number | undefined,
  catalogue: readonly ExerciseRecord[],
): ActivityWeekStats {
  const stats: ActivityWeekStats = { weeks: Array(WEEKS).fill(0), categories: {} };
  const begins = mondays();
  for (const [id, entry] of Object.entries(history[kidId ?? 0] ?? {})) {
    for (const day of (entry.d ?? '').split(',').filter(Boolean)) {
      const ago = begins.findIndex((monday) => day >= monday);
      if (ago < 0) continue;
      const week = WEEKS - 1 - ago;
      stats.weeks[week] = (stats.weeks[week] ?? 0) + 1;
      if (week === WEEKS - 1) countIn(stats.categories, categoryOf(Number(id), catalogue));
    }
  }
  return stats;
}

/** @param programs the child's stored days; tomorrow's counts as soon as it is there */
export function _wl_kidStatsTotal(
  programs: Record<string, ProgramDay>,
  catalogue: readonly ExerciseRecord[],
): ProgramWeekCounts {
  const counts: ProgramWeekCounts = { total: 0, categories: {} };
  if (catalogue.length === 0) return counts;
  const [monday = ''] = mondays();
  for (const [day, program] of Object.entries(programs)) {
    if (day < monday) continue;
    counts.total += program.length;
    for (const id of program) countIn(counts.categories, categoryOf(id, catalogue));
  }
  return counts;
}

/** Per cent of each category's share of the weekly target; the share follows the week's programs. */
export const activitiesByCategory = (
  age: number,
  language: Language,
  done: ActivityWeekStats,
  planned: ProgramWeekCounts,
) =>
  reportCategories(age, language).map((category) => ({
    ...category,
    value: wholePercentage(
      (done.categories[category.id] ?? 0) * planned.total,
      (planned.categories[category.id] ?? 0) * WEEKLY_TARGET,
    ),
  }));

/** Per cent of the weekly target, each week named by the Sunday that ends it. */
export function weekValues({ weeks }: ActivityWeekStats, language: Language) {
  const sunday = dayjs().add(7 - (dayjs().day() || 7), 'day');
  return weeks.map((count, week) => ({
    label: capitalize(formatDate(sunday.subtract(WEEKS - 1 - week, 'week'), 'MMM D', language)),
    value: wholePercentage(count, WEEKLY_TARGET),
  }));
}

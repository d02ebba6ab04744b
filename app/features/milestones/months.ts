import { _wl_max_age } from '../../config/constants';
import { _wl_calculateAge, type KidDates } from '../children/ages';

export interface MonthEntry {
  label: string;
  /** Months of the catalogue. */
  months: readonly number[];
}

const pooled = (first: number): MonthEntry => ({
  label: `${first}-${first + 2}`,
  months: [first, first + 1, first + 2],
});

/** How milestones are listed and reported: month by month for two years, then in threes. */
export const MONTH_ENTRIES: readonly MonthEntry[] = [
  ...Array.from({ length: 25 }, (_, month) => ({ label: String(month), months: [month] })),
  ...[25, 28, 31, 34].map(pooled),
];

/** The entry at which the checklist opens for a child; the first one without a child, and after the last month. */
export function entryOfKid(kid: KidDates | undefined): number {
  const age = kid ? Math.min(Math.max(_wl_calculateAge(kid.dob, kid.id, kid), 0), _wl_max_age) : 0;
  return Math.max(
    MONTH_ENTRIES.findIndex(({ months }) => months.includes(age)),
    0,
  );
}

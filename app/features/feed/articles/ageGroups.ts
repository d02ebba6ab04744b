import { WL_MAX_AGE } from '../../../config/constants';
import { countedAge, type KidDates } from '../../children/ages';

export interface AgeGroup {
  /** Of months "4-6", which is also what it is called. */
  id: string;
  /** Months of age. */
  from: number;
  to: number;
}

const months = (from: number, to: number): AgeGroup => ({ id: `${from}-${to}`, from, to });

export const BOOKMARKED = 0;
export const ALL_AGES = 1;
export const PRENATAL = 2;

/** The positions of the row above the articles. */
export const articleAgeGroups: readonly AgeGroup[] = [
  { id: 'bookmarked', from: 0, to: WL_MAX_AGE },
  { id: 'all_ages', from: 0, to: WL_MAX_AGE },
  { id: 'prenatal', from: -3, to: -1 },
  months(0, 3),
  ...Array.from({ length: 11 }, (_, at) => months(4 + 3 * at, 6 + 3 * at)),
];

/** The first age group for a child. Ages beyond the last group see all articles. */
export function positionOf(kid: KidDates | undefined): number {
  if (!kid) return ALL_AGES;
  const age = countedAge(kid);
  if (age < 0) return PRENATAL;
  const position = articleAgeGroups.findIndex(({ from, to }, at) => at > PRENATAL && from <= age && age <= to);
  return position < 0 ? ALL_AGES : position;
}

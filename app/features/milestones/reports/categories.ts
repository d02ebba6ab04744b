import { _wl_categories } from '../../../config/catalogue/categories';
import type { Language } from '../../../config/strings';

/** A row of the reports by category. */
export interface ReportCategory {
  id: number;
  /** Chooses icon and colour. */
  name: string;
  /** Short enough for a chart. */
  label: string;
}

const DEVELOPMENT = _wl_categories.slice(1, 8);
const SENSORY = 5;
const SOCIAL = 7;
/** In months; from then on sensory skills are not reported. */
const LAST_SENSORY_AGE = 12;

/** The area of development with this name, in either language: after a change of it the old catalogue stays for a while. */
export const categoryIdOf = (name: string): number | undefined =>
  DEVELOPMENT.find(({ language }) => name === language.en || name === language.es)?.id;

/** @param age in months */
export const reportCategories = (age: number, language: Language): ReportCategory[] =>
  DEVELOPMENT.filter(({ id }) => id !== SENSORY || age <= LAST_SENSORY_AGE).map((entry) =>
    entry.id === SOCIAL
      ? { id: SOCIAL, name: 'Social', label: 'Social' }
      : { id: entry.id, name: entry.language[language], label: entry.labellanguage[language] },
  );

/** A share of a whole as a percentage for a chart. */
export const wholePercentage = (part: number, whole: number): number =>
  whole > 0 ? Math.min(Math.round((100 * part) / whole), 100) : 0;

export type Counts = Record<number, number>;

export const countIn = (counts: Counts, key: number | undefined) => {
  if (key !== undefined) counts[key] = (counts[key] ?? 0) + 1;
};

import type { AgeBand } from '../program/getActivityCalculation';

const group = (age_start: number, age_end: number) => ({ label: `${age_start}-${age_end}`, age_start, age_end });

/** The months of age by which the catalogue can be read. */
export const AGE_GROUPS: readonly (AgeBand & { label: string })[] = [
  group(0, 3),
  ...Array.from({ length: 11 }, (_, at) => group(4 + 3 * at, 6 + 3 * at)),
];

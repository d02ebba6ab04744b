const THOUSAND = 1000;
const MILLION = 1_000_000;

const toOneDecimal = (count: number, unit: number) => Math.round((count * 10) / unit) / 10;

/** A large count in few characters: 1.5K, 2M. */
export function numFormatter(count: number): string | number | undefined {
  if (count >= MILLION) return `${toOneDecimal(count, MILLION)}M`;
  if (count >= THOUSAND) return `${toOneDecimal(count, THOUSAND)}K`;
  return Number.isFinite(count) ? count : undefined;
}

/** The counters of activities round down from 10K on and lose their decimal from 10M on. */
export function numFormatterActivity(count: number | null | undefined): string {
  if (!count) return '0';
  if (count >= 10 * MILLION) return `${Math.round(count / MILLION)}M`;
  if (count >= MILLION) return `${toOneDecimal(count, MILLION)}M`;
  if (count >= 10 * THOUSAND) return `${Math.floor(count / THOUSAND)}K`;
  if (count >= THOUSAND) return `${toOneDecimal(count, THOUSAND)}K`;
  return String(count);
}

export const countPercentage = (votes: number, total: number): number => (votes && total ? (votes / total) * 100 : 0);

/** Begins with a space, because it follows the text of a poll's answer. */
export const convertPercentageString = (percentage: number): string => ` ${Math.round(percentage)}%`;

import { today } from '../../core/helpers/dates';
import type { HistoryByKid } from '../children/records';

type Withdrawals = Record<number, Record<number, { n: string }>>;

/** Whether nothing has been recorded for the activity today, so that the app may ask how it went. */
export const NOTHING_ON_RECORD = -1;

/**
 * How much is on record for an activity: it was done on the day, was too difficult, was too easy, or the question was
 * declined today. None of it gives -1, one of it 0, and so on.
 */
export function lastSavedActivity(
  kidId: number | undefined,
  activityId: number | undefined,
  history: HistoryByKid,
  withdrawals: Withdrawals,
  day = today(),
): number {
  if (!kidId || !activityId) return NOTHING_ON_RECORD;
  const entry = history[kidId]?.[activityId];
  const facts = [
    entry?.d?.includes(day),
    (entry?.h ?? 0) > 0,
    (entry?.a ?? 0) > 0,
    withdrawals[kidId]?.[activityId]?.n === today(),
  ];
  return NOTHING_ON_RECORD + facts.filter(Boolean).length;
}

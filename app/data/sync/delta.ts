import { reuse } from '../../core/helpers/references';

/**
 * The changed records laid over the stored ones: each takes the place of its namesake, new ones go to the end. What is
 * equal stays the same object.
 */
export function mergeById<T extends { id: number }>(stored: T[], changed: T[]): T[] {
  const byId = new Map(changed.map((record) => [record.id, record]));
  const known = new Set(stored.map(({ id }) => id));
  const kept = stored.map((record) => byId.get(record.id) ?? record);
  return reuse(stored, [...kept, ...[...byId.values()].filter(({ id }) => !known.has(id))]);
}

interface Merged<T> {
  records: T[];
  /** What to name in the next request as the number of records held; 0 asks for all of them. */
  syncCount: number;
}

/**
 * The one rule by which an answer changes a list that the app holds.
 *
 * @param sentCount how many records the request named as held: 0 asked for all, and so does one above the server's
 * count, since records were withdrawn
 * @param count how many the server has
 */
export function mergeAnswer<T extends { id: number }>(
  stored: T[],
  answer: T[],
  sentCount: number,
  count: number,
): Merged<T> {
  const everything = sentCount === 0 || sentCount > count;
  const complete = answer.length >= count;
  // half a list takes nothing away, and the next sync asks for all of it again
  if (everything && !complete) return { records: mergeById(stored, answer), syncCount: 0 };
  if (everything && answer.length > 0) return { records: reuse(stored, answer), syncCount: count };
  return { records: mergeById(stored, answer), syncCount: count };
}

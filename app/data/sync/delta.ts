import { reuse } from '../../core/helpers/references';
import { each, list, maybe, number, type Reader, record, text, wholeList, yes } from '../answers/readers';

/**
 * What an answer holds:
 * - whole: the whole list, which replaces the stored one
 * - changes: what has changed since the last answer
 * - half: only a part, though the whole list was asked for. Nothing is removed, and the next sync asks for everything
 * again
 */
export type Extent = 'whole' | 'changes' | 'half';

interface Counts {
  /** How many records the request said that the app has; 0 asks for everything. */
  sentCount: number;
  /** How many the answer holds. */
  size: number;
  /** How many the server has. */
  count: number;
  /** The answer names what was withdrawn. Else a lower count than the sent one makes the server send everything. */
  listsWithdrawn?: boolean;
}

export function extentOf({ sentCount, size, count, listsWithdrawn }: Counts): Extent {
  const everything = sentCount === 0 || (sentCount > count && !listsWithdrawn);
  if (!everything) return 'changes';
  if (size < count) return 'half';
  return size > 0 ? 'whole' : 'changes';
}

/** What to name in the next request as the number of records held. */
export const nextCount = (extent: Extent, count: number) => (extent === 'half' ? 0 : count);

/**
 * Puts changed records in the place of the stored ones with the same id, and new ones at the end. Equal records stay
 * the same objects.
 */
export function mergeById<T extends { id: number }>(stored: T[], changed: T[]): T[] {
  const byId = new Map(changed.map((record) => [record.id, record]));
  const known = new Set(stored.map(({ id }) => id));
  const kept = stored.map((record) => byId.get(record.id) ?? record);
  return reuse(stored, [...kept, ...[...byId.values()].filter(({ id }) => !known.has(id))]);
}

/** Every answer changes a stored list by this rule. */
export const mergeAnswer = <T extends { id: number }>(stored: T[], answer: T[], extent: Extent): T[] =>
  extent === 'whole' ? reuse(stored, answer) : mergeById(stored, answer);

/** The answer of a list that names what was withdrawn. */
export interface WithdrawingReply<T> {
  data: T[];
  count?: number;
  lastModifiedDate?: string;
  mdate?: string;
  isDeleted?: boolean;
  /** The whole list, once a record has been withdrawn. */
  deletedResponse?: T[];
}

export const withdrawingReply = <T>(read: Reader<T>) =>
  record<WithdrawingReply<T>>({
    data: wholeList(read),
    count: maybe(number),
    ...each(maybe(text), 'lastModifiedDate', 'mdate'),
    isDeleted: yes,
    deletedResponse: list(read),
  });

/** Applies such an answer to the stored list. If it has no count and no date, the next sync asks for everything. */
export function mergeWithdrawing<T extends { id: number }>(
  stored: T[],
  { data, count = 0, lastModifiedDate, mdate, isDeleted, deletedResponse }: WithdrawingReply<T>,
  extent: Extent,
): { records: T[]; count?: number; mdate?: string } {
  if (isDeleted && deletedResponse?.length) return { records: reuse(stored, deletedResponse) };
  if (data.length === 0) return { records: stored, count, mdate };
  return { records: mergeAnswer(stored, data, extent), count: nextCount(extent, count), mdate: lastModifiedDate };
}

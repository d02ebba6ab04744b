import { reuse } from '../../core/helpers/references';
import { each, list, maybe, number, type Reader, record, text, wholeList, yes } from '../answers/readers';

/**
 * What an answer holds: the whole list, which takes the place of the stored one; the changes since the last answer; or
 * half of a list that was asked for as a whole. Half a list takes nothing away, and the next sync asks for all again.
 */
export type Extent = 'whole' | 'changes' | 'half';

interface Counts {
  /** How many records the request named as held; 0 asks for all. */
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
 * The changed records laid over the stored ones: each takes the place of its namesake, new ones go to the end. What is
 * equal stays the same object.
 */
export function mergeById<T extends { id: number }>(stored: T[], changed: T[]): T[] {
  const byId = new Map(changed.map((record) => [record.id, record]));
  const known = new Set(stored.map(({ id }) => id));
  const kept = stored.map((record) => byId.get(record.id) ?? record);
  return reuse(stored, [...kept, ...[...byId.values()].filter(({ id }) => !known.has(id))]);
}

/** The one rule by which an answer changes a list that the app holds. */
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

/** Lays such an answer over the stored list. Where it gives no count and no date, the next sync asks for all records. */
export function mergeWithdrawing<T extends { id: number }>(
  stored: T[],
  { data, count = 0, lastModifiedDate, mdate, isDeleted, deletedResponse }: WithdrawingReply<T>,
  extent: Extent,
): { records: T[]; count?: number; mdate?: string } {
  if (isDeleted && deletedResponse?.length) return { records: reuse(stored, deletedResponse) };
  if (data.length === 0) return { records: stored, count, mdate };
  return { records: mergeAnswer(stored, data, extent), count: nextCount(extent, count), mdate: lastModifiedDate };
}

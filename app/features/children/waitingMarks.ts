import type { QueueEntry } from '../../data/outbox/network';
import { asChange, type HistoryChange, hasArrived, marked, type NewHistory, noMarks } from './marks';
import type { HistoryEntry } from './records';

function markOf({ function: name, args: [mark] }: QueueEntry): HistoryChange[] {
  if (name === 'addKidHistoryType') return [asChange(mark as NewHistory)];
  return name === 'updateKidHistoryType' ? [mark as HistoryChange] : [];
}

/**
 * What a child's activities look like once the server has taken the marks that wait: its own record with them laid over
 * it. Of a mark that it has refused nothing is left.
 */
export function withWaitingMarks(kidId: number, there: HistoryEntry[], waiting: QueueEntry[]): HistoryEntry[] {
  const entries = new Map<number, HistoryEntry>();
  for (const { d, content_id: id, type, status } of waiting.filter(({ kid }) => kid === kidId).flatMap(markOf)) {
    const entry = entries.get(id) ?? there.find(({ content_id }) => content_id === id) ?? noMarks(kidId, id);
    entries.set(id, hasArrived(entry, type, status, d) ? entry : marked(entry, type, status, d));
  }
  return [...entries.values()];
}

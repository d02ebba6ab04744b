import type { FeedEntry } from './feedRecords';

export type FeedRow = DayRow | { key: string; entry: FeedEntry };

interface DayRow {
  key: string;
  day: number;
  /** The newest of the days shown. */
  isFirst: boolean;
}

/**
 * The rows of the list: what is featured, then the days, the newest first, each under its date. Within a day the server's
 * order holds, and nothing comes twice.
 *
 * @param today the child's age in days; the announcement of the classes always stands there
 */
export function feedRows(featured: readonly FeedEntry[], entries: readonly FeedEntry[], today: number): FeedRow[] {
  const days = new Map<number, Map<string, FeedRow>>();
  for (const entry of entries) {
    const { id, type } = entry;
    const day = type === 'LMS' ? today : entry.day;
    const rows = days.get(day) ?? new Map<string, FeedRow>();
    days.set(day, rows);
    const key = `${day} ${type} ${id}`;
    if (!rows.has(key)) rows.set(key, { key, entry: entry.day === day ? entry : { ...entry, day } });
  }
  const newestFirst = [...days].sort(([a], [b]) => b - a);
  return [
    ...featured.map((entry) => ({ key: `${entry.type} ${entry.id}`, entry })),
    ...newestFirst.flatMap(([day, rows], at) => [{ key: String(day), day, isFirst: at === 0 }, ...rows.values()]),
  ];
}

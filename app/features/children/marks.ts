import { dayjs, today } from '../../core/helpers/dates';
import type { HistoryEntry } from './records';

/** Bookmarked, done, too easy, too difficult. */
export type HistoryKind = 'favorites' | 'completed' | 'archived' | 'advanced';

/** 1 sets a mark, -1 withdraws it. */
export type Mark = 1 | -1;

/** The first mark of an activity: the kind's own field holds the mark, the others "0". */
export interface NewHistory extends Record<HistoryKind, string> {
  content_id: number;
  dates: string;
}

export interface HistoryChange {
  d: string;
  content_id: number;
  type: HistoryKind;
  status: Mark;
}

const KINDS: HistoryKind[] = ['favorites', 'completed', 'archived', 'advanced'];

/** A first mark in the words of a further one. */
export const asChange = (entry: NewHistory): HistoryChange => {
  const type = KINDS.find((kind) => entry[kind] !== '0') ?? 'favorites';
  return { d: entry.dates, content_id: entry.content_id, type, status: Number(entry[type]) as Mark };
};

const withoutDay = (days: string | null | undefined, day: string) =>
  (days ?? '')
    .split(',')
    .filter((known) => known && known !== day)
    .join(',');

const withDay = (days: string | null | undefined, day: string) => {
  const known = days ? days.split(',') : [];
  return known.includes(day) ? known.join(',') : [...known, day].join(',');
};

export const noMarks = (kidId: number, activityId: number): HistoryEntry => ({
  kid_id: kidId,
  content_id: activityId,
  d: '',
  c: 0,
  f: 0,
  a: 0,
  h: 0,
  n: '',
});

/** Changes the entry of an activity by a mark, as the server does. */
export function marked(entry: HistoryEntry, kind: HistoryKind, mark: Mark, day: string): HistoryEntry {
  const lessOne = Math.max(0, entry.c - 1);
  const undone = { c: lessOne, d: withoutDay(entry.d, day) };
  switch (kind) {
    case 'favorites':
      return { ...entry, f: mark, fd: mark === 1 ? today() : null };
    case 'completed':
      return mark === -1 ? { ...entry, ...undone } : { ...entry, c: entry.c + 1, d: withDay(entry.d, day), h: 0, a: 0 };
    case 'archived':
      return mark === -1 ? { ...entry, a: -1, ad: '', h: 0 } : { ...entry, ...undone, a: 1, ad: day, h: 0 };
    case 'advanced':
      return mark === -1 ? { ...entry, h: -1, hd: '', a: 0 } : { ...entry, ...undone, h: 1, hd: day, a: 0 };
  }
}

/** How long a too difficult activity rests before it is offered again. */
const REST_DAYS = 21;

const daysSince = (day: string | undefined) => (day ? dayjs().diff(dayjs(day), 'day') : Number.NaN);

/** The days that a too difficult activity still rests; 0 once it is offered again, and after a clock that ran ahead. */
export function restingDays(hd: string | undefined): number {
  const passed = daysSince(hd);
  return passed < -1 ? 0 : Math.max(0, REST_DAYS - passed) || 0;
}

const hasRested = ({ h, hd }: HistoryEntry) => h === 1 && daysSince(hd) >= REST_DAYS;

/** An entry as it counts today: the server never takes back by itself that an activity was too difficult. */
export const asOfToday = (entry: HistoryEntry): HistoryEntry => (hasRested(entry) ? { ...entry, h: 0 } : entry);

/** Whether an activity was played on a day, however it went. */
export const isMarkedOn = (entry: HistoryEntry | undefined, day: string): boolean =>
  [entry?.d, entry?.ad, entry?.hd].some((days) => days?.includes(day));

/** Whether an entry knows a mark already: some count, and must not do so twice. */
export function hasArrived(entry: HistoryEntry | undefined, kind: HistoryKind, mark: Mark, day: string): boolean {
  switch (kind) {
    case 'favorites':
      return entry?.f === mark;
    case 'completed':
      if (mark === 1 && entry && (entry.a > 0 || entry.h > 0)) return false; // another verdict stands
      return (entry?.d ?? '').split(',').includes(day) === (mark === 1);
    case 'archived':
      return entry?.a === mark;
    case 'advanced':
      return entry?.h === mark && !hasRested(entry); // then it was too difficult once more
  }
}

/** A child's activities with a mark, for what the server may know already. */
export function withMark(
  history: HistoryEntry[],
  kidId: number,
  { d, content_id, type, status }: HistoryChange,
): HistoryEntry[] {
  const known = history.find((entry) => entry.content_id === content_id);
  if (hasArrived(known, type, status, d)) return history;
  const entry = marked(known ?? noMarks(kidId, content_id), type, status, d);
  return known ? history.map((other) => (other === known ? entry : other)) : [...history, entry];
}

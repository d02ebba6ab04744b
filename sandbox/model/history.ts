/*
 * Keeps a parent's marks on activities, with one entry per activity in the history. markActivity
 * finds or adds the entry, and changed works out which fields the mark replaces. Completing,
 * archiving and advancing affect each other, while a favorite stands apart.
 */
import type { Mark } from '../core/state';

export type MarkKind = 'favorites' | 'completed' | 'archived' | 'advanced';

function withoutDay(days: string, day: string): string {
  return days
    .split(',')
    .filter((given) => given !== '' && given !== day)
    .join(',');
}

/**
 * The days are one text joined by commas; a day already in it is not added twice.
 */
const withDay = (days: string, day: string) => (days.split(',').includes(day) ? days : `${days}${days && ','}${day}`);

/** "Too easy" and "too difficult" take back the completion of that day. */
const notCompleted = (mark: Mark, day: string) => ({ d: withoutDay(mark.d, day), c: Math.max(0, mark.c - 1) });

/** What a parent's mark makes of an activity's entry; 1 sets it, -1 takes it back. */
function changed(mark: Mark, kind: MarkKind, status: 1 | -1, day: string): Partial<Mark> {
  const set = status === 1;
  switch (kind) {
    case 'favorites':
      return { f: status, fd: set ? day : null };
    case 'completed':
      // c goes up with each completion, d only with a new day, so two on one day give c 2 and a
      // single day.
      return set ? { d: withDay(mark.d, day), c: mark.c + 1, a: 0, h: 0 } : notCompleted(mark, day);
    case 'archived':
      return set ? { a: 1, ad: day, h: 0, ...notCompleted(mark, day) } : { a: -1, ad: '', h: 0 };
    case 'advanced':
      return set ? { h: 1, hd: day, a: 0, ...notCompleted(mark, day) } : { h: -1, hd: '', a: 0 };
  }
}

const noMark = (activityId: number): Mark => ({
  content_id: activityId,
  f: 0,
  fd: null,
  d: '',
  c: 0,
  a: 0,
  ad: '',
  h: 0,
  hd: '',
});

export function markActivity(history: Mark[], activityId: number, kind: MarkKind, status: 1 | -1, day: string): void {
  let mark = history.find(({ content_id }) => content_id === activityId);
  if (!mark) {
    mark = noMark(activityId);
    history.push(mark);
  }
  // Writes into the entry in place, so fields that the mark does not touch keep their values.
  Object.assign(mark, changed(mark, kind, status, day));
}

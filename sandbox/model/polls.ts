import type { PollContent } from '../content/types';
import type { Entry } from '../core/catalogue';
import { DAY, fromUtcText } from '../core/dates';
import type { Sandbox } from '../core/sandbox';

/** The third poll of the sample has ended; the others stay open for weeks. */
const DAYS_OPEN: Record<number, number> = { 3: -2 };

export function votingEnd({ state }: Sandbox, { id, changed }: Entry<PollContent>): number {
  const set = changed.both?.voting_end_date;
  if (typeof set === 'string') return fromUtcText(set);
  return state.planted + (state.classDaysMoved + (DAYS_OPEN[id] ?? 30)) * DAY;
}

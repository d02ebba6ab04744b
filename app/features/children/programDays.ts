import { isMarkedOn } from './marks';
import type { DayProgram, HistoryByKid, ProgramDay, TodayPrograms } from './records';

/** Reads the ids of a program as it travels, as in "[3,17]". */
export function readProgram(today: string | null | undefined): ProgramDay {
  const ids = (today ?? '').replace(/[[\]']/g, '').split(',');
  return ids.map((id) => Number.parseInt(id, 10)).filter((id) => !Number.isNaN(id));
}

export const writeProgram = (tdate: string, day: ProgramDay): DayProgram => ({ tdate, today: `[${day.join(',')}]` });

/** The programs with one day of a child replaced. */
export function withDay(programs: TodayPrograms, kidId: number, tdate: string, day: ProgramDay): TodayPrograms {
  return { past: { ...programs.past, [kidId]: { ...programs.past?.[kidId], [tdate]: day } } };
}

/**
 * The program of a day from the server, followed by what has been played of the program that it replaces: that still
 * counts.
 */
function withPlayed(day: ProgramDay, stored: ProgramDay, tdate: string, history: HistoryByKid[number] = {}) {
  const own = stored.filter((id) => !day.includes(id));
  const isTaken = stored.length > 0 && day.every((id, at) => id === stored[at]);
  return isTaken ? stored : [...day, ...own.filter((id) => isMarkedOn(history[id], tdate))];
}

/**
 * Lays the server's programs over the stored days of a child; the server's always win. Days that are not stored are not
 * added, and an empty program leaves its day waiting.
 */
export function withServerPrograms(
  programs: TodayPrograms,
  kidId: number,
  server: DayProgram[] = [],
  history?: HistoryByKid[number],
): TodayPrograms {
  const days = programs.past?.[kidId];
  if (!days) return programs;
  const changed: Record<string, ProgramDay> = {};
  for (const { tdate, today } of server) {
    const stored = days[tdate];
    if (!stored || writeProgram(tdate, stored).today === today) continue;
    const program = readProgram(today);
    const day = withPlayed(program, stored, tdate, history);
    if (program.length > 0 && day !== stored) changed[tdate] ??= day;
  }
  return Object.keys(changed).length === 0
    ? programs
    : { past: { ...programs.past, [kidId]: { ...days, ...changed } } };
}

const indexes = new WeakMap<readonly { id: number }[], Map<number, unknown>>();

/** The activities of a day in their order. What the catalogue does not hold, or not yet, is left out. */
export function activitiesOf<A extends { id: number }>(day: ProgramDay | undefined, catalogue: readonly A[]): A[] {
  let index = indexes.get(catalogue) as Map<number, A> | undefined;
  if (!index) {
    index = new Map(catalogue.map((activity) => [activity.id, activity]));
    indexes.set(catalogue, index);
  }
  return (day ?? []).flatMap((id) => index.get(id) ?? []);
}

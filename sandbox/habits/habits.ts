/** What another server of the same API may do where nothing says otherwise. The app must lose nothing by it. */
export interface Habits {
  /** Reads are answered from a copy that is so many milliseconds old. */
  stale: number;
  /** An ended session is told by 403. */
  forbidden: boolean;
  /** Where a record has no value it says null, or nothing. */
  gaps: boolean;
  /** Numbers and ids come as texts, and the other way round. */
  text: boolean;
  /** What users write is tidied before it is kept. */
  tidy: boolean;
  /** A change whose status says it all gets no JSON. */
  plain: boolean;
  /** A refusal gives no reason. */
  bare: boolean;
  /** A newer version has written fields and values that this one does not know. */
  newer: boolean;
  /** Some fields cannot be changed, though a change of them is answered as any other. */
  fixed: boolean;
}

/** As they are when no more is said about them */
const USUAL: Habits = {
  stale: 15_000,
  forbidden: true,
  gaps: true,
  text: true,
  tidy: true,
  plain: true,
  bare: true,
  newer: true,
  fixed: true,
};

const NAMES = Object.keys(USUAL) as (keyof Habits)[];

export const NO_HABITS = Object.fromEntries(
  NAMES.map((name) => [name, name === 'stale' ? 0 : false]),
) as never as Habits;

/** From names parted by commas, "stale:8000", or "all" */
export function habitsFrom(said = ''): Habits {
  const habits = { ...NO_HABITS };
  for (const part of said === 'all' ? NAMES : said.split(',').filter(Boolean)) {
    const [word, value] = part.split(':');
    const name = NAMES.find((known) => known === word);
    if (!name) throw new Error(`There is no habit "${word}", but ${NAMES.join(', ')}`);
    Object.assign(habits, { [name]: value === undefined ? USUAL[name] : Number(value) });
  }
  return habits;
}

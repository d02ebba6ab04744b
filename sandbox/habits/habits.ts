/** What another server of the same API may do where nothing says otherwise. The app must lose nothing by it. */
export interface Habits {
  /** Reads are answered from a copy that is so many milliseconds old. */
  stale: number;
}

/** As they are when nothing more is said about them. */
const USUAL: Habits = { stale: 15_000 };
export const NO_HABITS: Habits = { stale: 0 };

const isHabit = (name: string): name is keyof Habits => name in USUAL;

/** From "stale:8000", names parted by commas, or "all" */
export function habitsFrom(names = ''): Habits {
  if (names === 'all') return USUAL;
  const chosen = names
    .split(',')
    .filter(Boolean)
    .map((part) => {
      const [name = '', value] = part.split(':');
      if (!isHabit(name)) throw new Error(`No habit is called "${name}". There are: ${Object.keys(USUAL).join(', ')}`);
      return [name, value === undefined ? USUAL[name] : Number(value)];
    });
  return { ...NO_HABITS, ...Object.fromEntries(chosen) };
}

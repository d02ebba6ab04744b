import { Copies } from '../habits/copies';
import { type Habits, NO_HABITS } from '../habits/habits';
import { AFTER_SEED, Catalogue, type Sources } from './catalogue';
import { Clock } from './clock';
import { secondsLater, serverText } from './dates';
import { Faults } from './faults';
import { IdentityProvider } from './identityProvider';
import { Journal, type Sent } from './journal';
import { PushChannels } from './pushChannels';
import { loadState, type State, saveState } from './state';

export interface SandboxParts {
  sources: Sources;
  plant: (now: number) => State;
  /** Keeps the state from run to run; without it the state lives in memory. */
  file?: string;
  /** Forgets what the file holds. */
  fresh?: boolean;
  /** Begins at this moment instead of now. */
  at?: number;
  habits?: Habits;
  onSent?: (sent: Sent) => void;
}

const SAVE_DELAY = 100;

/** Everything that the routes share. */
export class Sandbox {
  readonly journal: Journal;
  readonly faults = new Faults();
  readonly push = new PushChannels();
  readonly identity = new IdentityProvider();
  clock: Clock;
  state: State;
  catalogue: Catalogue;
  /** Reminders that were due before are sent. */
  remindedUntil: number;
  habits = NO_HABITS;
  readonly copies = new Copies(this);
  private saving: NodeJS.Timeout | undefined;
  private readonly start = Math.random();

  constructor(private readonly parts: SandboxParts) {
    this.journal = new Journal(parts.onSent);
    this.clock = new Clock(parts.at);
    const kept = parts.file && !parts.fresh ? loadState(parts.file) : null;
    this.state = kept ?? parts.plant(this.clock.minute());
    this.catalogue = this.catalogueOf(this.state);
    this.remindedUntil = this.clock.now();
    this.takeHabits();
    this.changed();
  }

  reset(at?: number): void {
    this.clock = new Clock(at);
    this.state = this.parts.plant(this.clock.minute());
    this.catalogue = this.catalogueOf(this.state);
    this.remindedUntil = this.clock.now();
    this.journal.clear();
    this.faults.clear();
    this.push.clear();
    this.takeHabits();
    this.changed();
  }

  /** From now on; without any, those with which it began. */
  takeHabits(habits: Habits = this.parts.habits ?? NO_HABITS): Habits {
    this.habits = habits;
    this.copies.begin();
    return habits;
  }

  now(): string {
    return serverText(this.clock.now());
  }

  /** The next modification date of a kind of things: now, or later where a date was given just now. */
  nextDate(kind: string): string {
    const now = this.now();
    const last = this.state.lastDates[kind] ?? AFTER_SEED;
    const date = now > last ? now : secondsLater(last, 1);
    this.state.lastDates[kind] = date;
    return date;
  }

  nextId(kind: string): number {
    const id = (this.state.lastIds[kind] ?? 0) + 1;
    this.state.lastIds[kind] = id;
    return id;
  }

  /**
   * A list whose order is nobody's promise: another one at each start of the server. What stands on a page of ten
   * stays on it.
   */
  inAnyOrder<T extends { id: number }>(items: T[]): T[] {
    const place = ({ id }: T) => (id * this.start * 997) % 1;
    const pages = Array.from({ length: Math.ceil(items.length / 10) }, (_, at) => items.slice(at * 10, at * 10 + 10));
    return pages.flatMap((page) => page.sort((a, b) => place(a) - place(b)));
  }

  /** Has the state written soon. */
  changed(): void {
    if (!this.parts.file || this.saving) return;
    this.saving = setTimeout(() => this.save(), SAVE_DELAY);
  }

  save(): void {
    clearTimeout(this.saving);
    this.saving = undefined;
    if (this.parts.file) saveState(this.parts.file, this.state);
  }

  catalogueOf(state: State): Catalogue {
    return new Catalogue(this.parts.sources, state, (kind) => this.nextDate(kind));
  }
}

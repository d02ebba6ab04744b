import type { Catalogue } from '../core/catalogue';
import { Refusal } from '../core/refusal';
import type { Sandbox } from '../core/sandbox';
import type { State } from '../core/state';

interface Copy {
  time: number;
  text: string;
  opened?: { state: State; catalogue: Catalogue };
}

/** Former states of the server, from which it answers as if it had not yet heard of the latest changes. */
export class Copies {
  private kept: Copy[] = [];

  constructor(private readonly sandbox: Sandbox) {}

  /** What is known by now is known to all. */
  begin(): void {
    this.kept = [{ time: Number.NEGATIVE_INFINITY, text: JSON.stringify(this.sandbox.state) }];
  }

  /** To be called after each change. */
  keep(): void {
    if (this.sandbox.habits.stale)
      this.kept.push({ time: this.sandbox.clock.now(), text: JSON.stringify(this.sandbox.state) });
  }

  /** Answers from the copy of so many milliseconds ago. What it refuses, as a child that it lacks, is answered as now. */
  read<T>(age: number, answer: () => T): T {
    const copy = this.open(this.sandbox.clock.now() - age);
    const { state, catalogue } = this.sandbox;
    Object.assign(this.sandbox, copy);
    try {
      return answer();
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
    } finally {
      Object.assign(this.sandbox, { state, catalogue });
    }
    return answer();
  }

  private open(time: number) {
    const later = this.kept.findIndex((copy) => copy.time > time);
    const at = (later < 0 ? this.kept.length : later) - 1;
    this.kept.splice(0, at);
    const [copy] = this.kept as [Copy];
    copy.opened ??= this.unpack(copy.text);
    this.bringUpToDate(copy.opened.state);
    return copy.opened;
  }

  private unpack(text: string) {
    const state = JSON.parse(text) as State;
    return { state, catalogue: this.sandbox.catalogueOf(state) };
  }

  /** Who may ask, and what tests have set, is never old. */
  private bringUpToDate(copy: State): void {
    const { sessions, publicToken, settings, chatsRead, accounts } = this.sandbox.state;
    Object.assign(copy, { sessions, publicToken, settings, chatsRead });
    copy.accounts.push(...accounts.filter(({ id }) => !copy.accounts.some((known) => known.id === id)));
  }
}

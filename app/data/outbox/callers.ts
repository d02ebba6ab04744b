interface Caller {
  answer: (result: unknown) => void;
  /** A screen that keeps what was typed until it has the answer. */
  isScreen: boolean;
}

/** The requests whose result a screen waits for. */
const onScreen = new Set<string>();

export const isOnScreen = (id: string) => onScreen.has(id);

/** Those who wait for the result of a request, by its id. */
export class Callers {
  private waiting = new Map<string, Caller[]>();

  private set(id: string, callers: Caller[]) {
    if (callers.length > 0) this.waiting.set(id, callers);
    else this.waiting.delete(id);
    if (callers.some(({ isScreen }) => isScreen)) onScreen.add(id);
    else onScreen.delete(id);
  }

  private take(id: string): Caller[] {
    const callers = this.waiting.get(id) ?? [];
    this.set(id, []);
    return callers;
  }

  add(id: string, isScreen: boolean): Promise<unknown> {
    return new Promise((answer) => this.set(id, [...(this.waiting.get(id) ?? []), { answer, isScreen }]));
  }

  /** Another request has taken the place of theirs. */
  move(from: string, to: string) {
    const moved = this.take(from);
    this.set(to, [...moved, ...(this.waiting.get(to) ?? [])]);
  }

  answer(id: string, result: unknown) {
    for (const caller of this.take(id)) caller.answer(result);
  }

  has = (id: string) => this.waiting.has(id);
  hasScreen = (id: string) => this.has(id) && isOnScreen(id);
  ids = () => [...this.waiting.keys()];
}

interface Caller {
  answer: (result: unknown) => void;
  /** A screen that keeps what was typed until it has the answer. */
  isScreen: boolean;
}

/** Those who wait for the result of a request, by its id. */
export class Callers {
  private waiting = new Map<string, Caller[]>();

  add(id: string, isScreen: boolean): Promise<unknown> {
    return new Promise((answer) => {
      this.waiting.set(id, [...(this.waiting.get(id) ?? []), { answer, isScreen }]);
    });
  }

  /** Another request has taken the place of theirs. */
  move(from: string, to: string) {
    const moved = this.waiting.get(from);
    if (!moved) return;
    this.waiting.delete(from);
    this.waiting.set(to, [...moved, ...(this.waiting.get(to) ?? [])]);
  }

  answer(id: string, result: unknown) {
    const answered = this.waiting.get(id) ?? [];
    this.waiting.delete(id);
    for (const caller of answered) caller.answer(result);
  }

  has = (id: string) => this.waiting.has(id);
  hasScreen = (id: string) => this.waiting.get(id)?.some(({ isScreen }) => isScreen) ?? false;
  ids = () => [...this.waiting.keys()];
}

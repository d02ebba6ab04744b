/** The files that a browser loads on an `import()`. */
export interface CodeFiles {
  /** From now on an `import()` waits until its file is there, however many attempts that takes. */
  keepTrying(): void;
  /** Fetches the file of an `import()`, so that it is at hand when it is wanted. Nothing of it runs yet. */
  fetchAhead(ask: () => Promise<unknown>): void;
  /** Asks at once for what is missing, instead of after the pause. */
  tryAgain(): void;
  /** Whether something could not be had so far. */
  areMissing(): boolean;
  /** @returns what ends it */
  onChange(listener: () => void): () => void;
}

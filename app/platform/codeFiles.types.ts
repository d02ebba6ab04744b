/** The files that a browser loads on an `import()`. */
export interface CodeFiles {
  /** From now on an `import()` waits until its file has come, however many attempts that takes. */
  keepTrying(): void;
  /** Fetches the file of an `import()` before it is needed. Its code does not run yet. */
  fetchAhead(ask: () => Promise<unknown>): void;
  /** Tries again now, without waiting for the next attempt. */
  tryAgain(): void;
  /** Whether a file is missing because it could not be loaded. */
  areMissing(): boolean;
  /** @returns stops listening */
  onChange(listener: () => void): () => void;
}

/** The files that a browser loads on an `import()`. */
export interface CodeFiles {
  /** From now on an `import()` waits until its file is there, however many attempts that takes. */
  keepTrying(): void;
  /** Asks at once for what is missing, instead of after the pause. */
  tryAgain(): void;
  /** Whether something could not be had so far. */
  areMissing(): boolean;
  /** @returns what ends it */
  onChange(listener: () => void): () => void;
}

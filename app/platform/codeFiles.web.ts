import type { CodeFiles } from './codeFiles.types';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

/**
 * After this time a second attempt starts beside one that hangs. The time doubles, because a large file on a slow
 * connection is no failure.
 */
const PATIENCE = 15_000;

/** For each file that is missing: what tries again. */
const missing = new Map<string, () => void>();
const listeners = new Set<() => void>();

function note(url: string, ask?: () => void) {
  if (ask) missing.set(url, ask);
  else missing.delete(url);
  for (const listener of listeners) listener();
}

/** Resolves when the file has come. Should it come twice, its code runs once. */
const load = (url: string) =>
  new Promise<void>((resolve) => {
    let attempts = 0;
    let isHere = false;
    let next: ReturnType<typeof setTimeout>;
    const ask = () => {
      const growth = 2 ** attempts;
      attempts += 1;
      const askIn = (pause: number) => {
        clearTimeout(next);
        if (!isHere) next = setTimeout(askAgain, pause);
      };
      const script = document.createElement('script');
      script.src = url;
      script.onload = () => {
        script.remove();
        isHere = true;
        clearTimeout(next);
        note(url);
        resolve();
      };
      script.onerror = () => {
        script.remove();
        if (!isHere) note(url, ask);
        askIn(Math.min(FIRST_PAUSE * growth, LONGEST_PAUSE));
      };
      document.head.append(script);
      askIn(PATIENCE * growth);
    };
    const askAgain = () => {
      note(url, ask);
      ask();
    };
    ask();
  });

const files = new Map<string, Promise<void>>();

let isAhead = false;

function preload(url: string) {
  const link = document.createElement('link');
  Object.assign(link, { rel: 'preload', as: 'script', href: url, fetchPriority: 'low' });
  document.head.append(link);
}

function tryAgain() {
  for (const ask of missing.values()) ask();
}

export const codeFiles: CodeFiles = {
  keepTrying() {
    if (__DEV__) return; // the development server has ways of its own
    const once = (url: string) => {
      if (isAhead) {
        preload(url);
        return new Promise<void>(() => undefined); // nobody waits for it
      }
      const file = files.get(url) ?? load(url);
      files.set(url, file);
      return file;
    };
    // the bundler's own function gives up after one failure, and remembers that failure for good
    Object.assign(globalThis, { __loadBundleAsync: once });
    window.addEventListener('online', tryAgain);
  },
  fetchAhead(ask) {
    if (__DEV__) return;
    isAhead = true;
    ask();
    isAhead = false;
  },
  tryAgain,
  areMissing: () => missing.size > 0,
  onChange(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

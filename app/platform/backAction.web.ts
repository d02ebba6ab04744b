const listeners: (() => boolean)[] = [];

/** Asks those who have registered, the last one first, until one has handled it. */
const press = (): boolean => [...listeners].reverse().some((listener) => listener());

window.addEventListener('keydown', (event) => {
  if (event.key === 'Escape' && press()) event.preventDefault();
});

/** Calls back when Escape or the browser's "back" is pressed, which stand for the phone's back button. */
export function onBackAction(listener: () => boolean): () => void {
  listeners.push(listener);
  addEntries();
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
  };
}

export const backSwipe = {}; // browsers and Android tell a swipe as they do a button

const entriesOf = (state: unknown): number => (state as { entries?: number } | null)?.entries ?? 0;

/**
 * How many entries of the browser's history belong to the app: one for each step back. They stay when the page is
 * reloaded.
 */
let entries = entriesOf(window.history.state);
let screensBelow = 0;

function addEntries() {
  while (entries < screensBelow + listeners.length) {
    entries += 1;
    window.history.pushState({ entries }, '');
  }
}

/** @param count how many times the screens can go back */
export function screensToGoBack(count: number) {
  screensBelow = count;
  addEntries();
}

/** @param goBack goes one step back; false when there is none: then the browser leaves the page */
export function onBrowserBack(goBack: () => boolean) {
  window.addEventListener('popstate', ({ state }) => {
    if (window.location.hash) {
      // no way back but a link into the app, which opens an entry of its own
      entries += 1;
      window.history.replaceState({ entries }, '');
      return;
    }
    const isBack = entriesOf(state) < entries;
    entries = entriesOf(state);
    if (!isBack) return;
    if (press())
      addEntries(); // a dialog that only its own buttons close is still open
    else if (!goBack()) window.history.go(-entries - 1);
  });
}

const listeners: (() => boolean)[] = [];

/** Asks those who listen, the last one first, until one uses the press up. */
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

/** How many entries of the page's history belong to the app: one for each step back. They outlive a reload. */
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

/** @param goBack takes the screens one step back; false when there is none: then the page is left */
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
      addEntries(); // what only its own buttons end is still there
    else if (!goBack()) window.history.go(-entries - 1);
  });
}

import type { Screen } from './screensOf';

/** Screens that one feature shows inside another's. */
type SharedScreen = 'ExploreClasses' | 'MyClasses';

let all: Record<SharedScreen, Screen>;

/** The shell tells which screens there are. */
export const provideScreens = (screens: typeof all) => {
  all = screens;
};

export const screenNamed =
  (name: SharedScreen): Screen =>
  () =>
    all[name]();

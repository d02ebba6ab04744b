import type { ComponentType } from 'react';

type Screens = Record<string, () => ComponentType>;

let all: Screens = {};

/** The shell tells which screens there are. */
export const provideScreens = (screens: Screens) => {
  all = screens;
};

/** For a feature that shows a screen of another one inside its own. */
export const screenNamed = (name: string) => (): ComponentType => {
  const screen = all[name];
  if (!screen) throw new Error(`There is no screen ${name}`);
  return screen();
};

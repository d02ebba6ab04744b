import { isRunningInExpoGo } from 'expo';

/** The free app that opens a build under development on any phone. Not all that this app needs is in it. */
export const isExpoGo = isRunningInExpoGo();

const missed = new Set<string>();

/** One line on the phone and in the terminal, for whoever tries what cannot work there. */
export function notInExpoGo(what: string) {
  if (!missed.has(what)) console.warn(`Expo Go has no ${what}.`);
  missed.add(what);
}

import { isRunningInExpoGo } from 'expo';

/**
 * Expo Go, the free app that opens a build under development on any phone. Some of the libraries used here are not in
 * it.
 */
export const isExpoGo = isRunningInExpoGo();

const missed = new Set<string>();

/** Says so on the phone and in the terminal when somebody tries something that cannot work there. */
export function notInExpoGo(what: string) {
  if (!missed.has(what)) console.warn(`Expo Go has no ${what}.`);
  missed.add(what);
}

import { isRunningInExpoGo } from 'expo';

/** The free app that opens a build under development on any phone. Not all that this app needs is in it. */
export const isExpoGo = isRunningInExpoGo();

/** One line on the phone and in the terminal, for whoever tries what cannot work there. */
export const notInExpoGo = (what: string) => console.warn(`Expo Go has no ${what}.`);

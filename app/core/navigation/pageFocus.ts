import type { NavigationState } from '@react-navigation/native';

/** Phones lead a screen reader to a new page, and back, by themselves. */
export const followPages = (_state: NavigationState | undefined) => undefined;
export const followStep = (_step: string) => undefined;

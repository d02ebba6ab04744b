import type { QueueEntry } from './network';
import type { AnyRecipe, QueuedAction, QueuedCreator } from './queuedRequest';

/** The creators of requests by name, from which their entries are made into requests again. */
export type Creators = Record<string, (() => QueuedCreator) | undefined>;

let creators: Creators = {};

export function provideRequests(known: Creators) {
  creators = known;
}

export const isKnown = ({ function: name }: Pick<QueueEntry, 'function'>): boolean => creators[name] !== undefined;

/** Makes a request of its entry. Fails for one that this version does not know. */
export function requestOf({ function: name, change }: Pick<QueueEntry, 'function' | 'change'>): QueuedAction {
  const creator = creators[name]?.();
  if (!creator) throw new Error(`There is no request ${name}`);
  return creator(change);
}

export const recipeOf = (entry: Pick<QueueEntry, 'function' | 'change'>): AnyRecipe => requestOf(entry).recipe;

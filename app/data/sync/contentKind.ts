import type { Language } from '../../config/strings';
import type { AppAction, AppThunk, RootState } from '../../core/store/types';
import type { Reader } from '../answers/readers';
import type { ShownBy } from '../requestRank';
import type { Extent } from './delta';

/** What a request says that the app holds already. Without it the server sends everything. */
export interface Held {
  syncCount?: number;
  mdate?: string | number;
}

export interface Body {
  data: unknown[];
}

/** "forceSync": asked for by the user. */
export type SyncParent = 'forceSync';

/** A list of the server that the app holds a copy of. */
export interface ContentKind<B extends Body = Body> {
  path: string;
  shownBy: ShownBy;
  reads: Reader<B>;
  held(state: RootState, lang: Language): Held | Promise<Held>;
  everything: Held;
  /** How many records the server has. */
  count(body: B): number;
  /** How many records an answer has, if that is not the length of its list. */
  size?(body: B): number;
  /** The answer says which records were withdrawn. */
  listsWithdrawn?: true;
  /**
   * Stores an answer, with the help of `mergeAnswer` and `nextCount`. Resolves to false when it could not be stored.
   */
  store(body: B, extent: Extent, lang: Language): AppThunk<unknown>;
  /**
   * Makes the next sync ask for everything, after a change of language. "not needed": the records hold both languages,
   * or `held` takes care of it.
   */
  forget: (() => AppAction | AppThunk<unknown>) | 'not needed';
  /** Runs after an answer has been stored; nobody waits for it. */
  afterwards?(body: B, parent?: SyncParent): unknown;
  /** The action to dispatch when there is no usable answer. */
  failed?(error: unknown): AppAction;
  /** A sync counts as done without this kind, and a full sync leaves it out. */
  optional?: true;
  /** Set when the app has been updated, until everything has been loaded again. */
  reloadFlag?: { isSet(state: RootState): boolean; clear(): AppAction };
  /**
   * True when the app has nothing to show of this kind. It is then loaded again, however long ago the last sync was.
   */
  isBroken?(state: RootState): boolean;
  /** True when the stored list is so old that all content has to be loaded again. */
  isOutdated?(state: RootState): boolean;
}

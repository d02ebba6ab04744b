import type { Language } from '../../config/strings';
import type { AppAction, AppThunk, RootState } from '../../core/store/types';
import type { Reader } from '../answers/readers';
import type { ShownBy } from '../requestRank';
import type { Extent } from './delta';

/** What a request names as held; without it the server sends everything. */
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
  /** How many records an answer holds, where that is not the length of its list. */
  size?(body: B): number;
  /** The answer names what was withdrawn. */
  listsWithdrawn?: true;
  /** Stores an answer: `mergeAnswer` and `nextCount` say how. Comes to false when it could not be stored. */
  store(body: B, extent: Extent, lang: Language): AppThunk<unknown>;
  /**
   * Forgets what `held` names, so that the next sync asks for everything in another language. "not needed": records hold
   * both languages, or `held` sees to it.
   */
  forget: (() => AppAction | AppThunk<unknown>) | 'not needed';
  /** What follows when an answer has been stored; nobody waits for it. */
  afterwards?(body: B, parent?: SyncParent): unknown;
  /** The action for a failure, or an answer that cannot be used. */
  failed?(error: unknown): AppAction;
  /** A sync succeeds with an answer that cannot be used, and a full one leaves the kind out. */
  optional?: true;
  /** Set by an update of the app, until everything has been loaded anew. */
  reloadFlag?: { isSet(state: RootState): boolean; clear(): AppAction };
  /** Nothing can be shown of what is held, whenever the last sync was. */
  isBroken?(state: RootState): boolean;
  /** What is held is so old that all content is loaded anew. */
  isOutdated?(state: RootState): boolean;
}

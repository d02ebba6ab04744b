import type { Language } from '../../config/strings';
import type { AppThunk } from '../../core/store/types';
import type { Reader } from '../answers/readers';
import type { ContentKind } from './contentKind';

/** Numbers that change too often to belong to the content, such as views and likes. */
export interface Counters<C extends { id: number } = { id: number }> {
  path: string;
  reads: Reader<C>;
  store(counts: C[]): AppThunk<unknown>;
}

/** Fetches something of the signed-in user. */
export type Refresh = (language: Language) => AppThunk<Promise<unknown>>;

/** What the sync works through. */
export interface SyncLists {
  kinds: ContentKind[];
  counters: Counters[];
  /** The account and its children: at a start, after a sign-in and every 30 seconds. */
  family: Refresh[];
  /** What else belongs to the user: every 30 seconds. */
  user: Refresh[];
}

/** Set by the shell. It is a function, so that the code of all features is not loaded at the start. */
export let syncLists: () => SyncLists = () => ({ kinds: [], counters: [], family: [], user: [] });

export const provideSyncLists = (lists: () => SyncLists) => {
  syncLists = lists;
};

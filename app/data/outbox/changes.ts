import { sessionOf } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import type { QueueEntry } from './network';

// A refresh whose answer left the server before a change of the user's would take it back on screen. So whoever stores
// an answer asks here what the user has changed since it was asked for.

/** What screens send themselves, without the queue: the children as such, and likes. */
type SentByScreen = 'kids' | 'tips' | 'feedvideos';

interface Change {
  /** Of the record, as the queue knows it, or what a screen has sent. */
  key: string;
  user: number;
}

/** More than can end while an answer is on its way. */
const KEPT = 500;

/** Counted, since a device's clock may jump. */
let moment = 0;
let running: Change[] = [];
let ended: (Change & { at: number })[] = [];

/** The present moment, to be noted before a list is asked for. */
export function now(): number {
  moment += 1;
  return moment;
}

export function changeEnded({ key, user }: Change) {
  ended = [...ended.slice(-KEPT), { key, user, at: now() }];
}

let lastFailure = 0;

/** A try to send a change has ended without a word from the server: it may have arrived or not. */
export function tryFailed() {
  lastFailure = now();
}

/** Whether an answer asked for at this moment tells of every change sent so far if it has arrived. */
export const knowsAllTries = (asked: number): boolean => asked > lastFailure;

const ofUser = <C extends Change>(changes: C[], state: RootState): C[] => {
  const user = sessionOf(state)?.userId;
  return changes.filter((change) => change.user === user);
};

const endedSince = (asked: number) => ended.filter(({ at }) => at > asked);

/** The keys of what the user has changed and an answer may lack which was asked for at this moment. */
export function changedSince(asked: number, state: RootState): Set<string> {
  const changes: Change[] = [...state.network.actionQueue, ...running, ...endedSince(asked)];
  return new Set(ofUser(changes, state).map(({ key }) => key));
}

/** The requests that are all that an answer may lack of their records which was asked for at this moment. */
export function waitingSince(asked: number, state: RootState): QueueEntry[] {
  const unsure = new Set(endedSince(asked).map(({ key }) => key));
  return ofUser(state.network.actionQueue, state).filter(({ key }) => !unsure.has(key));
}

export const hasChanged = (name: SentByScreen, asked: number, state: RootState): boolean =>
  changedSince(asked, state).has(name);

/** Sends a change whose screen waits for the answer and that is not kept for later. */
export const sendChange =
  <T>(name: SentByScreen, request: () => Promise<T>): AppThunk<Promise<T>> =>
  async (_, getState) => {
    const change = { key: name, user: sessionOf(getState())?.userId ?? 0 };
    running = [...running, change];
    try {
      return await request();
    } finally {
      running = running.filter((other) => other !== change);
      changeEnded(change);
    }
  };

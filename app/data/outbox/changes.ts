import { sessionOf } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import { markMoment } from './moments';

// Some changes are sent by their screen, which waits for the answer: the children as such, and likes. A refresh that left
// the server before such a change would take it back on screen, so whoever stores its answer asks here first.

type SentByScreen = 'kids' | 'tips' | 'feedvideos';

interface Change {
  name: SentByScreen;
  user: number | undefined;
}

let running: Change[] = [];
const ended = new Map<SentByScreen, Change & { at: number }>();

/** Whether the user has changed such a thing since an answer was asked for. */
export function hasChanged(name: SentByScreen, asked: number, state: RootState): boolean {
  const user = sessionOf(state)?.userId;
  const last = ended.get(name);
  const isRunning = running.some((change) => change.name === name && change.user === user);
  return isRunning || (last?.user === user && last !== undefined && last.at > asked);
}

/** Sends a change whose screen waits for the answer and that is not kept for later. */
export const sendChange =
  <T>(name: SentByScreen, request: () => Promise<T>): AppThunk<Promise<T>> =>
  async (_, getState) => {
    const change = { name, user: sessionOf(getState())?.userId };
    running = [...running, change];
    try {
      return await request();
    } finally {
      running = running.filter((other) => other !== change);
      ended.set(name, { ...change, at: markMoment() });
    }
  };

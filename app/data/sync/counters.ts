import { sessionOf } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Http } from '../http';
import { syncLists } from './lists';
import { countersCompleted, countersFailed, isDue } from './syncState';

const bringCounters =
  (token: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { counters } = syncLists();
    const answers = await Promise.all(
      counters.map(async ({ path }) => {
        const reply = await Http.get<{ data: { id: number }[] }>(path, {}, { token });
        return reply.ok && reply.status === 200 ? reply.data.data : undefined;
      }),
    );
    if (sessionOf(getState())?.token !== token) return;
    for (const [at, counts] of answers.entries()) if (counts) await dispatch(counters[at]!.store(counts));
    dispatch(answers.every(Boolean) ? countersCompleted() : countersFailed());
  };

/** Until its counts are stored. A second round beside it would end at another time, and so reload the home feed. */
let running: { token: string; round: Promise<void> } | undefined;

/** Refreshes the counts of views, likes and shares, every twelve hours or when the user asks for it. */
export const _12HoursSync =
  (mode?: 'forceSync'): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const token = sessionOf(getState())?.token;
    if (!token || (mode !== 'forceSync' && !isDue(getState().sync._12HoursSyncLastSynctime))) return;
    if (running?.token === token) return running.round;
    const own = { token, round: dispatch(bringCounters(token)) };
    running = own;
    try {
      await own.round;
    } finally {
      if (running === own) running = undefined;
    }
  };

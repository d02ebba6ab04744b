import { oncePerKey } from '../../core/helpers/oncePerKey';
import { sessionOf } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { inData, wholeList } from '../answers/readers';
import { Http } from '../http';
import { syncLists } from './lists';
import { countersCompleted, countersFailed, isDue } from './syncState';

const bringCounters =
  (token: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { counters } = syncLists();
    const answers = await Promise.all(
      counters.map(async ({ path, reads }) => {
        const reply = await Http.get(path, {}, { token, reads: inData(wholeList(reads)) });
        return reply.ok && reply.status === 200 ? reply.data : undefined;
      }),
    );
    if (sessionOf(getState())?.token !== token) return;
    for (const [at, counts] of answers.entries()) if (counts) await dispatch(counters[at]!.store(counts));
    dispatch(answers.every(Boolean) ? countersCompleted() : countersFailed());
  };

/** Only one at a time: a second one would end a little later and reload the home feed. */
const round = oncePerKey<void>();

/** Refreshes the counts of views, likes and shares, every twelve hours or when the user asks for it. */
export const _12HoursSync =
  (mode?: 'forceSync'): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const token = sessionOf(getState())?.token;
    if (!token || (mode !== 'forceSync' && !isDue(getState().sync._12HoursSyncLastSynctime))) return;
    await round(token, () => dispatch(bringCounters(token)));
  };

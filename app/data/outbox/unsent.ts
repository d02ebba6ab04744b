import { sessionOf } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import { pause } from '../../platform/inTime';
import { recipeOf } from './requests';

const STEP = 100;

/** Whether something a user has entered has not reached the server yet. */
export const hasUnsent = ({ network }: RootState, userId: number): boolean =>
  network.actionQueue.some((entry) => entry.user === userId && recipeOf(entry).lost !== null);

/** Gives what the signed-in user has entered some time to reach the server. */
export const whenSent =
  (ms: number): AppThunk<Promise<void>> =>
  async (_, getState) => {
    const mayArrive = () => {
      const user = sessionOf(getState())?.userId;
      return user !== undefined && getState().network.isConnected && hasUnsent(getState(), user);
    };
    for (let waited = 0; waited < ms && mayArrive(); waited += STEP) {
      await pause(STEP);
    }
  };

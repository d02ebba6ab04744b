import { CLASSES_POSITIONS_SUCCESS } from '../../core/actionTypes';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import type { ClassPositionRecord } from '../../data/database/records';
import { Http } from '../../data/http';

interface PositionsReply {
  data: ClassPositionRecord[];
  lastModifiedDate?: string | null;
}

/** Fetches how far lessons were watched, on whatever device. */
export const classesPositions = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { token } = signedIn(getState());
  // a table made anew needs all of them
  const mdate = (await Database.hasClassPositions()) ? getState().learn.classPositionsMdate : '';
  const reply = await Http.get<PositionsReply>('classes/positions', { mdate }, { token });
  if (!reply.ok || reply.status !== 200 || signedIn(getState()).token !== token) return;
  if (reply.data.data?.length > 0) await Database.insertClassesPositions(reply.data.data);
  dispatch({ type: CLASSES_POSITIONS_SUCCESS, classPositionsMdate: reply.data.lastModifiedDate ?? '' });
};

/** Reports where a lesson was left, "HH:MM:SS". */
export const sessionStatusUpdate =
  (body: { session_id: number; position: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const reply = await Http.post('classes/sessionstatus', body, { token: signedIn(getState()).token });
    if (reply.ok && (reply.status === 200 || reply.status === 201)) await dispatch(classesPositions());
  };

/** Reports that a lesson is being watched. */
export const sessionStream =
  (body: { classes_schedule_id: number }): AppThunk<Promise<void>> =>
  async (_, getState) => {
    await Http.post('classes/schedulestream', body, { token: signedIn(getState()).token });
  };

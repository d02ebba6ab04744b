import { CLASSES_POSITIONS_SUCCESS } from '../../core/actionTypes';
import { onServerClock } from '../../core/helpers/dates';
import { sessionOf, signedIn } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import { list, record, text } from '../../data/answers/readers';
import { Database } from '../../data/database';
import { classPositionRecord } from '../../data/database/records';
import { Http, type Reply } from '../../data/http';
import { queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import type { Lesson } from '../classCatalogue/records';

const positionsReply = record({ data: list(classPositionRecord), lastModifiedDate: text });

/** Fetches how far lessons were watched, on whatever device. */
export const classesPositions = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { token } = signedIn(getState());
  // a new table needs all of them
  const mdate = (await Database.hasClassPositions()) ? getState().learn.classPositionsMdate : '';
  const reply = await Http.get('classes/positions', { mdate }, { token, reads: positionsReply });
  if (!reply.ok || reply.status !== 200) return;
  const { data, lastModifiedDate: classPositionsMdate } = reply.data;
  if (data.length > 0 && (await Database.insertClassesPositions(data)) === 'FAILED') return; // asked for again
  dispatch({ type: CLASSES_POSITIONS_SUCCESS, classPositionsMdate });
};

interface ReportedPosition {
  session_id: number;
  /** "HH:MM:SS" */
  position: string;
}

interface PositionReport extends ReportedPosition {
  /** When the lesson was left, in milliseconds since 1970. */
  at?: number;
}

/** After so long another device may have gone on with the lesson. */
const LATE = 60_000;

/** Whether the user has watched on elsewhere since a report was made. */
const isOutdated =
  ({ session_id, at = Date.now() }: PositionReport): AppThunk<Promise<Reply<boolean>>> =>
  async (_, getState) => {
    if (Date.now() - at < LATE) return { ok: true, status: 200, data: false };
    const { token } = signedIn(getState());
    const options = { token, reads: positionsReply };
    const reply = await Http.get('classes/positions', { mdate: onServerClock(at) }, options);
    if (!reply.ok) return reply;
    return { ...reply, data: reply.data.data.some((newer) => newer.classes_session_id === session_id) };
  };

export const positionReport = queuedRequest({
  name: 'sessionStatusUpdate',
  key: ({ session_id }: PositionReport) => keyOf.lesson(session_id),
  each: false,
  source: null, // `reportedPositions` are laid over the lessons
  send: (report) => async (dispatch, getState) => {
    const { session_id, position } = report;
    const outdated = await dispatch(isOutdated(report));
    if (!outdated.ok || outdated.data) return outdated;
    return Http.post('classes/sessionstatus', { session_id, position }, { token: signedIn(getState()).token });
  },
  settle: (reply) => async (dispatch) => {
    if (reply.ok && (reply.status === 200 || reply.status === 201)) await dispatch(classesPositions());
  },
  lost: null,
});

/** Reports where a lesson was left. */
export const sessionStatusUpdate = (left: ReportedPosition) => positionReport({ ...left, at: Date.now() });

/** The positions that the server does not know yet, by the id of the lesson. */
export const reportedPositions = (state: RootState): Record<number, string> =>
  Object.fromEntries(
    state.network.actionQueue
      .filter(({ function: name, user }) => name === 'sessionStatusUpdate' && user === sessionOf(state)?.userId)
      .map(({ change }) => change as ReportedPosition)
      .map(({ session_id, position }) => [session_id, position]),
  );

export const withReports = (lessons: Lesson[], reports: Record<number, string>): Lesson[] =>
  lessons.map((lesson) => (reports[lesson.id] ? { ...lesson, position: reports[lesson.id] } : lesson));

/** Reports that a lesson is being watched. */
export const sessionStream =
  (body: { classes_schedule_id: number }): AppThunk<Promise<void>> =>
  async (_, getState) => {
    await Http.post('classes/schedulestream', body, { token: signedIn(getState()).token, arrived: null });
  };

import { TODAY_DATE_FORMAT } from '../../config/constants';
import * as types from '../../core/actionTypes';
import { formatDate } from '../../core/helpers/dates';
import { reuse } from '../../core/helpers/references';
import { sessionOf, signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { byName, inData, list, wholeList } from '../../data/answers/readers';
import { type FailureSummary, failureSummary } from '../../data/failure';
import { Http, type Reply } from '../../data/http';
import { queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { getTodaysProgram } from '../program/getTodaysProgram';
import { _wl_calculateAge, getKidMonths, isDueLater } from './ages';
import { programInstants } from './kidsAnswer';
import { readProgram, withDay, withServerPrograms, writeProgram } from './programDays';
import { type DayProgram, dayProgram, type KidRecord, type ProgramDay } from './records';

const failureOf = (reply: Reply): FailureSummary =>
  reply.ok ? { name: 'server', message: '', status: reply.status } : failureSummary(reply);

export const kidsProgramsFailed = (kidsProgramsError: FailureSummary) =>
  ({ type: types.KIDS_PROGRAMS_FAILED, kidsProgramsError }) as const;

interface KidsProgram {
  kidId: number;
  program: DayProgram;
}

/** Saves a child's program of one day. The server keeps the first one that it gets, and tells it as any other. */
export const postTodayProgram = queuedRequest({
  name: 'postTodayProgram',
  key: ({ program }: KidsProgram) => keyOf.program(program.tdate),
  each: true,
  kid: ({ kidId }) => kidId,
  source: null,
  send:
    ({ kidId, program }) =>
    (_, getState) =>
      Http.put(`kids/${kidId}/todayProgram`, program, { token: signedIn(getState()).token }),
  settle: (reply) => (dispatch) => {
    const saved = reply.ok && reply.status === 200;
    dispatch({ type: saved ? types.POST_TODAY_PROGRAM_SUCCESS : types.POST_TODAY_PROGRAM_FAILED });
  },
  lost: null,
});

/** Stores a generated day. */
export const updateWlToday =
  (kidId: number, tdate: string, day: ProgramDay): AppThunk =>
  (dispatch, getState) => {
    const { _wl_today, kidsPrograms } = getState().kids;
    const known = kidsPrograms[kidId] ?? [];
    const programs = known.some((program) => program.tdate === tdate) ? known : [...known, writeProgram(tdate, day)];
    dispatch({
      type: types.UPDATE_WL_TODAY,
      _wl_today: withDay(_wl_today, kidId, tdate, day),
      kidsPrograms: { ...kidsPrograms, [kidId]: programs },
    });
  };

/** Lays the saved programs of all children over their stored days. */
export const kidsProgramsSuccess =
  (programs: Record<number, DayProgram[]>): AppThunk =>
  (dispatch, getState) => {
    const { kids, _wl_today, _wl_history, kidsPrograms } = getState().kids;
    dispatch({
      type: types.KIDS_PROGRAMS_SUCCESS,
      _wl_today: kids.reduce((days, { id }) => withServerPrograms(days, id, programs[id], _wl_history[id]), _wl_today),
      kidsPrograms: reuse(kidsPrograms, programs),
    });
  };

export const getKidsPrograms = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userId, token } = signedIn(getState());
  const reply = await Http.get(`users/${userId}/kidsPrograms`, {}, { token, reads: inData(byName(list(dayProgram))) });
  if (sessionOf(getState())?.userId !== userId) return; // signed out meanwhile
  if (reply.ok && reply.status === 200) dispatch(kidsProgramsSuccess(reply.data));
  else dispatch(kidsProgramsFailed(failureOf(reply)));
};

interface AgedKid {
  kidId: number;
  /** The first month of the child's age window. */
  startMonth: number;
  /** Whole months. */
  age: number;
}

/** Generates and saves a day. False: the catalogue or the account is not there yet. */
const generateDay =
  (kid: AgedKid, tdate: string): AppThunk<boolean> =>
  (dispatch) => {
    const activities = dispatch(getTodaysProgram({ ...kid, tdate }));
    if (!activities) return false;
    const day = activities.map(({ id }) => id);
    // An empty day stays open: the next round fills it.
    if (day.length > 0) {
      dispatch(updateWlToday(kid.kidId, tdate, day));
      dispatch(postTodayProgram({ kidId: kid.kidId, program: writeProgram(tdate, day) }));
    }
    return true;
  };

/** Generates the program of some days, then takes over what the server holds for the child. */
export const getProgramHistory =
  (kid: AgedKid, days: string[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!days.map((tdate) => dispatch(generateDay(kid, tdate))).some(Boolean)) return;
    const { userId, token } = signedIn(getState());
    const reply = await Http.get(
      `kids/${kid.kidId}/programHistory`,
      {},
      { token, reads: inData(wholeList(dayProgram)) },
    );
    if (sessionOf(getState())?.userId !== userId) return;
    if (!reply.ok || reply.status !== 200) {
      dispatch({ type: types.GET_PROGRAM_HISTORY_FAILED, error: failureOf(reply) });
      return;
    }
    const { _wl_today, _wl_history } = getState().kids;
    const merged = withServerPrograms(_wl_today, kid.kidId, reply.data, _wl_history[kid.kidId]);
    if (merged === _wl_today) return;
    dispatch({
      type: types.GET_PROGRAM_HISTORY_SUCCESS,
      _wl_today: merged,
      updatedProgramHistoryCount: String(Date.now()),
    });
  };

/**
 * Fills the child's empty program days: from what the server knows of the child, else by generating them. A child still
 * far from its due date has none.
 */
export const generateTodayProgram =
  (kid: KidRecord): AppThunk =>
  (dispatch, getState) => {
    const window = getKidMonths(kid);
    if (!window || !kid.dob || isDueLater(kid)) return;
    const aged = { kidId: kid.id, startMonth: window.startMonth, age: _wl_calculateAge(kid.dob, kid.id, kid) };
    const empty: string[] = [];
    for (const instant of programInstants()) {
      const tdate = formatDate(instant, TODAY_DATE_FORMAT);
      const { _wl_today } = getState().kids;
      if (tdate < kid.dob || _wl_today.past?.[kid.id]?.[tdate]?.length) continue;
      const known = readProgram(kid.recentSixDaysProgram?.find((program) => program.tdate === tdate)?.today);
      if (known.length > 0) {
        dispatch({ type: types.UPDATE_WL_TODAY_BY_INVITE, _wl_today: withDay(_wl_today, kid.id, tdate, known) });
      } else {
        empty.push(tdate);
      }
    }
    dispatch(getProgramHistory(aged, empty));
  };

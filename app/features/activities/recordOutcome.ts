import { TYPE_ACTIVITY_COMPLETED } from '../../config/constants';
import { report } from '../../core/analytics/report';
import { dayjs, today } from '../../core/helpers/dates';
import type { AppThunk } from '../../core/store/types';
import { addKidHistoryType, updateHistory, updateKidHistoryType } from '../children/historyActions';
import { updateTdate } from '../children/kidsActions';
import type { HistoryKind, Mark } from '../children/marks';
import { dayOfMarks, selectedKid } from '../children/selectors';
import { _wl_lastActivitySaveId } from '../program/exercisesActions';
import { isDoneOn } from '../program/progress';
import { reportVisit } from './visits';

/** The program shows the marks of so many days. */
const PROGRAM_DAYS = 5;

/** Marks an activity for a day, on screen at once and on the server as soon as there is a connection. */
export const saveMark =
  (kidId: number, activityId: number, kind: HistoryKind, mark: Mark, day: string): AppThunk =>
  (dispatch, getState) => {
    if (getState().kids._wl_history[kidId]?.[activityId]) {
      dispatch(updateKidHistoryType({ kidId, mark: { d: day, content_id: activityId, type: kind, status: mark } }));
    } else {
      const unset = { completed: '0', favorites: '0', archived: '0', advanced: '0' };
      const entry = { content_id: activityId, dates: day, ...unset, [kind]: String(mark) };
      dispatch(addKidHistoryType({ kidId, entry }));
    }
    dispatch(updateHistory(kidId, activityId, kind, mark, day));
  };

const FEEDBACK_EVENTS: Partial<Record<HistoryKind, string>> = {
  completed: 'wl_activity_feedback_complete',
  archived: 'wl_activity_feedback_easy',
  advanced: 'wl_activity_feedback_hard',
};

/** Tells analytics how an activity went. */
export const reportFeedback =
  (kind: HistoryKind, mark: Mark): AppThunk =>
  (dispatch) => {
    const event = FEEDBACK_EVENTS[kind];
    if (event && mark === 1) dispatch(report(event));
  };

/**
 * Records how the open activity went for the selected child, on the day that the user is looking at. Without a child
 * nothing is recorded.
 *
 * @param forKid the screen of the activity has buttons for the selected child
 * @param day the day that the question was about, if it was left open over midnight
 */
export const recordOutcome =
  (kind: HistoryKind, mark: Mark, forKid: boolean, day?: string): AppThunk =>
  (dispatch, getState) => {
    const { kids, exercises } = getState();
    const kid = selectedKid(getState());
    const activityId = exercises.activity.id;
    if (!kid || activityId === undefined) return;

    const entry = kids._wl_history[kid.id]?.[activityId];
    const isOpenAgain = entry && !isDoneOn(entry, today()) && entry.a !== 1 && entry.h !== 1;
    if (mark === -1 && isOpenAgain) dispatch(_wl_lastActivitySaveId({ id: activityId, kid_id: kid.id }));
    if (kind === 'completed' && mark === 1) {
      dispatch(reportVisit(activityId, TYPE_ACTIVITY_COMPLETED, forKid)).catch(() => undefined);
    }
    // the history opens an activity on the day on which it was done last: a verdict or a bookmark is of now
    const played = day ?? dayOfMarks(getState());
    const isLongAgo = dayjs().diff(dayjs(played), 'day') >= PROGRAM_DAYS;
    const beginsNow = kind === 'favorites' || (kind !== 'completed' && mark === 1);
    dispatch(saveMark(kid.id, activityId, kind, mark, isLongAgo && beginsNow ? today() : played));
    dispatch(updateTdate(played)); // what is said next is about the same day
  };

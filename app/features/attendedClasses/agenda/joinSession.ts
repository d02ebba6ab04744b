import { DATE_FORMAT } from '../../../config/constants';
import { commonProperties, sendToAll } from '../../../core/analytics/events';
import { dayjs } from '../../../core/helpers/dates';
import { totalSeconds } from '../../../core/helpers/durations';
import type { AppThunk } from '../../../core/store/types';
import { openLink } from '../../../platform/openLink';
import { updateClassReviews } from '../../classCatalogue/learnActions';
import { currentRow } from '../../classCatalogue/openClass';
import type { AgendaSession } from './sessionStates';

/** When a lesson begins and ends. */
export function timesOf({ utc_date_time, session }: Pick<AgendaSession, 'utc_date_time' | 'session'>) {
  const start = dayjs.utc(utc_date_time).local();
  return { start, end: start.add(totalSeconds(session?.duration || '00:00:00'), 'second') };
}

/** Who joins the last lesson of a class is asked afterwards how it was, once for each class. */
const askForReviewAfter =
  (session: AgendaSession): AppThunk =>
  (dispatch, getState) => {
    const { classReviews, myClassesObj } = getState().learn;
    const enrolment = myClassesObj.active?.find((held) => held.class_id === session.id && held.reviewFlag !== 1);
    if (!enrolment || classReviews.some(({ class_id }) => class_id === session.id)) return;
    const endTime = session.utc_date_time ? timesOf(session).end.format(DATE_FORMAT) : undefined;
    dispatch(
      updateClassReviews([...classReviews, { class_id: session.id, endTime, reviewFlag: enrolment.reviewFlag }]),
    );
  };

/** Opens the meeting of a live lesson, outside the app. */
export const joinSession =
  (session: AgendaSession, sessions: AgendaSession[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    sendToAll('wl_classes_join', commonProperties(getState()));
    if (currentRow(sessions) === sessions.at(-1)) dispatch(askForReviewAfter(session));
    await openLink(session.zoom_call_join_url ?? undefined);
  };

import { DATE_FORMAT } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { plainText } from '../../../core/helpers/texts';
import { signedIn } from '../../../core/store/session';
import type { AppThunk } from '../../../core/store/types';
import { Database } from '../../../data/database';
import { addToCalendar } from '../../../platform/calendar';
import { openLink } from '../../../platform/openLink';
import { showToast } from '../../../platform/toast';
import { updateClassReviews } from '../../classCatalogue/learnActions';
import { currentRow, lessonTimes } from '../../classCatalogue/lessonDates';
import { fetchClassMissingIds } from '../../classCatalogue/missingRecords';
import type { AgendaSession } from './sessionStates';

/** After the last lesson of a class the parent is asked how it was, once for each class. */
const askForReviewAfter =
  (session: AgendaSession): AppThunk =>
  (dispatch, getState) => {
    const { classReviews, myClassesObj } = getState().learn;
    const enrolment = myClassesObj.active?.find((held) => held.class_id === session.id && held.reviewFlag !== 1);
    if (!enrolment || classReviews.some(({ class_id }) => class_id === session.id)) return;
    const endTime = session.utc_date_time ? lessonTimes(session).end.format(DATE_FORMAT) : undefined;
    dispatch(
      updateClassReviews([...classReviews, { class_id: session.id, endTime, reviewFlag: enrolment.reviewFlag }]),
    );
  };

/**
 * The address of a lesson, read from the server now: it may have changed while the page was open, and only those who
 * have enrolled get it.
 */
const meetingOf =
  ({ id, schedule_id, zoom_call_join_url: shown }: AgendaSession): AppThunk<Promise<string | undefined>> =>
  async (_, getState) => {
    const stored = async () => {
      const dates = await Database.getClassSchedulesInfo(id, true);
      return dates.find((date) => date.id === schedule_id)?.zoom_call_join_url || undefined;
    };
    const known = (await stored()) ?? (shown || undefined);
    if (known) return known;
    await fetchClassMissingIds([id], [], signedIn(getState()).token);
    return stored();
  };

/** Opens the meeting of a live lesson, outside the app. */
export const joinSession =
  (session: AgendaSession, sessions: AgendaSession[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(report('wl_classes_join'));
    if (currentRow(sessions) === sessions.at(-1)) dispatch(askForReviewAfter(session));
    await openLink(await dispatch(meetingOf(session)));
  };

export async function addSessionToCalendar(session: AgendaSession, classTitle: string) {
  const { start, end } = lessonTimes(session);
  const event = { title: session.session?.title || plainText(classTitle), start: start.toDate(), end: end.toDate() };
  const isAllowed = await addToCalendar(event).catch(() => true); // the dialog's own failures are not the parent's
  if (!isAllowed) showToast(strings('calendar_not_allowed'));
}

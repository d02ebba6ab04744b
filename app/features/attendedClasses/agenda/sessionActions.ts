import { DATE_FORMAT } from '../../../config/constants';
import { report } from '../../../core/analytics/report';
import { plainText } from '../../../core/helpers/texts';
import type { AppThunk } from '../../../core/store/types';
import { addToCalendar } from '../../../platform/calendar';
import { openLink } from '../../../platform/openLink';
import { showToast } from '../../../platform/toast';
import { updateClassReviews } from '../../classCatalogue/learnActions';
import { currentRow, lessonTimes } from '../../classCatalogue/lessonDates';
import type { AgendaSession } from './sessionStates';

/** Who joins the last lesson of a class is asked afterwards how it was, once for each class. */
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

/** Opens the meeting of a live lesson, outside the app. */
export const joinSession =
  (session: AgendaSession, sessions: AgendaSession[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(report('wl_classes_join'));
    if (currentRow(sessions) === sessions.at(-1)) dispatch(askForReviewAfter(session));
    await openLink(session.zoom_call_join_url ?? undefined);
  };

export async function addSessionToCalendar(session: AgendaSession, classTitle: string) {
  const { start, end } = lessonTimes(session);
  const event = { title: session.session?.title || plainText(classTitle), start: start.toDate(), end: end.toDate() };
  const isAllowed = await addToCalendar(event).catch(() => true); // the dialog's own failures are not the parent's
  if (!isAllowed) showToast('Calendar permissions not granted.');
}

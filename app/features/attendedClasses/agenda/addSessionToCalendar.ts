import { plainText } from '../../../core/helpers/texts';
import { addToCalendar } from '../../../platform/calendar';
import { showToast } from '../../../platform/toast';
import { timesOf } from './joinSession';
import type { AgendaSession } from './sessionStates';

export async function addSessionToCalendar(session: AgendaSession, classTitle: string) {
  const { start, end } = timesOf(session);
  const event = { title: session.session?.title || plainText(classTitle), start: start.toDate(), end: end.toDate() };
  const isAllowed = await addToCalendar(event).catch(() => true); // the dialog's own failures are not the parent's
  if (!isAllowed) showToast('Calendar permissions not granted.');
}

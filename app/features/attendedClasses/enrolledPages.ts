import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Http } from '../../data/http';
import type { Page } from '../../widgets/lists/pager';
import { wholePage } from '../classCatalogue/missingRecords';
import { onDemandRows, refreshEnrolled } from './enrolledClasses';
import { noteReviews, oncePerClass } from './enrolments';
import type { EnrolmentRecord, ScheduleSessionRow } from './records';

interface PageRequest {
  /** All on-demand classes of the user, or those begun. */
  list: 'ondemand' | 'watching';
  offset: number;
  pagecount: number;
}

/** A page of the user's on-demand classes, from the stored content; nothing when the server does not answer. */
export const fetchEnrolledPage =
  ({ list, ...page }: PageRequest): AppThunk<Promise<Page<ScheduleSessionRow> | undefined>> =>
  async (dispatch, getState) => {
    const { token } = signedIn(getState());
    const query = { lang: getState().language.language, ...page };
    const reply = await Http.get<{ data?: EnrolmentRecord[] }>(`classes/myclasses/${list}`, query, { token });
    const entries = reply.ok && reply.status === 200 && reply.data.data;
    if (!Array.isArray(entries)) return undefined;
    dispatch(noteReviews(entries));
    const held = oncePerClass(entries);
    const rows = await wholePage(held.length, async () => {
      await refreshEnrolled(entries, token);
      return onDemandRows(held);
    });
    return rows && { rows, received: entries.length };
  };

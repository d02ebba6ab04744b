import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { inData, wholeList } from '../../data/answers/readers';
import { Http } from '../../data/http';
import type { Page } from '../../widgets/lists/pager';
import { wholePage } from '../classCatalogue/missingRecords';
import { onDemandRows, refreshEnrolled } from './enrolledClasses';
import { noteReviews, oncePerClass } from './enrolments';
import { enrolmentRecord, type ScheduleSessionRow } from './records';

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
    const options = { token, reads: inData(wholeList(enrolmentRecord)) };
    const reply = await Http.get(`classes/myclasses/${list}`, query, options);
    if (!reply.ok || reply.status !== 200) return undefined;
    const entries = reply.data;
    dispatch(noteReviews(entries));
    const held = oncePerClass(entries);
    const rows = await wholePage(held.length, async () => {
      await refreshEnrolled(entries, token);
      return onDemandRows(held);
    });
    return rows && { rows, received: entries.length };
  };

import { signedIn } from '../../../core/store/session';
import type { AppThunk } from '../../../core/store/types';
import { each, maybe, number, record, text, wholeList } from '../../../data/answers/readers';
import { Database } from '../../../data/database';
import type { StoredTeacher } from '../../../data/database/teachers';
import { Http } from '../../../data/http';
import type { Page } from '../../../widgets/lists/pager';
import { refreshTeachers, wholePage } from '../../classCatalogue/missingRecords';

export const INSTRUCTORS_A_PAGE = 10;

const instructors = record({
  data: wholeList(record({ ...each(number, 'id', 'completed_classes_count'), mdate: text })),
  /** Of all pages. */
  count: maybe(number),
});

/**
 * A page of the instructors.
 *
 * @param rewarding only those who give the session that attended classes earn
 */
export const fetchInstructors =
  (offset: number, rewarding = false): AppThunk<Promise<Page<StoredTeacher> | undefined>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const query = { offset, pagecount: INSTRUCTORS_A_PAGE, rewardparticipant: rewarding ? 1 : undefined };
    const reply = await Http.get('classes/browse/teachers', query, { token, reads: instructors });
    if (!reply.ok || reply.status !== 200) return undefined;
    const { data: entries, count } = reply.data;

    const rows = await wholePage(entries.length, async () => {
      const ids = entries.map(({ id }) => id);
      await refreshTeachers(ids, entries, token);
      const stored = await Database.getTeachersInfoByIds(ids, 'meet_instructors');
      return entries.flatMap(({ id, completed_classes_count }) => {
        const teacher = stored.find((row) => row.id === id);
        return teacher ? { ...teacher, completed_classes_count } : [];
      });
    });
    if (!rows) return undefined;
    return { rows, received: entries.length, more: count === undefined ? undefined : offset + entries.length < count };
  };

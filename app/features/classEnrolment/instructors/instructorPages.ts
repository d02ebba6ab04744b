import { signedIn } from '../../../core/store/session';
import type { AppThunk } from '../../../core/store/types';
import { Database } from '../../../data/database';
import type { StoredTeacher } from '../../../data/database/teachers';
import { Http } from '../../../data/http';
import type { Page } from '../../../widgets/lists/pager';
import { refreshTeachers, wholePage } from '../../classCatalogue/missingRecords';
import type { TeacherEntry } from '../../classCatalogue/records';

export const INSTRUCTORS_A_PAGE = 10;

interface Instructors {
  data?: Pick<TeacherEntry, 'id' | 'mdate' | 'completed_classes_count'>[];
  /** Of all pages. */
  count?: number;
}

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
    const reply = await Http.get<Instructors>('classes/browse/teachers', query, { token });
    const entries = reply.ok && reply.status === 200 ? reply.data.data : undefined;
    if (!reply.ok || !entries) return undefined;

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
    const { count } = reply.data;
    return { rows, received: entries.length, more: count === undefined ? undefined : offset + entries.length < count };
  };

import { signedIn } from '../../../../core/store/session';
import type { AppThunk } from '../../../../core/store/types';
import { inData, record, wholeList } from '../../../../data/answers/readers';
import { Database } from '../../../../data/database';
import { Http } from '../../../../data/http';
import type { Page } from '../../../../widgets/lists/pager';
import type { ListRequest } from '../../classLists';
import { loadListedClasses } from '../../loadClasses';
import { wholePage } from '../../missingRecords';
import { type JoinedClass, type PageEntry, pageEntry } from '../../records';

export const CLASSES_A_PAGE = 10;

const entries = wholeList(pageEntry);

const upcoming = record({ upcoming: entries });

/** Upcoming classes are in a record of their own. */
const reads = inData((told) => (Array.isArray(told) ? entries(told) : upcoming(told).upcoming));

const fetchEntries =
  (path: string, query: object, offset: number): AppThunk<Promise<PageEntry[] | undefined>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const lang = getState().language.language;
    const whole = { lang, offset, pagecount: CLASSES_A_PAGE, ...query };
    const reply = await Http.get(path, whole, { token, reads });
    return reply.ok && reply.status === 200 ? reply.data : undefined;
  };

/** Each entry with its class, and with the first date of its group. Withdrawn classes are left out. */
const joinEntries =
  (entries: PageEntry[], byGroup: boolean, publicOnly: boolean): AppThunk<Promise<JoinedClass[]>> =>
  async (dispatch) => {
    const ids = [...new Set(entries.map(({ id }) => id))];
    const classes = await dispatch(loadListedClasses(ids, entries, { mode: publicOnly ? undefined : 'watching' }));
    const byId = new Map(classes.map((row) => [row.id, row]));
    const groupIds = entries.flatMap(({ schedule_id }) => schedule_id ?? []);
    const dates = byGroup ? await Database.getUpcomingClassesPagination(ids, groupIds) : [];

    return entries.flatMap(({ id, schedule_id, utc_date_time }) => {
      const row = byId.get(id);
      if (!row) return [];
      if (!byGroup) return { ...row, utc_date_time };
      const isAhead = dates.some(
        (date) => date.classes_schedule_id === schedule_id && date.utc_date_time === utc_date_time,
      );
      return isAhead ? { ...row, utc_date_time, classes_schedule_id: schedule_id } : [];
    });
  };

/** A page of one of the catalogue's lists. */
export const fetchListPage =
  ({ path, query, byGroup }: ListRequest, offset: number): AppThunk<Promise<Page<JoinedClass> | undefined>> =>
  async (dispatch) => {
    const entries = await dispatch(fetchEntries(path, query, offset));
    if (!entries) return undefined;
    const publicOnly = query.teacher_id !== undefined;
    const rows = await wholePage(entries.length, () => dispatch(joinEntries(entries, byGroup, publicOnly)));
    return rows && { rows, received: entries.length };
  };

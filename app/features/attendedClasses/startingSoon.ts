import { DATE_FORMAT } from '../../config/constants';
import { dayjs } from '../../core/helpers/dates';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import type { FeedClassDateRow } from '../../data/database/schedules';
import type { Lesson } from '../classCatalogue/records';
import { groupBy, refreshEnrolled } from './enrolledClasses';
import type { Enrolments } from './records';

export type StartingRow = FeedClassDateRow & { session?: Lesson };

export interface StartingSoon {
  /** The dates of each group with a lesson about to start. */
  filteredObj: Record<number, StartingRow[]>;
  /** The device's time at which the first of them starts; null without any coming class. */
  feedMyClassDate: string | null;
}

/** Whole minutes until a lesson starts. */
const minutesTo = (row: StartingRow) => dayjs.utc(row.utc_date_time).diff(dayjs(), 'minute');

const isAboutToStart = (row: StartingRow) => minutesTo(row) >= 1 && minutesTo(row) <= 30;

/** The user's classes that start within half an hour, for the home feed. */
export const feedMyUpcomingClasses =
  (enrolments: Enrolments): AppThunk<Promise<StartingSoon>> =>
  async (_, getState) => {
    const { active = [] } = enrolments;
    if (active.length === 0) return { filteredObj: {}, feedMyClassDate: null };
    await refreshEnrolled(active, signedIn(getState()).token);
    const classIds = active.map(({ class_id }) => class_id);
    const [dates, lessons] = await Promise.all([
      Database.getFeedClassSchedulesInfo(
        classIds,
        active.map((enrolment) => enrolment.classes_schedule_id),
      ),
      Database.getClassSessionsInfoByClassIds(classIds),
    ]);
    const rows = dates
      .filter((row) => row.utc_date_time !== null)
      .map((row) => ({ ...row, session: lessons.find(({ id }) => id === row.class_session_id) }));
    const groups = Object.entries(groupBy(rows)).filter(([, group]) => group.some(isAboutToStart));
    const first = groups[0]?.[1].find(isAboutToStart);
    return {
      filteredObj: Object.fromEntries(groups),
      feedMyClassDate: first ? dayjs.utc(first.utc_date_time).local().format(DATE_FORMAT) : '',
    };
  };

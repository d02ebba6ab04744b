import { plainText } from '../../../core/helpers/texts';
import { signedIn } from '../../../core/store/session';
import type { AppThunk } from '../../../core/store/types';
import { Database } from '../../../data/database';
import type { RescheduleRow } from '../../../data/database/schedules';
import type { Queued } from '../../../data/outbox/queuedRequest';
import { allEnrolments } from '../../attendedClasses/enrolments';
import { getOrderedSchedules } from '../../classCatalogue/classSessions';
import { refreshClasses } from '../../classCatalogue/missingRecords';
import type { Lesson } from '../../classCatalogue/records';
import { answerDelay } from '../enrol';
import { type MoveOutcome, moveRequest } from './moveRequest';

/** A lesson of a group that an enrolment can be moved to. */
export type OpenDate = RescheduleRow & {
  classes_schedule_id: number;
  utc_date_time: string;
  session?: Lesson;
  class_session_count?: number | string;
};

/** An enrolled class, as far as moving it needs to know. */
export interface MovableClass {
  id: number;
  title: string;
  class_size_max: number;
  class_session_count?: number | string;
  classes_registration_id?: number;
  classes_schedule_id?: number | null;
}

const isDated = (row: RescheduleRow): row is OpenDate => row.classes_schedule_id !== null && row.utc_date_time !== null;

/**
 * The other groups of a class that have room, the earliest first, each with the lessons still to come. The old place is
 * gone before the new one is booked, so they must be the present ones.
 */
export const openGroups =
  ({
    id,
    class_size_max: size,
    class_session_count,
    classes_schedule_id: held,
  }: MovableClass): AppThunk<Promise<OpenDate[][]>> =>
  async (_, getState) => {
    await refreshClasses([id], [], signedIn(getState()).token);
    const [rows, lessons] = await Promise.all([
      Database.getUpcomingClassRescheduleInfo([id]),
      Database.getClassSessionsInfoByClassIds([id]),
    ]);
    const open = rows
      .filter(isDated)
      .filter((row) => row.classes_schedule_id !== held && (!size || row.enrolledCount < size));
    const sessionOf = (row: OpenDate) => lessons.find((lesson) => lesson.id === row.class_session_id);
    return getOrderedSchedules(open.map((row) => ({ ...row, class_session_count, session: sessionOf(row) })));
  };

/** Moves an enrolment to another group of its class. */
export const moveEnrolment =
  (
    { id, title, classes_registration_id: registrationId = 0 }: MovableClass,
    groupId: number,
  ): AppThunk<Promise<MoveOutcome | Queued | undefined>> =>
  async (dispatch, getState) => {
    const { learn, language } = getState();
    const others = allEnrolments(learn.myClassesObj)
      .filter((held) => held.class_id === id)
      .map((held) => held.classes_registrations_id)
      .filter((held) => held !== registrationId);
    const move = { classId: id, title: plainText(title), registrationId, groupId, others, lang: language.language };
    const outcome = await dispatch(moveRequest(move));
    if (outcome === 'moved') await answerDelay();
    return outcome;
  };

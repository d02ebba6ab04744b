import isEqual from 'fast-deep-equal';
import { useEffect, useRef, useState } from 'react';
import { useAppSelector } from '../../../core/store/hooks';
import { sessionOf } from '../../../core/store/session';
import { Database } from '../../../data/database';
import { withPositions } from '../../classCatalogue/joinClasses';
import type { Lesson } from '../../classCatalogue/records';
import { liveRows, refreshEnrolled } from '../enrolledClasses';
import { reportedPositions, withReports } from '../positions';
import type { EnrolmentRecord, HeldClass } from '../records';

/** The lessons of an enrolled class, each with how far it was watched, on whatever device. */
export function useLessons({ id, sessions }: HeldClass): Lesson[] {
  const positionsDate = useAppSelector(({ learn }) => learn.classPositionsMdate);
  const reports = useAppSelector(reportedPositions, isEqual);
  const latest = useRef(reports);
  latest.current = reports;
  const [lessons, setLessons] = useState(sessions ?? []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the date tells that positions have changed
  useEffect(() => {
    let isShown = true;
    Promise.all([Database.getClassSessionsInfoByClassIds([id]), Database.getClassPositionInfoIds([id])]).then(
      ([stored, positions]) => {
        if (isShown && stored.length > 0) setLessons(withReports(withPositions(stored, positions), latest.current));
      },
    );
    return () => {
      isShown = false;
    };
  }, [id, positionsDate]);
  // one that the server has taken counts on until the stored positions are read again
  useEffect(() => setLessons((known) => withReports(known, reports)), [reports]);
  return lessons;
}

/** The instructor of a class, also where the page was opened without one. */
export function useTeacher({ classes_teacher_id: id, teacher }: HeldClass): HeldClass['teacher'] {
  const [found, setFound] = useState(teacher?.id ? teacher : undefined);
  const isMissing = !found && id !== null;
  useEffect(() => {
    if (!isMissing) return;
    let isShown = true;
    Database.getTeachersInfoByIds([id]).then(([stored]) => {
      if (isShown && stored) setFound({ ...stored, teacher_experience: '' });
    });
    return () => {
      isShown = false;
    };
  }, [id, isMissing]);
  return found;
}

/** The dates of an enrolment. They are read again when the class is moved while its page is open. */
export function useDates(opened: HeldClass[], listed: EnrolmentRecord | undefined): HeldClass[] {
  const token = useAppSelector((state) => sessionOf(state)?.token);
  const [dates, setDates] = useState(opened);
  useEffect(() => setDates(opened), [opened]);
  const isOld = listed !== undefined && listed.mdate !== dates[0]?.mdate;
  useEffect(() => {
    if (!isOld || !token) return;
    let isShown = true;
    refreshEnrolled([listed], token)
      .then(() => liveRows([listed]))
      .then((rows) => isShown && rows.length > 0 && setDates(rows));
    return () => {
      isShown = false;
    };
  }, [isOld, listed, token]);
  return dates;
}

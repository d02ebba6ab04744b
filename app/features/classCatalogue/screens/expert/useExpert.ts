import { useEffect, useState } from 'react';
import { commonProperties, eventsFaceBook, eventsFireBase, eventsMixpanel } from '../../../../core/analytics/events';
import { useAppDispatch, useAppSelector } from '../../../../core/store/hooks';
import type { AppThunk } from '../../../../core/store/types';
import type { EnrolmentRecord } from '../../../attendedClasses/records';
import { idsIn } from '../../catalogueEntries';
import type { Expert } from '../../records';
import { useClassGroups } from '../useClassGroups';
import { fetchOtherTeachers, findEnrolmentWith, refreshCompletedCount } from './expert';

const reportProfile =
  (teacher_id: number, class_ids: number[]): AppThunk =>
  (_, getState) => {
    const properties = { ...commonProperties(getState()), teacher_id };
    eventsMixpanel('wl_classes_teacher', { ...properties, class_ids });
    eventsFaceBook('wl_classes_teacher', properties);
    eventsFireBase('wl_classes_teacher', { ...properties, class_ids });
  };

/** Everything on an instructor's profile that has to be looked up. */
export function useExpert(teacher: Expert) {
  const dispatch = useAppDispatch();
  const catalogueDate = useAppSelector(({ learn }) => learn.lmsObjMdate);
  const [completedCount, setCompletedCount] = useState(teacher.completed_classes_count ?? 0);
  const [enrolment, setEnrolment] = useState<EnrolmentRecord>();
  const [otherTeachers, setOtherTeachers] = useState<Expert[]>([]);
  const { classes: groups, tryAgain } = useClassGroups(idsIn(teacher.classes_ids), true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another catalogue names other instructors
  useEffect(() => {
    dispatch(fetchOtherTeachers(teacher.id)).then(setOtherTeachers);
  }, [dispatch, teacher.id, catalogueDate]);

  useEffect(() => {
    dispatch(refreshCompletedCount(teacher)).then(setCompletedCount);
    dispatch(findEnrolmentWith(teacher.id)).then(setEnrolment);
    dispatch(reportProfile(teacher.id, idsIn(teacher.classes_ids)));
  }, [dispatch, teacher]);

  return { completedCount, groups, tryAgain, enrolment, otherTeachers };
}

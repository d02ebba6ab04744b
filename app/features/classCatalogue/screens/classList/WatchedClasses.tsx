import { useMemo, useState } from 'react';
import { navigate } from '../../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../../core/store/hooks';
import { usePager } from '../../../../widgets/lists/usePager';
import { fetchEnrolledPage } from '../../../attendedClasses/enrolledPages';
import type { ScheduleSessionRow } from '../../../attendedClasses/records';
import { ClassReviewPopup } from '../../../attendedClasses/reviews/ClassReviewPopup';
import { useOnDemandWay } from '../../../attendedClasses/useOnDemandWay';
import { getCompletionProgress } from '../../classSessions';
import { UpcomingClassCard } from '../../widgets/UpcomingClassCard';
import { ClassListPage } from './ClassListPage';
import { CLASSES_A_PAGE } from './listPages';

interface WatchedClassesProps {
  title: string;
  /** Shown while the server's list cannot be had. */
  known: ScheduleSessionRow[];
}

/** The on-demand classes that the user has begun to watch. */
export function WatchedClasses({ title, known }: WatchedClassesProps) {
  const dispatch = useAppDispatch();
  useOnDemandWay();
  const reviewStatus = useAppSelector(({ learn }) => learn.myClassesReviewStatus);
  const enrolments = useAppSelector(({ learn }) => learn.myClassesObj.watching);
  const [reviewed, setReviewed] = useState<ScheduleSessionRow>();
  const { rows, loading, failed, loadMore } = usePager({
    list: 'watching',
    pageSize: CLASSES_A_PAGE,
    load: (offset) => dispatch(fetchEnrolledPage({ list: 'watching', offset, pagecount: CLASSES_A_PAGE })),
  });
  const shown = failed && rows.length === 0 ? known : rows;
  const newestFirst = useMemo(() => [...shown].sort((a, b) => b.mdate.localeCompare(a.mdate)), [shown]);

  const open = (classObj: ScheduleSessionRow) =>
    navigate('MyClassDetails', {
      class: classObj,
      scheduleSessions: [],
      myClassObj: enrolments?.find(({ class_id }) => class_id === classObj.id),
    });
  return (
    <>
      <ClassListPage
        title={title}
        classes={newestFirst}
        loading={loading}
        failed={failed}
        onMore={loadMore}
        renderClass={(classObj) => (
          <UpcomingClassCard
            classObj={classObj}
            onPress={open}
            watching={{
              progress: getCompletionProgress(classObj),
              isReviewed: reviewStatus[classObj.id]?.reviewFlag === 1,
              reviewPopup: () => setReviewed(classObj),
            }}
          />
        )}
      />
      <ClassReviewPopup selectedClass={reviewed} onClose={() => setReviewed(undefined)} />
    </>
  );
}

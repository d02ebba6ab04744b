import { useEffect } from 'react';
import { report } from '../../../core/analytics/report';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { ageOf } from '../browse';
import { listEvent, listRequest } from '../classLists';
import { BrowsedClasses } from './classList/BrowsedClasses';
import { OwnClasses } from './classList/OwnClasses';
import { WatchedClasses } from './classList/WatchedClasses';

/** The whole of one of the lists that other pages show the beginning of. */
export function BrowseClassesList() {
  const params = useRouteParams<'BrowseClassesList'>();
  const dispatch = useAppDispatch();
  const age = useAppSelector(({ kids }) => ageOf(kids.kid));
  const event = listEvent(params);
  useEffect(() => {
    if (event) dispatch(report(event));
  }, [dispatch, event]);

  if (params.parent === 'watching') return <WatchedClasses title={params.title} known={params.classes} />;
  const { title, parent, teacherId, classes } = params;
  const request = listRequest(params, age);
  if (!request) return <OwnClasses title={title} classes={classes} isBookmarks={parent === 'bookmark'} />;
  return <BrowsedClasses title={title} request={request} known={classes} ofInstructor={teacherId !== undefined} />;
}

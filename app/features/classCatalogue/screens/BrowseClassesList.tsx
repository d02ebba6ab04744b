import { useEffect } from 'react';
import { report } from '../../../core/analytics/report';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { ageOf } from '../browse';
import type { JoinedClass } from '../records';
import { BrowsedClasses } from './classList/BrowsedClasses';
import { OwnClasses } from './classList/OwnClasses';
import { type ClassListParams, listEvent, listRequest } from './classList/sections';
import { WatchedClasses } from './classList/WatchedClasses';

/** The whole of one of the lists that other pages show the beginning of. */
export function BrowseClassesList() {
  const params = useRouteParams<ClassListParams<JoinedClass>>();
  const dispatch = useAppDispatch();
  const age = useAppSelector(({ kids }) => ageOf(kids.kid));
  const event = listEvent(params);
  useEffect(() => {
    if (event) dispatch(report(event));
  }, [dispatch, event]);

  const { title, parent, teacherId, classes = [] } = params;
  if (parent === 'watching') return <WatchedClasses />;
  const request = listRequest(params, age);
  if (!request) return <OwnClasses title={title} classes={classes} isBookmarks={parent === 'bookmark'} />;
  return <BrowsedClasses title={title} request={request} known={classes} ofInstructor={teacherId !== undefined} />;
}

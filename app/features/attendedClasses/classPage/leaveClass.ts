import { ON_DEMAND } from '../../../config/constants';
import type { AppThunk } from '../../../core/store/types';
import { isIOS } from '../../../platform/device';
import { showOndemandClasses } from '../../classCatalogue/learnActions';
import { hasClassesAtHome, openClassesTab } from '../../classEnrolment/openClassesTab';
import type { ClassPageParams } from '../records';

type Origin = Omit<ClassPageParams, 'scheduleSessions' | 'myClassObj'>;

/** Some go back to where they came from, all others to the list of their classes. */
export function goesBack({ parent, isFeed, isExploreEnrolledClasses, isFromDetail }: Omit<Origin, 'class'>): boolean {
  if (parent === 'reschedule') return false;
  return Boolean(isFeed || isExploreEnrolledClasses || (isFromDetail && !isIOS));
}

/** Leaves the page of an enrolled class by its own way back. */
export const leaveClass =
  ({ class: { type }, ...origin }: Origin, goBack: () => void): AppThunk =>
  (dispatch, getState) => {
    if (type === ON_DEMAND) dispatch(showOndemandClasses(true));
    if (goesBack(origin) && !hasClassesAtHome(getState())) goBack();
    else dispatch(openClassesTab('MyClasses'));
  };

import type { AppThunk } from '../../../core/store/types';
import { isIOS } from '../../../platform/device';
import { hasOutgrownProgram } from '../../children/ages';
import { selectedKid } from '../../children/selectors';
import { openClassesTab } from '../../classEnrolment/openClassesTab';
import type { ClassPageParams } from '../records';

type Origin = Omit<ClassPageParams, 'class' | 'scheduleSessions' | 'myClassObj'>;

/** Some go back to where they came from, all others to the list of their classes. */
function goesBack({ parent, isFeed, isExploreEnrolledClasses, isFromDetail }: Origin): boolean {
  if (parent === 'reschedule') return false;
  return Boolean(isFeed || isExploreEnrolledClasses || (isFromDetail && !isIOS));
}

/** Leaves the page of an enrolled class by its own way back. */
export const leaveClass =
  (origin: Origin, goBack: () => void): AppThunk =>
  (dispatch, getState) => {
    const isBelow = hasOutgrownProgram(selectedKid(getState())) ? origin.isExploreEnrolledClasses : goesBack(origin);
    if (isBelow) goBack();
    else dispatch(openClassesTab('MyClasses'));
  };

import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/types';
import { clearDeepLinkData } from '../../children/kidsActions';
import type { JoinedClass } from '../records';

/** The enrolment that a link wants to move; undefined when it leads elsewhere or there is no other date. */
function linkedEnrolment({ kids }: RootState): JoinedClass | undefined {
  if (kids.pageNameNaviagte !== 'redirect_reschedule') return undefined;
  const record = kids.deepLinkDta as JoinedClass | '' | null;
  return record && record.isShowRescheduleView === true ? record : undefined;
}

const DELAY = 500;

/**
 * Follows a link to an enrolment that is to be moved, once, when the tab is in view.
 *
 * @param open must stay the same function
 */
export function useLinkedEnrolment(isLoaded: boolean, open: (enrolled: JoinedClass) => void) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const linked = useAppSelector(linkedEnrolment);
  useEffect(() => {
    if (!linked || !isFocused || !isLoaded) return;
    const timer = setTimeout(() => {
      open(linked);
      dispatch(clearDeepLinkData());
    }, DELAY);
    return () => clearTimeout(timer);
  }, [linked, isFocused, isLoaded, open, dispatch]);
}

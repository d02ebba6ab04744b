import { useIsFocused } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/types';
import { useAtRest } from '../../../widgets/layers/useAtRest';
import { clearDeepLinkData } from '../../children/kidsActions';
import type { JoinedClass } from '../records';

/** The enrolment that a link wants to move; undefined when it leads elsewhere or there is no other date. */
function linkedEnrolment({ kids }: RootState): JoinedClass | undefined {
  const { pageNameNaviagte: page, deepLinkDta: data } = kids;
  if (page !== 'redirect_reschedule' || data === null || typeof data !== 'object') return undefined;
  return 'isShowRescheduleView' in data && data.isShowRescheduleView ? data : undefined;
}

/** Follows a link to an enrolment that is to be moved, once, when the tab is in view. */
export function useLinkedEnrolment(isLoaded: boolean, open: (enrolled: JoinedClass) => void) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const linked = useAppSelector(linkedEnrolment);
  useAtRest(linked !== undefined && isFocused && isLoaded, () => {
    if (linked) open(linked);
    dispatch(clearDeepLinkData());
  });
}

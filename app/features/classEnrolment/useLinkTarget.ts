import { useEffect } from 'react';
import { useAppDispatch } from '../../core/store/hooks';
import type { AppThunk } from '../../core/store/types';
import { clearDeepLinkData } from '../children/kidsActions';

const forgetTarget =
  (classId: number): AppThunk =>
  (dispatch, getState) => {
    const { pageNameNaviagte: page, deepLinkDta: data } = getState().kids;
    if (page !== 'redirect_classes_details' || data === null || typeof data !== 'object') return;
    if ('id' in data && data.id === classId) dispatch(clearDeepLinkData());
  };

/** A link's target is kept until the page of its class is left, however that happens. */
export function useLinkTarget(classId: number) {
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      dispatch(forgetTarget(classId));
    },
    [classId, dispatch],
  );
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { reportPage } from '../../core/analytics/report';
import { useAppDispatch } from '../../core/store/hooks';
import type { AppThunk, RootState } from '../../core/store/types';

const reportNow =
  (nameOf: (state: RootState) => string): AppThunk =>
  (dispatch, getState) =>
    dispatch(reportPage(nameOf(getState())));

/** Reports each time that the screen comes to the front. @param nameOf stays the same function */
export function usePageEvent(nameOf: (state: RootState) => string) {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(reportNow(nameOf));
    }, [dispatch, nameOf]),
  );
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { commonProperties, eventsMixpanel } from '../../core/analytics/events';
import { useAppDispatch } from '../../core/store/hooks';
import type { AppThunk, RootState } from '../../core/store/types';

const reportPage =
  (nameOf: (state: RootState) => string): AppThunk =>
  (_, getState) =>
    eventsMixpanel(nameOf(getState()), commonProperties(getState()));

/** Reports each time that the screen comes to the front. @param nameOf stays the same function */
export function usePageEvent(nameOf: (state: RootState) => string) {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(reportPage(nameOf));
    }, [dispatch, nameOf]),
  );
}

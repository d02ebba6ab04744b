import { useEffect } from 'react';
import { leaveLayers } from '../../core/layers';
import { useAppDispatch } from '../../core/store/hooks';
import type { AppThunk } from '../../core/store/types';
import { clearDeepLinkData, deepLinkData } from '../children/kidsActions';
import { openTarget } from './openTarget';
import type { Target } from './target';

// Links and push messages lead on from the home feed. Before it is there, their target waits in the store.

let mounted = 0;

export const isHomeFeedOpen = () => mounted > 0;

const openStoredTarget = (): AppThunk => (dispatch, getState) => {
  const { pageNameNaviagte: page, deepLinkDta: data } = getState().kids;
  if (!page) return;
  leaveLayers();
  dispatch(clearDeepLinkData());
  dispatch(openTarget({ page, data }));
};

/** Keeps a target for the home feed that opens next. */
export const storeTarget =
  ({ page, data = null }: Target, parent: 'push' | 'email' | null = null, url: string | null = null): AppThunk =>
  (dispatch) => {
    dispatch(deepLinkData(page, data, url, parent));
  };

/** For the home feed. */
export function useStoredTarget() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    mounted += 1;
    // the navigators around the feed find their routes only once they have mounted, too
    const timer = setTimeout(() => dispatch(openStoredTarget()));
    return () => {
      mounted -= 1;
      clearTimeout(timer);
    };
  }, [dispatch]);
}

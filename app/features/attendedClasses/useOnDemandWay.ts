import { useEffect } from 'react';
import { useAppDispatch } from '../../core/store/hooks';
import { showOndemandClasses } from '../classCatalogue/learnActions';

/** However the page is left, the user's classes then show those on demand. Not every way tells the navigator's listeners. */
export function useOnDemandWay(isOnDemand = true) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isOnDemand) return;
    return () => {
      dispatch(showOndemandClasses(true));
    };
  }, [isOnDemand, dispatch]);
}

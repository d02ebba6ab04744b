import { WL_MAX_AGE } from '../../config/constants';
import { navigate } from '../../core/navigation/service';
import type { AppThunk, RootState } from '../../core/store/types';
import { _wl_calculateAge } from '../children/ages';
import { selectedKid } from '../children/selectors';

/** For a child who has outgrown the program the classes take the place of the home feed. */
export function hasClassesAtHome(state: RootState): boolean {
  const kid = selectedKid(state);
  return kid !== undefined && kid.id in state.kids._wl_kids && _wl_calculateAge(kid.dob, kid.id, kid) > WL_MAX_AGE;
}

/** Leaves for the classes' own tab. */
export const openClassesTab =
  (screen: 'ExploreClasses' | 'MyClasses'): AppThunk =>
  (_, getState) =>
    navigate(hasClassesAtHome(getState()) ? 'My Feed' : 'Learn', { screen });

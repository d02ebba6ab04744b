import { WL_MAX_AGE } from '../../config/constants';
import { navigate } from '../../core/navigation/service';
import type { AppThunk } from '../../core/store/types';
import { _wl_calculateAge } from '../children/ages';
import { selectedKid } from '../children/selectors';

/** Leaves for the classes' own tab. For a child who has outgrown the program the home feed's place holds it. */
export const openClassesTab =
  (screen: 'ExploreClasses' | 'MyClasses'): AppThunk =>
  (_, getState) => {
    const kid = selectedKid(getState());
    const isOlder = kid && getState().kids._wl_kids[kid.id] && _wl_calculateAge(kid.dob, kid.id, kid) > WL_MAX_AGE;
    navigate(isOlder ? 'My Feed' : 'Learn', { screen });
  };

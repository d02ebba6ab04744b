import { WL_MAX_AGE } from '../../../config/constants';
import { _wl_calculateAge } from '../../../features/children/ages';
import { selectedKid } from '../../../features/children/selectors';
import { resetAndNavigate, resetNavigation } from '../../navigation/service';
import { sessionOf } from '../../store/session';
import type { AppThunk } from '../../store/types';

/** @param warmStart the app opens on its own; otherwise something was tapped, which an older child's classes may answer */
export const resetToDrawerStack =
  (warmStart: boolean): AppThunk =>
  (_, getState) => {
    if (warmStart) {
      resetNavigation(false, { parent: 'warm_start' });
      return;
    }
    const kid = selectedKid(getState());
    resetNavigation(Boolean(kid && _wl_calculateAge(kid.dob, kid.id, kid) > WL_MAX_AGE));
  };

export const showFirstScreen = (): AppThunk => (dispatch, getState) => {
  if (sessionOf(getState())) dispatch(resetToDrawerStack(true));
  else resetAndNavigate('Welcome');
};

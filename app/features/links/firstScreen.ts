import { resetAndNavigate, resetNavigation } from '../../core/navigation/service';
import { sessionOf } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';

/** Replaces all that is open by the page that the app begins with. */
export const showFirstScreen = (): AppThunk => (_, getState) => {
  if (sessionOf(getState())) resetNavigation({ parent: 'warm_start' });
  else resetAndNavigate('Welcome');
};

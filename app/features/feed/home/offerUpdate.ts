import { IS_DEVELOPMENT_SERVER } from '../../../config/settings';
import { strings } from '../../../config/strings';
import type { AppThunk } from '../../../core/store/types';
import { showAlert } from '../../../platform/alert';
import { appUpdates } from '../../../platform/appUpdate';
import { isIOS } from '../../../platform/device';
import { whenUntouched } from '../../../platform/touches';
import { appUpdatePopup } from '../../onboarding/promosActions';

/** How the home feed is reached after a start, the first sign-up and a sign-in. */
const ARRIVALS = ['warm_start', 'fma', 'login'];

const askFirst = () =>
  showAlert('', strings('update_available'), [
    { text: strings('later_text'), style: 'cancel' },
    { text: strings('update_text'), onPress: () => appUpdates.start() },
  ]);

/** Brings a newer version of the app, where the store has one. Android asks by itself. */
export const offerUpdate =
  (parent?: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (IS_DEVELOPMENT_SERVER || !parent || !ARRIVALS.includes(parent)) return;
    if (!(await appUpdates.isOffered().catch(() => false))) return;
    await whenUntouched();
    if (isIOS) {
      askFirst();
      return;
    }
    dispatch(appUpdatePopup(true));
    await appUpdates.start().catch(() => undefined);
  };

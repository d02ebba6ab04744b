import { today } from '../../core/helpers/dates';
import { resetAndNavigate } from '../../core/navigation/service';
import type { AppThunk } from '../../core/store/types';
import type { UserRecord } from '../accounts/userRecords';
import { isPrematureBaby } from '../children/ages';
import type { KidRecord, NoKid } from '../children/records';
import { isKid } from '../children/selectors';
import { updateLoadingScreensCount } from './promosActions';

/** Says that the app routes for the first time after a sign-up. */
const FIRST_USE = 'fma';

/**
 * How often the loading screen will have been shown when it opens now; undefined when the app goes straight to the
 * home feed. It shows once a day at most.
 */
export function loadingScreensCount(
  kid: KidRecord | NoKid | undefined,
  user: Partial<UserRecord> | undefined,
  parent: string,
  shownOn: string,
  shownBefore: number,
): 1 | 2 | undefined {
  if (shownOn === today()) return undefined;
  const firstUse = parent === FIRST_USE ? 1 : undefined;
  if (!isKid(kid) || isPrematureBaby(kid).isPremature) return firstUse;
  if (!user?.cdate) return undefined;
  return firstUse ?? (shownBefore === 1 ? 2 : undefined);
}

/** Opens the loading screen for a new account, or the home feed. */
export const showLoadingScreens =
  (...[kid, user, parent, shownOn, shownBefore]: Parameters<typeof loadingScreensCount>): AppThunk =>
  (dispatch) => {
    const count = loadingScreensCount(kid, user, parent, shownOn, shownBefore);
    if (count === undefined) {
      resetAndNavigate('DrawerStack', { parent });
      return;
    }
    dispatch(updateLoadingScreensCount(count, today()));
    resetAndNavigate('MyFeedLoadingScreens', { myFeedLoadingScreensCount: count });
  };

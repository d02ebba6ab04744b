import { reloadAppAsync } from 'expo';
import { getCalendars } from 'expo-localization';
import { AppState } from 'react-native';
import { wasOpenedWithin } from './lastOpening';
import { forgetLaunchLink } from './links';
import { closeDatabases } from './sqlStore';

const systemZone = () => getCalendars()[0]?.timeZone;

/** If a link or message has brought the app to the front, it is handled within this time. */
const AT_ONCE = 1000;

/**
 * On phones JavaScript keeps the time zone in which the app was started: after a flight it would go on by the clocks at
 * home. Only a restart of the app changes that. If a link or message has opened the app, the restart waits for the next
 * return.
 *
 * @param save saves the state. `false` means that something would be lost, so the restart has to wait
 */
export function followTimeZone(save: () => Promise<boolean>) {
  const zone = systemZone();
  AppState.addEventListener('change', (state) => {
    if (state !== 'active' || systemZone() === zone) return;
    setTimeout(async () => {
      if (wasOpenedWithin(3 * AT_ONCE)) return;
      if (!(await save())) return;
      await forgetLaunchLink();
      const openAgain = await closeDatabases(save);
      await reloadAppAsync().catch(() => undefined);
      setTimeout(openAgain, 5 * AT_ONCE); // Android may have had no window to begin anew in
    }, AT_ONCE);
  });
}

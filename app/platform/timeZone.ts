import { reloadAppAsync } from 'expo';
import { getCalendars } from 'expo-localization';
import { AppState } from 'react-native';
import { wasCalledWithin } from './lastCall';
import { forgetLaunchLink } from './links';
import { closeDatabases } from './sqlStore';

const systemZone = () => getCalendars()[0]?.timeZone;

/** What has brought the app to the front comes about when that does. */
const AT_ONCE = 1000;

/**
 * A phone's JavaScript keeps the time zone in which it has started: after a flight the app would go on by the clocks at
 * home. Only a new start reads it anew. One that was called by a link or message does so at its next return.
 *
 * @param save writes down what the app holds; false: something of it would be lost, so the new start has to wait
 */
export function followTimeZone(save: () => Promise<boolean>) {
  const zone = systemZone();
  AppState.addEventListener('change', (state) => {
    if (state !== 'active' || systemZone() === zone) return;
    setTimeout(async () => {
      if (wasCalledWithin(3 * AT_ONCE)) return;
      if (!(await save())) return;
      await forgetLaunchLink();
      const openAgain = await closeDatabases(save);
      await reloadAppAsync().catch(() => undefined);
      setTimeout(openAgain, 5 * AT_ONCE); // Android may have had no window to begin anew in
    }, AT_ONCE);
  });
}

import { reloadAppAsync } from 'expo';
import { getCalendars } from 'expo-localization';
import { AppState } from 'react-native';

const systemZone = () => getCalendars()[0]?.timeZone;

/**
 * A phone's JavaScript keeps the time zone in which it has started: after a flight the app would go on by the clocks at
 * home. Only a new start reads it anew.
 *
 * @param save writes down what the app holds
 */
export function followTimeZone(save: () => Promise<unknown>) {
  const zone = systemZone();
  AppState.addEventListener('change', async (state) => {
    if (state !== 'active' || systemZone() === zone) return;
    await save();
    await reloadAppAsync();
  });
}

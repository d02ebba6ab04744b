import { reloadAppAsync } from 'expo';
import { getCalendars } from 'expo-localization';
import { AppState } from 'react-native';
import { keepLinkForRestart, onLink } from './links';

const systemZone = () => getCalendars()[0]?.timeZone;

/** A link that has brought the app to the front comes about when that does. */
const LINK_COMES = 1000;

/**
 * A phone's JavaScript keeps the time zone in which it has started: after a flight the app would go on by the clocks at
 * home. Only a new start reads it anew.
 *
 * @param save writes down what the app holds
 */
export function followTimeZone(save: () => Promise<unknown>) {
  const zone = systemZone();
  let last = { link: '', at: 0 };
  onLink((link) => {
    last = { link, at: Date.now() };
  });
  AppState.addEventListener('change', (state) => {
    if (state !== 'active' || systemZone() === zone) return;
    setTimeout(async () => {
      await save();
      await keepLinkForRestart(Date.now() - last.at < 3 * LINK_COMES ? last.link : '');
      await reloadAppAsync();
    }, LINK_COMES);
  });
}

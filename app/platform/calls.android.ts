import { AppState, DeviceEventEmitter } from 'react-native';

/** The value of `AudioManager.getMode()` while there is no call. */
const NORMAL = 0;

/**
 * Calls back when a phone call is over, answered or not, and the app is in front again.
 *
 * @param isOver gets the time at which the call came, in milliseconds since 1970
 */
export function onCallEnd(isOver: (since: number) => void): () => void {
  let mode = NORMAL;
  let since: number | undefined;
  const tell = () => {
    if (mode !== NORMAL || since === undefined || AppState.currentState !== 'active') return;
    isOver(since);
    since = undefined;
  };
  const sound = DeviceEventEmitter.addListener('audioMode', (next: number) => {
    mode = next;
    if (mode !== NORMAL) since ??= Date.now();
    tell();
  });
  const front = AppState.addEventListener('change', tell);
  return () => {
    sound.remove();
    front.remove();
  };
}

import { AppState, DeviceEventEmitter } from 'react-native';

/** Android's mode of sound while there is no call. */
const NORMAL = 0;

/**
 * Calls back once a call is over, taken or not, and the app in front.
 *
 * @param isOver gets the moment at which the call came, in milliseconds since 1970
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

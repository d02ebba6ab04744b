import { AppState } from 'react-native';

/** Who comes back after this time does not go on where the app was left. */
const FORGOTTEN = 5 * 60_000;

/**
 * Tells each return to the app, and whether it has been away for long.
 *
 * @returns ends that
 */
export function onReturn(tell: (isLate: boolean) => void): () => void {
  let leftAt: number | undefined;
  const watch = AppState.addEventListener('change', (state) => {
    if (state !== 'active') {
      leftAt ??= Date.now();
      return;
    }
    const away = leftAt === undefined ? 0 : Date.now() - leftAt;
    leftAt = undefined;
    tell(away >= FORGOTTEN);
  });
  return () => watch.remove();
}

import { AppState } from 'react-native';

/** Who comes back after this time does not expect to go on where they stopped. */
const FORGOTTEN = 5 * 60_000;

/**
 * Calls back whenever the user returns to the app, and says whether they were away for long.
 *
 * @returns stops it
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

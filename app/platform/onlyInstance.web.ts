/** After a reload the old page may hold the lock for a moment more. */
const PATIENCE = 1000;

/**
 * Whether the app is open in no other tab. Two tabs would overwrite each other's saved state, so the first one holds a
 * lock until it is closed.
 */
export function isOnlyInstance(): Promise<boolean> {
  if (!navigator.locks) return Promise.resolve(true);
  return new Promise((resolve) => {
    navigator.locks
      .request('app', { signal: AbortSignal.timeout(PATIENCE) }, () => {
        resolve(true);
        return new Promise<void>(() => undefined); // held until the page closes
      })
      .catch(() => resolve(false));
  });
}

const LOCK = 'app';

/** After a reload the old page may hold the lock for a moment more. */
const PATIENCE = 1000;

const isHeld = async () => (await navigator.locks.query()).held?.some(({ name }) => name === LOCK) ?? false;

/**
 * Whether the app is open in this tab only. Two tabs would overwrite each other's saved state, so the first one holds a
 * lock until it is closed. Then this one reloads and goes on.
 */
export function isOnlyInstance(): Promise<boolean> {
  if (!navigator.locks) return Promise.resolve(true);
  return new Promise((resolve) => {
    let isWaiting = false;
    // On a busy machine it may take a while to get a free lock. So only a lock that another tab holds counts.
    const timer = setInterval(async () => {
      if (!(await isHeld())) return;
      isWaiting = true;
      resolve(false);
    }, PATIENCE);
    navigator.locks.request(LOCK, () => {
      clearInterval(timer);
      if (isWaiting) window.location.reload();
      resolve(true);
      return new Promise<void>(() => undefined); // held until the page closes
    });
  });
}

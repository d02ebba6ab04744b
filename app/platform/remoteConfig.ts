import { OUTSIDE_URL } from '../config/settings';
import { inTime } from './inTime';

/** The remote configuration as one flat record. Throws when it cannot be loaded. */
export const fetchRemoteConfig = (): Promise<Record<string, unknown>> =>
  inTime(async (signal) => {
    const response = await fetch(`${OUTSIDE_URL}/remote-config`, { signal });
    if (!response.ok) throw new Error(`Remote configuration answered ${response.status}`);
    return response.json();
  });

import { addNetworkStateListener } from 'expo-network';
import { PROBE_URL } from '../config/settings';
import { inTime } from './inTime';

const TIMEOUT = 30_000;

/** Asks a well-known address whether the device is connected. */
export async function probe(): Promise<boolean> {
  // phones do not heed `cache`: only an address that is new each time surely leaves the device
  const address = `${PROBE_URL}${PROBE_URL.includes('?') ? '&' : '?'}at=${Date.now()}`;
  try {
    await inTime((signal) => fetch(address, { cache: 'no-store', signal }), TIMEOUT);
    return true;
  } catch {
    return false;
  }
}

/** Calls back when the system says that the connection came or went; only a probe tells which. */
export function onReachabilityChange(changed: () => void): () => void {
  const subscription = addNetworkStateListener(changed);
  return () => subscription.remove();
}

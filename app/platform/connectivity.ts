import { addNetworkStateListener } from 'expo-network';
import { PROBE_URL } from '../config/settings';

const TIMEOUT = 30_000;

/** Asks a well-known address whether the device is connected. */
export async function probe(): Promise<boolean> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIMEOUT);
  try {
    // phones do not heed `cache`: only an address that is new each time surely leaves the device
    const address = `${PROBE_URL}${PROBE_URL.includes('?') ? '&' : '?'}at=${Date.now()}`;
    await fetch(address, { cache: 'no-store', signal: controller.signal });
    return true;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}

/** Calls back when the system says that the connection came or went; only a probe tells which. */
export function onReachabilityChange(changed: () => void): () => void {
  const subscription = addNetworkStateListener(changed);
  return () => subscription.remove();
}

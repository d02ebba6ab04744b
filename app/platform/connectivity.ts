import { addNetworkStateListener } from 'expo-network';
import { BASE_URL, PROBE_URL } from '../config/settings';
import { atMost, inTime } from './inTime';

const TIMEOUT = 30_000;
/** If the well-known address has not answered after this time, the server of the API is asked, too. */
const FIRST_WAIT = 3000;

/** Whether an address answers at all. A browser may not read the answer, and need not. */
async function answers(url: string): Promise<boolean> {
  // phones ignore `cache`: only an address that is new each time is sure to leave the device
  const address = `${url}${url.includes('?') ? '&' : '?'}at=${Date.now()}`;
  try {
    await inTime((signal) => fetch(address, { cache: 'no-store', mode: 'no-cors', signal }), TIMEOUT);
    return true;
  } catch {
    return false;
  }
}

/**
 * Whether the device is connected. It asks a well-known address; some networks block that, so then the server of the
 * API.
 */
export async function probe(): Promise<boolean> {
  const wellKnown = answers(PROBE_URL);
  if (await atMost(FIRST_WAIT, wellKnown)) return true;
  const own = answers(BASE_URL);
  return (await Promise.race([wellKnown, own])) || (await wellKnown) || own;
}

/**
 * Calls back when the system reports that the connection came or went. Only a request tells which of the two is true.
 */
export function onReachabilityChange(changed: () => void): () => void {
  const subscription = addNetworkStateListener(changed);
  return () => subscription.remove();
}

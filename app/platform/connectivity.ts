import { addNetworkStateListener } from 'expo-network';
import { BASE_URL, PROBE_URL } from '../config/settings';
import { atMost, inTime } from './inTime';

const TIMEOUT = 30_000;
/** After so long without an answer of the well-known address the product's own server is asked, too. */
const FIRST_WAIT = 3000;

/** Whether anybody answers at an address. A browser may not read what, and need not. */
async function answers(url: string): Promise<boolean> {
  // phones do not heed `cache`: only an address that is new each time surely leaves the device
  const address = `${url}${url.includes('?') ? '&' : '?'}at=${Date.now()}`;
  try {
    await inTime((signal) => fetch(address, { cache: 'no-store', mode: 'no-cors', signal }), TIMEOUT);
    return true;
  } catch {
    return false;
  }
}

/** Asks a well-known address whether the device is connected. Some networks block it: then the product's own server. */
export async function probe(): Promise<boolean> {
  const wellKnown = answers(PROBE_URL);
  if (await atMost(FIRST_WAIT, wellKnown)) return true;
  const own = answers(BASE_URL);
  return (await Promise.race([wellKnown, own])) || (await wellKnown) || own;
}

/** Calls back when the system says that the connection came or went; only a probe tells which. */
export function onReachabilityChange(changed: () => void): () => void {
  const subscription = addNetworkStateListener(changed);
  return () => subscription.remove();
}

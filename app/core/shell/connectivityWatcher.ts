import { onReachabilityChange, probe } from '../../platform/connectivity';
import { connectionChanged } from '../store/network';
import { store } from './store';

const INTERVAL = 30_000;

let started = false;

/** Keeps `isConnected` true to the facts for as long as the app runs. Only changes are reported, and the first result. */
export function watchConnectivity() {
  if (started) return;
  started = true;
  let reported = false;
  const check = async () => {
    const connected = await probe();
    if (reported && connected === store.getState().network.isConnected) return;
    reported = true;
    store.dispatch(connectionChanged(connected));
  };
  check();
  setInterval(check, INTERVAL);
  onReachabilityChange(check);
}
